/** One script for all that the shop's top can be painted without. */
export { ShopPrompts } from './prompts/ShopPrompts';
export { LowerSection } from './sections/LowerSection';
