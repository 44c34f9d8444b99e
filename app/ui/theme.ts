import defaultTheme from '@ant-design/react-native/lib/style/themes/default';

const brand = '#17AAFF';
const pressed = '#1295E0';

/** Colours and sizes that repeat; the component kit reads the same record. */
export const theme = {
  ...defaultTheme,
  brand_primary: brand,
  brand_primary_tap: pressed,
  color_link: brand,
  primary_button_fill: brand,
  primary_button_fill_tap: pressed,
  ghost_button_color: brand,
  ghost_button_fill_tap: `${brand}99`,
};

/** A screen's header, below the status bar. */
export const HEADER_HEIGHT = 44;
