import { Asset } from 'expo-asset';

export async function loadIconFont() {
  const { uri } = Asset.fromModule(require('@ant-design/icons-react-native/fonts/antoutline.ttf'));
  document.fonts.add(await new FontFace('antoutline', `url(${uri})`).load());
}
