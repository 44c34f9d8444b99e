import { memo, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { navigate } from '../../../navigation/NavigationService';
import type { RouteKey } from '../../../services/RouteNames';
import { theme } from '../../../ui/theme';
import { FunctionRouteMap } from './FunctionRouteMap';
import { goToStaffManageScreen } from './goToStaffManageScreen';
import { IconGrid } from './IconGrid';
import { FORMS_TITLE, type FunctionGroup, type Tile } from './tiles';

interface FunctionGridProps {
  routers: FunctionGroup[];
  /** The forms that the user may fill in at any time. */
  formData: Tile[];
  currentOrgName?: string;
}

const ICON_SIZE = 44;

/** These lists show their count in the title as well. */
const COUNTED = ['CcMe', 'MyPending', 'ShareMe'];

const Card = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.card}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

/** What the user can do here: a card for each group of functions, then the forms. */
export const FunctionGrid = memo(function FunctionGrid({ routers, formData, currentOrgName }: FunctionGridProps) {
  const openFunction = ({ id, text, badge }: Tile) => {
    const route = FunctionRouteMap[id];
    if (!route) return;
    if (route === 'StaffManageScreen') return void goToStaffManageScreen(route, currentOrgName);
    navigate(route as RouteKey, { AuditType: text, num: COUNTED.includes(route) ? badge : null, idType: id, orgName: currentOrgName });
  };
  const openForm = ({ id, text }: Tile) => navigate('FormDetailScreen', { formId: id, title: text });
  return (
    <>
      {routers.map(({ name, children }) => (
        <Card key={name} title={name}>
          <IconGrid iconSize={ICON_SIZE} data={children} onClick={openFunction} />
        </Card>
      ))}
      {formData.length > 0 && (
        <Card title={FORMS_TITLE}>
          <IconGrid iconSize={ICON_SIZE} data={formData} onClick={openForm} />
        </Card>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  card: { marginTop: theme.v_spacing_md, paddingVertical: theme.v_spacing_md, borderRadius: 8, backgroundColor: theme.fill_base },
  title: { marginLeft: theme.h_spacing_lg, fontSize: 16, lineHeight: 24, fontWeight: 'bold', color: theme.color_text_base },
});
