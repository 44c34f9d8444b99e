import { StyleSheet, Text, View } from 'react-native';
import { StudentPickCard } from '../../crm/students/StudentPickCard';
import { AppHeaderButtons, Item } from '../../ui/views/AppHeaderButtons';
import { AutoFocusSearchBar } from '../../ui/views/AutoFocusSearchBar';
import { GreySpacer } from '../../ui/views/GreySpacer';
import { HeaderIconText } from '../../ui/views/HeaderIconText';
import { HighlightText } from '../../ui/views/HighlightText';
import { ImageDefaultType, ImageView } from '../../ui/views/ImageView';
import { ListThumb, SvgInThumb } from '../../ui/views/ListThumb';
import { LoadingSpinner } from '../../ui/views/LoadingSpinner';
import { MarkdownFileView } from '../../ui/views/MarkdownFileView';
import { ShadowView } from '../../ui/views/ShadowView';
import { SvgView } from '../../ui/views/SvgView';
import { Sample } from '../Samples';

const noop = () => {};

const student = { sn: '20230518001', name: '欧阳晨曦', gender: 0, owner: '王静', grade: '三年级', school: '塔弗罗实验小学' } as const;

const markdown = `# 服务协议\n\n第一条 **范围**：本协议适用于所有教职员工。\n\n- 第一项\n- 第二项\n\n<script>alert(1)</script>`;

const markdownUri = `data:text/markdown;charset=utf-8,${encodeURIComponent(markdown)}`;

export function SmallViews() {
  return (
    <>
      <Sample title="AppHeaderButtons">
        <AppHeaderButtons style={styles.row}>
          <Item title="筛选" iconName="Pathfuzhi" onPress={noop} />
          <Item title="筛选" iconName="Pathfuzhi" color="#17AAFF" onPress={noop} />
          <Item title="保存" onPress={noop} />
          <Item title="···" buttonStyle={{ fontWeight: 'bold', fontSize: 20 }} onPress={noop} />
        </AppHeaderButtons>
      </Sample>
      <Sample title="HeaderIconText、SvgView、LoadingSpinner">
        <View style={styles.row}>
          <HeaderIconText name="search" />
          <HeaderIconText name="tianjia" color="#17AAFF" fontColor="#17AAFF" fontSize={14} onPress={noop}>
            添加
          </HeaderIconText>
          <SvgView checked />
          <SvgView />
          <SvgView checked name={['yixuanzhong', 'weixuanzhong1']} size={20} />
          <LoadingSpinner />
        </View>
      </Sample>
      <Sample title="AutoFocusSearchBar">
        <AutoFocusSearchBar placeholder="搜索联系人、群聊、聊天记录" isFocus={false} />
        <AutoFocusSearchBar placeholder="打开搜索页" onPress={noop} />
      </Sample>
      <Sample title="HighlightText">
        <View style={styles.block}>
          <HighlightText text="塔弗罗教育三年级数学组" keyWords="三年级" />
          <HighlightText text="三年级数学、三年级语文" keyWords="三年级" TextStyle={{ fontSize: 14 }} />
          <HighlightText text="没有出现的关键词" keyWords="英语" />
          <HighlightText text="很长的一行文字放不下的时候在末尾省略，不会换到第二行去，也不会超出屏幕" keyWords="省略" />
        </View>
      </Sample>
      <Sample title="ListThumb、SvgInThumb、ImageView">
        <View style={styles.row}>
          <ListThumb source={require('../../images/selected.png')} width={15} height={15} />
          <ListThumb source={require('../../images/multi_selected.png')} width={15} height={15} />
          <ListThumb source={require('../../images/unSelected.png')} width={15} height={15} />
          <SvgInThumb />
          <SvgInThumb nameIcon="zuzhijiagou" color="#17AAFF" />
          <ImageView style={styles.picture} />
          <ImageView source={{ uri: '/gone.png' }} defaultSource={ImageDefaultType.DefaultStuUrl} style={styles.picture} />
        </View>
      </Sample>
      <Sample title="StudentPickCard">
        <View style={styles.cards}>
          <StudentPickCard data={student} checked />
          <StudentPickCard data={{ sn: '20230518002', name: '名字特别特别特别特别特别特别长的学员同学', gender: 1 }} />
        </View>
      </Sample>
      <Sample title="ShadowView">
        <ShadowView style={styles.shadow}>
          <Text>阴影</Text>
        </ShadowView>
      </Sample>
      <Sample title="GreySpacer">
        <View style={styles.block}>
          <GreySpacer />
        </View>
      </Sample>
      <Sample title="MarkdownFileView">
        <MarkdownFileView uri={markdownUri} style={styles.block} />
      </Sample>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, padding: 12, backgroundColor: '#fff' },
  block: { padding: 12, backgroundColor: '#fff' },
  cards: { gap: 12, paddingHorizontal: 12 },
  picture: { width: 50, height: 50, borderRadius: 6 },
  shadow: {
    margin: 15,
    padding: 20,
    borderRadius: 10,
    backgroundColor: '#fff',
    shadowColor: '#17AAFF',
    shadowOpacity: 0.3,
    shadowRadius: 6,
    shadowOffset: { width: 0, height: 4 },
  },
});
