/** How often something is repeated. */
export const frequencies = [
  { label: '每周', value: '0' },
  { label: '隔周', value: '1' },
];

export const required = (message: string) => [{ required: true, message }];
