import { useEffect, useRef } from 'react';
import { askPermission } from '../../native/androidPermission';
import type { PickedMedia } from '../../native/pickMedia';
import { bindField } from '../bindField';
import { control, type ControlProps, type EngineServices } from '../contract';
import { choosePictures, uploadPictures } from '../pictures';
import { FieldRow, PickRow } from '../rows';

export interface Attachment {
  url: string;
  name: string;
  /** When it was stored, in milliseconds. */
  uid: number;
  size: number;
}

interface VkAnnexViewProps extends Pick<EngineServices, 'upload' | 'deleteQiniu'> {
  label?: string;
  required?: boolean;
  placeholder?: string;
  value?: Attachment[];
  onChange?: (attachments: Attachment[]) => void;
}

export function VkAnnexView({ label, required, placeholder = '请选择', upload, deleteQiniu, value, onChange }: VkAnnexViewProps) {
  const uploaded = useRef<string>(undefined);

  useEffect(() => {
    askPermission('android.permission.CAMERA').catch(() => {});
  }, []);

  const attach = async ([picture]: PickedMedia[]) => {
    const [url] = (await uploadPictures([picture], upload)) ?? [];
    if (!url) return;
    onChange?.([{ url, name: picture.name, uid: Date.now(), size: picture.size }]);
    // If this fails, the HTTP client tells the user. The new attachment is kept all the same.
    if (uploaded.current) deleteQiniu?.(uploaded.current).catch(() => {});
    uploaded.current = url;
  };

  return (
    <PickRow
      label={label}
      required={required}
      text={(value || []).map(({ name }) => name).join(',')}
      placeholder={placeholder}
      onPress={() => choosePictures(1, attach)}
    />
  );
}

/** One picture as an attachment; the next one takes its place. */
export const VkAnnex = control<Pick<EngineServices, 'upload' | 'deleteQiniu'> & ControlProps<Attachment[]>>(function VkAnnex(props) {
  const { form, id, initialValue, rules, last, ...view } = props;
  return (
    <FieldRow error={form.getFieldError(id)} last={last}>
      {bindField(form, id, initialValue, rules)(<VkAnnexView {...view} />)}
    </FieldRow>
  );
});
