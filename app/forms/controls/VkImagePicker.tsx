import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { PickedMedia } from '../../native/pickMedia';
import { PictureViewer } from '../../ui/pictures/PictureViewer';
import { theme } from '../../ui/theme';
import { PictureGrid } from '../../ui/views/PictureGrid';
import { bindField } from '../bindField';
import { control, type ControlProps, type EngineServices } from '../contract';
import { choosePictures, uploadPictures } from '../pictures';
import { FieldLabel, FieldRow } from '../rows';

const MOST = 9;

interface PicturesProps extends Pick<EngineServices, 'upload' | 'deleteQiniu'> {
  /** Adding a picture opens the camera at once. */
  takePhotoUpload?: boolean;
  /** Stores the chosen pictures in the host's own way, and gives their addresses. */
  uploadAll?: (pictures: PickedMedia[]) => Promise<string[] | undefined>;
}

interface VkImagePickerViewProps extends PicturesProps {
  label?: string;
  required?: boolean;
  /** Addresses of stored pictures. */
  value?: string[];
  onChange?: (addresses: string[]) => void;
}

const nothing: string[] = [];

export function VkImagePickerView(props: VkImagePickerViewProps) {
  const { label, required, takePhotoUpload, upload, deleteQiniu, value, onChange } = props;
  const { uploadAll = (pictures) => uploadPictures(pictures, upload) } = props;
  const addresses = value || nothing;
  // Pictures that were here from the start belong to a stored record, so their files are not deleted.
  const [uploaded] = useState(() => new Set<string>());
  const [opened, setOpened] = useState<number>();

  const add = () =>
    choosePictures(
      MOST - addresses.length,
      async (pictures) => {
        const added = await uploadAll(pictures);
        if (!added) return;
        added.forEach((address) => uploaded.add(address));
        onChange?.([...addresses, ...added]);
      },
      takePhotoUpload,
    );

  const remove = (index: number) => {
    onChange?.(addresses.filter((_, place) => place !== index));
    // If this fails, the HTTP client tells the user. The picture has left the form all the same.
    if (uploaded.delete(addresses[index])) deleteQiniu?.(addresses[index]).catch(() => {});
  };

  return (
    <>
      <FieldLabel label={label} required={required} />
      <View style={styles.pictures}>
        <PictureGrid urls={addresses} onPress={setOpened} onRemove={remove}>
          {addresses.length < MOST && (
            <TouchableOpacity accessibilityRole="button" accessibilityLabel="添加图片" style={styles.add} onPress={add}>
              <Text style={styles.plus}>+</Text>
            </TouchableOpacity>
          )}
        </PictureGrid>
      </View>
      {opened !== undefined && (
        <PictureViewer pictures={addresses.map((url) => ({ url }))} initialIndex={opened} onClose={() => setOpened(undefined)} />
      )}
    </>
  );
}

/** Up to nine pictures, stored as soon as they are chosen. */
export const VkImagePicker = control<PicturesProps & ControlProps<string[]>>(function VkImagePicker(props) {
  const { form, id, initialValue, rules, last, ...view } = props;
  return (
    <FieldRow error={form.getFieldError(id)} last={last}>
      {bindField(form, id, initialValue, rules)(<VkImagePickerView {...view} />)}
    </FieldRow>
  );
});

const styles = StyleSheet.create({
  pictures: { padding: theme.h_spacing_sm, paddingLeft: 0, paddingRight: theme.h_spacing_lg, paddingBottom: theme.v_spacing_lg },
  add: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: '#9AA6B3',
    borderRadius: 4,
  },
  plus: { color: '#9b9b9b', fontSize: 48, lineHeight: 52 },
});
