import defaultTheme from '@ant-design/react-native/lib/style/themes/default';

/** Colours and sizes that repeat; the component kit reads the same record. */
export const theme = {
  ...defaultTheme,
  brand_primary: '#17AAFF',
};
