import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  type BlurEvent,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { followComposing, keepsFocus } from '../../native/textField';
import { theme } from '../theme';

export interface SearchInputHandle {
  inputRef: TextInput | null;
  /** As if the cancel button were pressed. */
  onCancel: () => void;
}

export interface SearchInputProps extends Omit<TextInputProps, 'onChange' | 'ref'> {
  ref?: Ref<SearchInputHandle>;
  icon?: ReactNode;
  style?: StyleProp<TextStyle>;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** Always shows the cancel button, not only while the field has the focus. */
  showCancelButton?: boolean;
  cancelText?: ReactNode;
  onChange?: (text: string) => void;
  onComposing?: (composing: boolean) => void;
  onCancel?: (text: string) => void;
  onSubmit?: (text: string) => void;
}

/** A text field with a magnifier in it, and beside it the button that ends the search. */
export function SearchInput({
  ref,
  icon,
  style,
  wrapperStyle,
  showCancelButton,
  cancelText = '取消',
  value,
  onChange,
  onComposing,
  onCancel,
  onSubmit,
  onFocus,
  onBlur,
  ...rest
}: SearchInputProps) {
  const inputRef = useRef<TextInput>(null);
  const [focused, setFocused] = useState(false);
  const cancel = () => onCancel?.(value ?? '');

  useImperativeHandle(ref, () => ({ inputRef: inputRef.current, onCancel: cancel }));
  useEffect(() => onComposing && followComposing(inputRef.current!, onComposing), [onComposing]);

  const blur = (event: BlurEvent) => {
    setFocused(false);
    // When the cancel button takes the focus away, `onCancel` has to run before `onBlur`.
    queueMicrotask(() => onBlur?.(event));
  };

  return (
    <View style={[styles.wrapper, wrapperStyle]}>
      <View style={styles.field}>
        <TextInput
          clearButtonMode="always"
          returnKeyType="search"
          underlineColorAndroid="transparent"
          placeholderTextColor={theme.color_text_placeholder}
          {...rest}
          ref={inputRef}
          style={[styles.input, style]}
          value={value}
          onChangeText={onChange}
          onSubmitEditing={() => onSubmit?.(value ?? '')}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={blur}
        />
        <View style={styles.icon}>{icon}</View>
      </View>
      {(showCancelButton || focused) && (
        <TouchableOpacity {...keepsFocus} accessibilityRole="button" style={styles.cancel} onPress={cancel}>
          {typeof cancelText === 'string' ? <Text style={styles.cancelText}>{cancelText}</Text> : cancelText}
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  wrapper: { height: theme.search_bar_height, paddingHorizontal: theme.h_spacing_md, flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1, justifyContent: 'center' },
  input: { paddingVertical: 0, paddingLeft: 28, paddingRight: 12, fontSize: theme.font_size_base },
  icon: { position: 'absolute', left: 6, pointerEvents: 'none' },
  cancel: { height: '100%', justifyContent: 'center', paddingLeft: theme.h_spacing_lg },
  cancelText: { fontSize: theme.link_button_font_size, color: theme.brand_primary },
});
