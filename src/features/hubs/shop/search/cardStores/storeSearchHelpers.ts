/** `event` is the pill's name in analytics. */
export const vcStoreCategoryList = [
  { key: 'lumivo', name: 'vcScreenSearch.lumivo', event: 'lumivo' },
  { key: 'premium', name: 'vcScreenSearch.premium', event: 'premium' },
  { key: 'vorpla-partner', name: 'stores.vorplaPartner', event: 'vorpla_partner' },
  { key: 'deals', name: 'stores.deals', event: 'deals' },
] as const;

export type Pill = (typeof vcStoreCategoryList)[number]['key'];

export const mapVCCategoryFilterToEventName = (pill?: Pill): string =>
  vcStoreCategoryList.find(({ key }) => key === pill)?.event ?? '';

/** Where a store was pressed, as analytics is told. */
export function pressOrigin(search: string, pill?: Pill) {
  const category = `vc_${mapVCCategoryFilterToEventName(pill)}`;
  return { location: `search=${search}-${category}`, category };
}
