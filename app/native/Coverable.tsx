import { View, type ViewProps } from 'react-native';

interface CoverableProps extends ViewProps {
  /** Something lies above it that has to be answered or waited for first. */
  isCovered: boolean;
}

/** A part of the window. Screen readers don't find what is covered; touches are taken by the cover itself. */
export const Coverable = ({ isCovered, ...view }: CoverableProps) => (
  <View
    {...view}
    collapsable={false}
    accessibilityElementsHidden={isCovered}
    importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
  />
);
