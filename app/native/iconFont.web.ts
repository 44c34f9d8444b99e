import { loadAsync } from 'expo-font';

export const loadIconFont = () => loadAsync({ antoutline: require('@ant-design/icons-react-native/fonts/antoutline.ttf') });
