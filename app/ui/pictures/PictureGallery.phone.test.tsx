import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { PictureGallery } from './PictureGallery';

jest.spyOn(Image, 'getSize').mockImplementation((() => {}) as never);

test('a photo that Android refuses to draw whole is shown smaller; one that does not load is reported', () => {
  const onError = jest.fn();
  render(<PictureGallery pictures={[{ url: 'https://files/1.jpg' }]} onError={onError} onClose={() => {}} />);
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 360, height: 760 } } });
  const photo = () => screen.UNSAFE_getByType(Image);
  const fail = (error: string) => fireEvent(photo(), 'error', { nativeEvent: { error } });

  fail('Canvas: trying to draw too large(199756800bytes) bitmap.');
  expect(photo().props.resizeMethod).toBe('resize');
  expect(onError).not.toHaveBeenCalled();
  fail('404');
  expect(onError).toHaveBeenCalled();
});
