import { type ReactElement, type Ref, useCallback, useImperativeHandle, useMemo, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, TextInput, type View } from 'react-native';
import { FlatList } from '../../../ui/views/FlatList';
import type { ProductSection } from '../api/Commodity';
import { type CatalogueRow, catalogueRows, rowAt, titlePassed } from './catalogueRows';

export interface SectionListHandle {
  /** Scrolls to the section's first product. */
  showSection(section: number): void;
}

interface RightSectionListProps {
  ref: Ref<SectionListHandle>;
  sections: ProductSection[];
  renderRow: (row: CatalogueRow) => ReactElement;
  /** Another title has reached the top under somebody's finger. */
  onSectionChange: (section: number) => void;
}

const SETTLED = 200;
/** The gap between the keyboard and the field that is typed into. */
const ROOM = 12;

/** The products of all sections. */
export function RightSectionList({ ref, sections, renderRow, onSectionChange }: RightSectionListProps) {
  const list = useRef<FlatList<CatalogueRow>>(null);
  const rows = useMemo(() => catalogueRows(sections), [sections]);
  const top = useRef(0);
  const scrolled = useRef(0);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);

  const settle = () => {
    clearTimeout(settling.current);
    settling.current = setTimeout(() => (settling.current = undefined), SETTLED);
  };

  useImperativeHandle(ref, () => ({
    showSection(section) {
      settle();
      const { offset } = rows.find((row) => row.section === section && row.product) ?? rows.find((row) => row.section === section)!;
      // Over a long distance the animation would only show blank rows.
      const animated = Math.abs(offset - scrolled.current) < 2 * windowHeight;
      list.current?.scrollToOffset({ offset, animated });
    },
  }));

  /** An iPhone's list gets shorter when the keyboard comes; Android scrolls by itself then. */
  const keepFieldInView = () => {
    const view = list.current?.getNativeScrollRef() as View | undefined;
    if (!ios || !view) return;
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_fieldLeft, fieldTop, _fieldWidth, fieldHeight) =>
      view.measureInWindow((_left, listTop, _width, height) => {
        const hidden = fieldTop + fieldHeight + ROOM - (listTop + height);
        if (hidden > 0) list.current?.scrollToOffset({ offset: scrolled.current + hidden });
      }),
    );
  };

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    scrolled.current = nativeEvent.contentOffset.y;
    const at = rowAt(rows, scrolled.current);
    const title = titlePassed(rows, top.current, at);
    top.current = at;
    // While the list scrolls to a tapped section, that one stays selected: the last ones never reach the top.
    if (settling.current) settle();
    else if (title) onSectionChange(title.section);
  };

  return (
    <FlatList
      ref={list}
      data={rows}
      // A card watches the product with which it was first drawn.
      keyExtractor={({ section, row, product }) => `${section}-${row}-${product?.id}`}
      getItemLayout={(_, index) => ({ offset: rows[index].offset, length: rows[index].length, index })}
      renderItem={useCallback(({ item }: { item: CatalogueRow }) => renderRow(item), [renderRow])}
      initialNumToRender={8}
      windowSize={7}
      scrollEventThrottle={16}
      onScroll={follow}
      onLayout={keepFieldInView}
      keyboardShouldPersistTaps="handled"
    />
  );
}
