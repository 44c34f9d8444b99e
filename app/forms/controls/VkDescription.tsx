import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { theme } from '../../ui/theme';
import { bindField } from '../bindField';
import { control } from '../contract';

interface VkDescriptionProps {
  id: string;
  description?: string;
  /** The text of a link, shown after the description. */
  url?: string;
  /** Despite its name, true shows the text in the form. */
  hiddenInForm?: boolean;
}

const Description = ({ value }: { value?: string }) => (value ? <Text style={styles.text}>{value}</Text> : null);

/** A text that stands in a form and is stored with it. */
export const VkDescription = control<VkDescriptionProps>(function VkDescription({ form, id, description = '', url, hiddenInForm }) {
  const [text] = useState(hiddenInForm ? [description, url].filter(Boolean).join(' ') : '');
  return bindField(form, id, text)(<Description />);
});

const styles = StyleSheet.create({
  text: {
    paddingHorizontal: theme.h_spacing_lg,
    paddingVertical: theme.v_spacing_md,
    color: theme.color_text_caption,
    fontSize: theme.font_size_caption_sm,
  },
});
