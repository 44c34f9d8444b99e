import type { ComponentProps } from 'react';
import { VkMultiSelect } from './VkMultiSelect';
import { VkSelect } from './VkSelect';

type VkDropDownProps =
  ({ multiple?: false } & ComponentProps<typeof VkSelect>) | ({ multiple: true } & ComponentProps<typeof VkMultiSelect>);

export const VkDropDown = (props: VkDropDownProps) => (props.multiple ? <VkMultiSelect {...props} /> : <VkSelect {...props} />);
