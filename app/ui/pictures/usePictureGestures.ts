import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { closeUp, fitInto, limitShift, shiftAround, type Size } from './geometry';

const DURATION = 200;
const FLICK = 500;
/** A finger that moves less than this has tapped. */
const STILL = 8;
const CLOSE_AFTER = 100;

interface PictureGesturesOptions {
  area: Size;
  /** Natural size of the picture that is shown. */
  picture: Size;
  index: number;
  count: number;
  onChange: (index: number) => void;
  onClose: () => void;
  onPress: () => void;
  onLongPress?: () => void;
}

/** Two fingers and a double tap enlarge, one finger moves the picture, turns the page or pulls the viewer away. */
export function usePictureGestures({ area, picture, index, count, onChange, onClose, onPress, onLongPress }: PictureGesturesOptions) {
  const strip = useSharedValue(-index * area.width);
  const scale = useSharedValue(1);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const pulled = useSharedValue(0);
  /** The direction in which a single finger moved first. */
  const way = useSharedValue<'none' | 'sideways' | 'upright'>('none');
  const start = useSharedValue({ scale: 1, x: 0, y: 0, pointX: 0, pointY: 0 });

  const fit = fitInto(area, picture);
  const largest = 2 * closeUp(area, picture);

  const place = (nextScale: number, nextX: number, nextY: number) => {
    'worklet';
    scale.value = withTiming(nextScale, { duration: DURATION });
    x.value = withTiming(limitShift(nextX, fit.width * nextScale, area.width), { duration: DURATION });
    y.value = withTiming(limitShift(nextY, fit.height * nextScale, area.height), { duration: DURATION });
  };

  const turnTo = (next: number) => {
    'worklet';
    strip.value = withTiming(-next * area.width, { duration: DURATION }, (finished) => {
      if (!finished || next === index) return;
      scale.value = 1;
      x.value = 0;
      y.value = 0;
      scheduleOnRN(onChange, next);
    });
  };

  const pinch = Gesture.Pinch()
    .onStart(({ focalX, focalY }) => {
      start.value = {
        ...start.value,
        scale: scale.value,
        x: x.value,
        y: y.value,
        pointX: focalX - area.width / 2,
        pointY: focalY - area.height / 2,
      };
    })
    .onUpdate((event) => {
      const from = start.value;
      scale.value = Math.min(Math.max(from.scale * event.scale, 0.7), largest);
      const growth = scale.value / from.scale;
      x.value = shiftAround(from.pointX, from.x, growth) + event.focalX - area.width / 2 - from.pointX;
      y.value = shiftAround(from.pointY, from.y, growth) + event.focalY - area.height / 2 - from.pointY;
    })
    .onEnd(() => place(Math.max(scale.value, 1), x.value, y.value));

  const pan = Gesture.Pan()
    .maxPointers(1)
    .minDistance(STILL)
    .onStart(() => {
      start.value = { ...start.value, x: x.value, y: y.value };
      way.value = 'none';
    })
    .onUpdate(({ translationX, translationY }) => {
      if (way.value === 'none' && (translationX || translationY)) {
        way.value = Math.abs(translationX) > Math.abs(translationY) ? 'sideways' : 'upright';
      }
      const wantedX = start.value.x + translationX;
      const wantedY = start.value.y + translationY;
      x.value = limitShift(wantedX, fit.width * scale.value, area.width);
      y.value = limitShift(wantedY, fit.height * scale.value, area.height);
      // Movement that the picture doesn't need turns the page or pulls the viewer away.
      if (way.value === 'sideways') strip.value = -index * area.width + wantedX - x.value;
      else if (way.value === 'upright' && scale.value === 1) pulled.value = Math.max(wantedY - y.value, 0);
    })
    .onEnd(({ velocityX }) => {
      const turned = strip.value + index * area.width;
      const far = Math.abs(turned) > area.width / 3 || (turned !== 0 && Math.abs(velocityX) > FLICK && velocityX * turned > 0);
      turnTo(far ? Math.min(Math.max(index - Math.sign(turned), 0), count - 1) : index);
      if (pulled.value > CLOSE_AFTER) scheduleOnRN(onClose);
      else pulled.value = withTiming(0, { duration: DURATION });
    });

  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .maxDistance(STILL)
    .onEnd((event) => {
      if (scale.value > 1) return place(1, 0, 0);
      const next = closeUp(area, picture);
      place(next, shiftAround(event.x - area.width / 2, 0, next), shiftAround(event.y - area.height / 2, 0, next));
    });
  const tap = Gesture.Tap()
    .maxDistance(STILL)
    .onEnd(() => scheduleOnRN(onPress));
  const longPress = Gesture.LongPress()
    .enabled(!!onLongPress)
    .onStart(() => scheduleOnRN(onLongPress!));

  return {
    gesture: Gesture.Simultaneous(pinch, pan, longPress, Gesture.Exclusive(doubleTap, tap)),
    strip,
    scale,
    x,
    y,
    pulled,
  };
}
