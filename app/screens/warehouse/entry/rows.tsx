import { Input, required, Textarea, VkDate, VkImagePicker, VkSelect } from '../../../forms';
import { RouteSelectField } from '../../../ui/rows/RouteSelectField';
import { GreySpacer } from '../../../ui/views/GreySpacer';
import type { EntryStore } from './EntryStore';
import type { PriceBatches } from './PriceBatches';
import type { SlipStore } from './SlipStore';

/** Rows that several forms have. A form reads its rows' properties, so these are functions and no components. */

export const goodsRow = (store: EntryStore, label: string, message: string, pageProps?: object) => (
  <RouteSelectField
    id="itemId"
    label={label}
    placeholder="请选择"
    required
    showError
    page="SelectGoodsScreen"
    pageProps={pageProps}
    callback={store.onGoodsPicked}
    rules={required(message)}
  />
);

export const shownRow = (id: string, label: string, placeholder: string, isRequired = false) => (
  <Input id={id} label={label} placeholder={placeholder} required={isRequired} editable={false} />
);

interface PriceRowOptions {
  label: string;
  message: string;
  onChange: (price: number[]) => void;
}

export const priceRow = (batches: PriceBatches, { label, message, onChange }: PriceRowOptions) => (
  <VkSelect
    id="unitPrice"
    label={label}
    placeholder="请选择"
    required
    options={batches.options}
    onNoOptions={batches.loadAgain}
    rules={required(message)}
    onChange={onChange}
  />
);

interface SlipEndOptions {
  now: Date;
  dateLabel: string;
  dateMessage: string;
  personLabel: string;
  personMessage: string;
}

/** Ends every form. */
export const noteRow = (rows: number) => (
  <>
    <GreySpacer />
    <Textarea id="note" label="备注" placeholder="请输入" rows={rows} count={100} last />
  </>
);

/** The last rows of a slip: when it was, who it was, a note and pictures. */
export const slipEnd = (store: SlipStore, { now, ...texts }: SlipEndOptions) => (
  <>
    <VkDate id="createdAt" label={texts.dateLabel} required disabled initialValue={now} rules={required(texts.dateMessage)} />
    <RouteSelectField
      id="userId"
      label={texts.personLabel}
      placeholder="请选择"
      required
      showError
      page="ContactSelectorScreen"
      pageProps={{ limitNum: 1, title: '是否确定选择', isFormGoPage: true }}
      initialValue={userInfo!.userId}
      initialShowStr={store.userName}
      rules={required(texts.personMessage)}
      last
    />
    <GreySpacer />
    <VkImagePicker id="urlList" label="图片" uploadAll={store.upload} last />
  </>
);
