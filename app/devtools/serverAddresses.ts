import { keyValue } from '../native/keyValue';
import { getBaseUrl } from '../services/http/baseUrl';

/** Writes the given values in one step, so that a failure leaves all of them as they were. */
async function write(values: { baseUrl?: string; baseUrls?: string[]; tempBaseUrls?: string[] }) {
  for (const [key, value] of Object.entries(values)) console.log(`[DevHelper]_set${key[0].toUpperCase()}${key.slice(1)}: `, value);
  await keyValue.setMany(
    Object.fromEntries(Object.entries(values).map(([key, value]) => [key, typeof value === 'string' ? value : JSON.stringify(value)])),
  );
}

const readList = async (key: string): Promise<string[] | undefined> => JSON.parse((await keyValue.get(key)) ?? 'null') ?? undefined;

/** Reads the list of addresses and the chosen one. A build with other default servers starts with its own list again. */
export async function readAddresses(defaultServers: string[], checkedServer: number) {
  const defaultAddress = defaultServers[checkedServer];
  if (JSON.stringify(await readList('tempBaseUrls')) !== JSON.stringify(defaultServers)) {
    console.log('[DevHelper]defaultServers改变了');
    await write({ tempBaseUrls: defaultServers, baseUrls: defaultServers, baseUrl: defaultAddress });
  } else if (!(await getBaseUrl())) {
    console.log('[DevHelper]tempBaseUrls 和 defaultServers 相等但 baseUrl不存在');
    await write({ baseUrl: defaultAddress });
  }
  const baseUrls = (await readList('baseUrls')) ?? defaultServers;
  const baseUrl = await getBaseUrl();
  console.log('[DevHelper]defaultServers: ', defaultServers);
  console.log('[DevHelper]baseUrls: ', baseUrls);
  console.log('[DevHelper]baseUrl: ', baseUrl);
  return { baseUrls, chosen: [baseUrl, defaultAddress].find((address) => baseUrls.includes(address!)) };
}

/** Chooses the address of a row. Text that was typed into the row replaces its old address. */
export async function chooseAddress(address: string, typed = address) {
  if (typed === address) return write({ baseUrl: address });
  const others = ((await readList('baseUrls')) ?? []).filter((other) => other !== address && other !== typed);
  await write({ baseUrls: [...others, typed], baseUrl: typed });
}
