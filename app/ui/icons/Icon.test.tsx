import { render } from '@testing-library/react';
import { Icon, type IconName } from '.';
import { glyphs } from './glyphs';
import { pictures } from './pictures';

const draw = (name?: string, color?: string) => render(<Icon name={name as IconName} color={color} />).container;

test('every name draws something', () => {
  const names = [...Object.keys(glyphs), ...Object.keys(pictures)];
  expect(names.length).toBeGreaterThan(150);
  expect(names.filter((name) => !draw(name).querySelector('svg path, svg circle, svg text'))).toEqual([]);
});

test.each([undefined, '', 'infolookblue', ' duigou ', 'toString'])('the name %p draws nothing', (name) => {
  expect(draw(name).innerHTML).toBe('');
});

test('a glyph takes the colour that it is given, a picture keeps its own', () => {
  const markup = (name: string, color?: string) => draw(name, color).innerHTML.replace(/_r_\w+_/g, '');
  expect(markup('bohao', 'red')).toContain('color: red');
  expect(markup('search', 'red')).toContain('stroke="red"');
  expect(markup('search', '')).toBe(markup('search'));
  expect(markup('rollIn', 'red')).toBe(markup('rollIn'));
});

test('two drawings of one picture do not share the ids of their gradients', () => {
  const [first, second] = [draw('rollIn'), draw('rollIn')].map((drawing) => drawing.querySelector('linearGradient')!.id);
  expect(first).not.toBe(second);
});
