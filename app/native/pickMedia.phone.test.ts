import { pickFromGallery } from './pickMedia';

/** Decoded photos that are in the phone's memory, and the most there have been at once. */
const memory = { now: 0, most: 0 };

jest.mock('expo-image-picker', () => ({
  UIImagePickerPreferredAssetRepresentationMode: {},
  launchImageLibraryAsync: async () => ({
    assets: ['1', '2', 'broken', '4'].map((name) => ({ uri: `file:///${name}.jpg`, width: 4000, height: 3000 })),
  }),
}));

jest.mock('expo-image-manipulator', () => ({
  SaveFormat: {},
  ImageManipulator: {
    manipulate: (uri: string) => ({
      release: () => {},
      renderAsync: async () => {
        if (uri.includes('broken')) throw new Error('cannot be decoded');
        memory.most = Math.max(memory.most, ++memory.now);
        return { release: () => memory.now--, saveAsync: async () => ({ uri: uri.replace('file', 'small') }) };
      },
    }),
  },
}));

test('of many photos one at a time is decoded; one that cannot be is handed over as it is', async () => {
  const uris = (await pickFromGallery()).map(({ uri }) => uri);
  const kept = android ? 'small' : 'file';
  expect(uris).toEqual([`${kept}:///1.jpg`, `${kept}:///2.jpg`, 'file:///broken.jpg', `${kept}:///4.jpg`]);
  expect(memory).toEqual({ now: 0, most: android ? 1 : 0 });
});
