import { getAllKeys, getItem, multiRemove, removeItem, setItem } from '@/platform/storage';

/** An entry is the shopper's, and goes when they sign out, unless it is declared the phone's. */
type Owner = 'shopper' | 'phone';

const phoneKeys = new Set<string>();

/** Stored beside an entry of the phone: the module that declares it may not be loaded when somebody signs out. */
const PHONE_MARK = 'ofThePhone.';

/** The modules of src/platform keep what is the phone's or a partner's under these. */
const PLATFORM_PREFIXES = ['platform.', 'extension.'];

/** Something to remember across restarts: `const [getDraft, setDraft, removeDraft] = storedText('draft')`. */
export function storedText(key: string, owner: Owner = 'shopper') {
  if (owner === 'phone') phoneKeys.add(key);
  return [
    (): Promise<string | null> => getItem(key),
    async (text: string): Promise<void> => {
      await Promise.all([owner === 'phone' && setItem(PHONE_MARK + key, 'yes'), setItem(key, text)]);
    },
    (): Promise<void> => removeItem(key),
  ] as const;
}

/** The same for a yes or no; no until it is set. */
export function storedFlag(key: string, owner?: Owner) {
  const [get, set, remove] = storedText(key, owner);
  return [async () => (await get()) === 'true', (isOn: boolean) => set(String(isOn)), remove] as const;
}

export async function removeShoppersEntries({ except }: { except: string[] }): Promise<void> {
  const keys = await getAllKeys();
  const isOfThePhone = (key: string) =>
    phoneKeys.has(key) ||
    keys.includes(PHONE_MARK + key) ||
    [PHONE_MARK, ...PLATFORM_PREFIXES].some((prefix) => key.startsWith(prefix));
  const shoppers = keys.filter((key) => !isOfThePhone(key) && !except.includes(key));
  if (shoppers.length) await multiRemove(shoppers);
}
