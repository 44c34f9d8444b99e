import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

/** Narrower phones have room for less in a row. */
const NARROW = 360;

export const isNarrow = (windowWidth: number) => windowWidth < NARROW;

export const useNeedWrap = () => isNarrow(useWindowDimensions().width);

interface InWindowProps {
  children: (window: { width: number; height: number }) => ReactNode;
}

/**
 * Gives the window's size to what a class draws. Phones are folded and turned while the app runs, so nothing keeps that size: what can says
 * its width as a share of what it lies in.
 */
export const InWindow = ({ children }: InWindowProps) => children(useWindowDimensions());
