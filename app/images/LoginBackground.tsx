import { useId } from 'react';
import { Circle, Defs, Ellipse, G, LinearGradient, Path, Rect, Stop, Svg } from 'react-native-svg';

const gradients = {
  sky: ['#FFFFFF', '#E9EDFF'],
  far: ['#E7ECFF', '#F3F5FF'],
  near: ['#D5DDFF', '#E6EBFF'],
  front: ['#C8D2FF', '#DFE5FF'],
};

/** A school among the hills, with the sky fading into the page above. */
export function LoginBackground({ width, height }: { width: number; height: number }) {
  const id = useId();
  const fill = (name: keyof typeof gradients) => `url(#${id}${name})`;
  return (
    <Svg width={width} height={height} viewBox="0 0 720 370" fill="none">
      <Defs>
        {Object.entries(gradients).map(([name, [from, to]]) => (
          <LinearGradient key={name} id={id + name} x1="0" y1="0" x2="0" y2="1">
            <Stop stopColor={from} />
            <Stop offset="1" stopColor={to} />
          </LinearGradient>
        ))}
      </Defs>
      <Rect width={720} height={370} fill={fill('sky')} />
      <Circle cx={566} cy={128} r={46} fill="#FFF3DC" />
      <Circle cx={566} cy={128} r={30} fill="#FFE7B8" />
      <Path d="M0 250C70 196 150 190 226 222c58 24 96 16 150-18 74-46 150-44 214-4 50 32 92 34 130 20v150H0z" fill={fill('far')} />
      <Path d="M96 118a17 17 0 0 1 2-34 25 25 0 0 1 47-8 20 20 0 0 1 33 14 14 14 0 0 1-3 28z" fill="#EEF1FF" />
      <Path d="M596 168a13 13 0 0 1 2-26 19 19 0 0 1 36-6 15 15 0 0 1 25 11 11 11 0 0 1-3 21z" fill="#FFFFFF" />
      <School />
      <Path d="M0 300c90-52 170-42 250-16 70 22 150 18 230-8 90-30 166-24 240 12v82H0z" fill={fill('near')} />
      <Path d="M168 296v-42M206 292v-28M520 284v-40M556 280v-26" stroke="#8E9FF3" strokeWidth={4} strokeLinecap="round" />
      <Ellipse cx={168} cy={240} rx={19} ry={26} fill="#B3C0FF" />
      <Ellipse cx={206} cy={254} rx={14} ry={19} fill="#C6D0FF" />
      <Ellipse cx={520} cy={230} rx={19} ry={26} fill="#B3C0FF" />
      <Ellipse cx={556} cy={246} rx={14} ry={18} fill="#C6D0FF" />
      <Path d="M0 338c120-34 220-30 330-12 140 22 260 10 390-22v66H0z" fill={fill('front')} />
      <PaperPlane />
    </Svg>
  );
}

function School() {
  return (
    <G>
      <Path d="M356 128v-30" stroke="#AEBBFA" strokeWidth={4} strokeLinecap="round" />
      <Path d="M358 98h28l-7 8 7 8h-28z" fill="#FFC98A" />
      <Path d="M322 160l34-32 34 32v130h-68z" fill="#F7F8FF" />
      <Path d="M314 162l42-40 42 40-7 7-35-33-35 33z" fill="#9DADFA" />
      <Circle cx={356} cy={176} r={13} fill="#C9D3FF" />
      <Path d="M356 168v8l6 4" stroke="#FFFFFF" strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" />
      <Path d="M238 204h84v92h-84zM390 204h84v92h-84z" fill="#EFF2FF" />
      <Path d="M230 196h92v12h-92zM390 196h92v12h-92z" fill="#B4C1FC" />
      {[250, 274, 298, 398, 422, 446].map((x) => (
        <Rect key={x} x={x} y={222} width={16} height={22} rx={3} fill="#BFCBFF" />
      ))}
      {[334, 364].map((x) => (
        <Rect key={x} x={x} y={204} width={14} height={20} rx={3} fill="#BFCBFF" />
      ))}
      <Path d="M340 296v-34a16 16 0 0 1 32 0v34z" fill="#9DADFA" />
    </G>
  );
}

function PaperPlane() {
  return (
    <G x={-26} y={-20}>
      <Path
        d="M196 168c30 10 44-14 30-24-12-8-24 8-8 18 22 14 52-4 70-26"
        stroke="#B9C5FF"
        strokeWidth={3}
        strokeLinecap="round"
        strokeDasharray="1 9"
      />
      <Path d="M290 132l44-24-16 42-10-12z" fill="#8FA1FB" />
      <Path d="M290 132l44-24-26 30z" fill="#B9C5FF" />
    </G>
  );
}
