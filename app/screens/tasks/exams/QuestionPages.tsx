import { Button } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { type ReactNode, useMemo, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Header } from '../../../navigation/ScreenFrame';
import { OnPageView } from '../../../ui/tabs/OnPageView';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import { theme } from '../../../ui/theme';
import type { PagesStore } from './PagesStore';

const PageTitle = observer(({ store }: { store: PagesStore<any> }) => (
  <Text style={styles.title}>
    {'第 '}
    <Text style={styles.page}>{store.currentPage}</Text>
    {` / ${store.total} 题`}
  </Text>
));

/** A question that scrolls. It is shown from its top whenever the user turns to it. */
function Page({ children }: { children: ReactNode }) {
  const view = useRef<ScrollView>(null);
  return (
    <ScrollView ref={view} contentContainerStyle={styles.content}>
      <OnPageView run={() => view.current?.scrollTo({ y: 0, animated: false })} />
      {children}
    </ScrollView>
  );
}

interface QuestionPagesProps<Question> {
  store: PagesStore<Question>;
  /** Stays the same, so that turning a page draws no question anew. */
  renderQuestion: (question: Question, index: number) => ReactNode;
  /** Beside "上一题" on the last page. */
  lastButton?: ReactNode;
}

/** A paper: one question on each page, turned by a finger or by the buttons below it. */
export const QuestionPages = observer(function QuestionPages<Question>({
  store,
  renderQuestion,
  lastButton,
}: QuestionPagesProps<Question>) {
  const { questions, currentPage, setPage, jumpQuestion } = store;
  const pages = useMemo(
    () =>
      questions.map((question, index) => (
        <Page key={index}>
          {renderQuestion(question, index)}
          <View style={styles.buttons}>
            {index > 0 && (
              <Button style={styles.button} onPress={() => jumpQuestion(index - 1)}>
                上一题
              </Button>
            )}
            {index < questions.length - 1 ? (
              <Button type="primary" style={styles.button} onPress={() => jumpQuestion(index + 1)}>
                下一题
              </Button>
            ) : (
              lastButton
            )}
          </View>
        </Page>
      )),
    [questions, renderQuestion, jumpQuestion, lastButton],
  );
  if (!questions.length) return null;
  return (
    <>
      <Header headerTitle={() => <PageTitle store={store} />} />
      <SwipeTabs renderTabBar={null} page={currentPage - 1} onChangeTab={(index) => setPage(index + 1)}>
        {pages}
      </SwipeTabs>
    </>
  );
});

const styles = StyleSheet.create({
  title: { fontSize: 17, fontWeight: 'bold', color: theme.color_text_base },
  page: { color: theme.brand_primary },
  content: { padding: theme.h_spacing_lg, paddingBottom: theme.h_spacing_lg + FooterHeight },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 20 },
  button: { flex: 1 },
});
