import { LibraryFilePreviewHandle } from '../../../crm/lessons/LibraryFilePreviewHandle';
import { AuditDetailViews } from '../../../forms/audit/AuditDetailViews';
import { PreviewContext } from '../../../forms/record/views/PreviewContext';
import { screenOf } from '../../../navigation/NavigationService';
import type { ScreenProps } from '../../../navigation/routeTypes';
import { AuditApi } from '../../../services/approvals/AuditApi';

const preview = { previewHandle: LibraryFilePreviewHandle };

export const AuditDetailScreen = ({ navigation, route }: ScreenProps) => (
  <PreviewContext.Provider value={preview}>
    <AuditDetailViews
      navigation={{ ...navigation, goBack: screenOf(route.key).goBack }}
      requests={AuditApi}
      currentUserId={userInfo?.userId}
    />
  </PreviewContext.Provider>
);
