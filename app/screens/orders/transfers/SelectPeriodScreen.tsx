import { observer } from 'mobx-react';
import { createRef } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { handBack } from '../../../navigation/sendAndClose';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { FlatList } from '../../../ui/views/FlatList';
import { BLUE_GRADIENT, LGButton } from '../../../ui/views/LGButton';
import { Loaded } from '../../../ui/views/Loaded';
import { SearchBarView } from '../../../ui/views/SearchBarView';
import { SvgView } from '../../../ui/views/SvgView';
import type { RollInCard } from '../api/TransferRecord';
import { CardFace, CardText } from '../shared/CardFace';
import { type SelectPeriodParams, SelectPeriodStore } from './SelectPeriodStore';

const ROW = 79;

interface CardRowProps {
  card: RollInCard;
  isChosen: boolean;
  onPress: () => void;
}

const CardRow = ({ card, isChosen, onPress }: CardRowProps) => (
  <TouchableOpacity accessibilityRole="radio" accessibilityLabel={card.name} aria-checked={isChosen} style={styles.row} onPress={onPress}>
    <SvgView checked={isChosen} name={['danxuanxuanzhong', 'weixuanzhong']} size={15} />
    <CardFace avatar={card.avatar} name={card.name} size={50} nameLines={1}>
      <CardText>科目: {card.subject}</CardText>
    </CardFace>
  </TouchableOpacity>
);

const CardList = observer(({ store, onConfirm }: { store: SelectPeriodStore; onConfirm: () => void }) => {
  const { data, checkId, checkedPress } = store;
  return (
    <>
      <FlatList
        data={data}
        extraData={checkId}
        keyExtractor={({ id }) => id}
        keyboardShouldPersistTaps="handled"
        getItemLayout={(_, index) => ({ index, length: ROW, offset: ROW * index })}
        renderItem={({ item }) => <CardRow card={item} isChosen={item.id === checkId} onPress={() => checkedPress(item)} />}
        ListEmptyComponent={<EmptyView emptyType={EmptyType.EmptyTypeNoRecord} emptyText="暂无数据" />}
        ListFooterComponent={data.length ? <Text style={styles.note}>仅可选择同一订单类型下的课时卡进行课时转入</Text> : null}
      />
      <LGButton colors={BLUE_GRADIENT} style={styles.confirm} onPress={onConfirm}>
        确定
      </LGButton>
    </>
  );
});

/** Chooses the card that hours shall move to. */
@observer
export class SelectPeriodScreen extends BaseScreen<SelectPeriodParams> {
  store = new SelectPeriodStore(this.params);
  searchBar = createRef<SearchBarView>();

  confirm = () => {
    const card = this.store.checkedCard();
    if (card) handBack(this.screen, () => this.params.SelectPeriod(card));
  };

  cancelSearch = () => {
    this.searchBar.current?.clearText();
    this.store.onSubmit('');
  };

  render() {
    const { originData, fetch, onSubmit } = this.store;
    return (
      <View style={styles.page}>
        <SearchBarView
          ref={this.searchBar}
          keepsPunctuation
          placeholder="请输入课时卡名称"
          onSubmit={onSubmit}
          onCancel={this.cancelSearch}
        />
        <Loaded data={originData} load={fetch}>
          {() => <CardList store={this.store} onConfirm={this.confirm} />}
        </Loaded>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: FooterHeight, backgroundColor: '#F5F4F9' },
  row: {
    height: ROW,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  note: { padding: theme.h_spacing_lg, fontSize: 12, textAlign: 'center', color: theme.color_text_caption },
  confirm: { marginHorizontal: 25, marginVertical: theme.v_spacing_lg },
});
