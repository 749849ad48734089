/**
 * Lists what the demo shop can sell: categories, collections, kinds of product and model names,
 * from which products.ts makes its numbered products. The tables refer to each other by plain
 * values: a kind names its category by path, its collections by id and its sellers by store name.
 * The compiler sees only strings and numbers there, so a typing error passes it. Category ids are
 * positions counted from 1, so a new category belongs at the end if the existing ids are to stay.
 */
export const productCategories = [
  ['apparel', 'Apparel & Accessories', 'Ropa y accesorios', 'Vêtements et accessoires'],
  ['electronics', 'Electronics', 'Electrónica', 'Électronique'],
  ['home', 'Home', 'Hogar', 'Maison'],
  ['outdoors', 'Sports & Outdoors', 'Deportes y aire libre', 'Sports et plein air'],
  ['beauty', 'Health & Beauty', 'Salud y belleza', 'Santé et beauté'],
  ['kids', 'Kids', 'Niños', 'Enfants'],
  ['toys', 'Toys & Hobbies', 'Juguetes y pasatiempos', 'Jouets et loisirs'],
  ['entertainment', 'Entertainment', 'Entretenimiento', 'Divertissement'],
  ['pets', 'Pets', 'Mascotas', 'Animaux'],
  ['food', 'Food & Drink', 'Comida y bebida', 'Boire et manger'],
].map(([category_path, category, category_es, category_fr], i) => ({
  id: i + 1,
  category,
  category_es,
  category_fr,
  category_path,
}));

/**
 * The ids are written out because other code uses the numbers. Collections 3, 4, 6 and 7 are given
 * by hand in productKinds, while makeProduct in products.ts adds 1, 2 and 5 by rule: 1 for a
 * discount of 15 percent or more, 2 for certain product numbers, and 5 for a lowest price under
 * 5000 cents, which is the $50 in its name. Changing an id or that name means changing the rule as
 * well.
 */
export const productCollections = [
  { id: 1, slug: 'daily-deals', name: 'Daily deals', name_es: 'Ofertas del día', name_fr: 'Offres du jour' },
  { id: 2, slug: 'new-arrivals', name: 'New arrivals', name_es: 'Novedades', name_fr: 'Nouveautés' },
  {
    id: 3,
    slug: 'weekend-away',
    name: 'A weekend away',
    name_es: 'Escapada de fin de semana',
    name_fr: 'Une fin de semaine ailleurs',
  },
  { id: 4, slug: 'cozy-home', name: 'Cozy home', name_es: 'Hogar acogedor', name_fr: 'Un chez-soi douillet' },
  { id: 5, slug: 'under-50', name: 'Under $50', name_es: 'Menos de $50', name_fr: 'Moins de 50 $' },
  {
    id: 6,
    slug: 'sound-and-play',
    name: 'Sound and play',
    name_es: 'Sonido y juegos',
    name_fr: 'Son et jeux',
  },
  {
    id: 7,
    slug: 'little-ones',
    name: 'For little ones',
    name_es: 'Para los peques',
    name_fr: 'Pour les petits',
  },
];

/**
 * A product carries one of these or null; a kind may list both, and its products then take turns
 * between them.
 */
export type Gender = 'women' | 'men';

/**
 * Sellers come as one string, split at a comma and a space, so a store name can't contain that
 * pair. The order counts: the first seller offers every product of the kind, and the others join
 * only on one product number in three. Each name must match a store exactly, or storeNamed in
 * products.ts throws. Without genders the list is empty, and the products of that kind get null as
 * their gender. The price is in cents and is a base that later rounds raise.
 */
const kind = (
  name: string,
  shape: string,
  categoryPath: string,
  brand: string,
  cents: number,
  sellers: string,
  collectionIds: number[],
  genders: Gender[] = [],
) => ({ name, shape, categoryPath, brand, cents, sellers: sellers.split(', '), collectionIds, genders });

/** What the shop sells. Each comes in many models and colours. */
// prettier-ignore
export const productKinds = [
  kind('Rain Jacket', 'jacket', 'apparel', 'Northfold', 12900, 'Northfold Outfitters, Hollow Tree Camping, Marlow & Finch', [3], ['women']),
  kind('Headphones', 'headphones', 'electronics', 'Tidewater', 19900, 'Pixel & Pine, Tidewater Audio, Signal Hill Phones, Ninth Key Gaming, Velvet Arcade', [6]),
  kind('Lounge Chair', 'chair', 'home', 'Oak & Ember', 34900, 'Oak & Ember Furniture, Kettle Creek Home', [4]),
  kind('Trail Runner', 'shoe', 'apparel', 'Morning Mile', 11000, 'Morning Mile, Fern Street Shoes, Northfold Outfitters', [3], ['women', 'men']),
  kind('Face Oil', 'dropper', 'beauty', 'Rosehip & Rye', 3200, 'Rosehip & Rye, Clearwater Spa Goods', [], ['women']),
  kind('Stoneware Mug', 'mug', 'home', 'Kettle Creek', 2200, 'Kettle Creek Home, Copperline Kitchen, Loom & Lintel', [4]),
  kind('Smart Watch', 'watch', 'electronics', 'Signal Hill', 22900, 'Signal Hill Phones, Amazon, Pixel & Pine', [6]),
  kind('Midi Dress', 'dress', 'apparel', 'Wren & Willow', 7600, 'Wren & Willow, Marlow & Finch', [], ['women']),
  kind('Two-Person Tent', 'tent', 'outdoors', 'Hollow Tree', 24900, 'Hollow Tree Camping, Northfold Outfitters', [3]),
  kind('Teddy Bear', 'bear', 'kids', 'Bluebird', 2800, 'Maple Lane Toys, Bluebird Baby', [7]),
  kind('Table Lamp', 'lamp', 'home', 'Loom & Lintel', 7900, 'Loom & Lintel, Kettle Creek Home, Oak & Ember Furniture', [4]),
  kind('Day Pack', 'backpack', 'outdoors', 'Hollow Tree', 8900, 'Northfold Outfitters, Hollow Tree Camping, Wayfarer Luggage', [3], ['women', 'men']),
  kind('Pocket Speaker', 'speaker', 'electronics', 'Tidewater', 4900, 'Pixel & Pine, Tidewater Audio', [6]),
  kind('Wool Sweater', 'sweater', 'apparel', 'Marlow', 8400, 'Marlow & Finch, Wren & Willow, Second Story Denim', [4], ['women', 'men']),
  kind('Potted Plant', 'plant', 'home', 'Tall Grass', 3400, 'Tall Grass Garden, Kettle Creek Home', [4]),
  kind('City Bike', 'bike', 'outdoors', 'Cinder', 64900, 'Cinder Cycles, Northfold Outfitters', []),
  kind('Eau de Parfum', 'perfume', 'beauty', 'Juniper Skin', 6800, 'Clearwater Spa Goods, Rosehip & Rye', [], ['women', 'men']),
  kind('Carry-On Suitcase', 'suitcase', 'outdoors', 'Wayfarer', 18900, 'Wayfarer Luggage, Northfold Outfitters', [3]),
  kind('Game Controller', 'controller', 'electronics', 'Ninth Key', 5900, 'Ninth Key Gaming, Pixel & Pine, Velvet Arcade', [6]),
  kind('Dutch Oven', 'pot', 'home', 'Copperline', 11900, 'Kettle Creek Home, Copperline Kitchen, Skyline Appliances', [4]),
  kind('Cotton Tee', 'tee', 'apparel', 'Second Story', 2600, 'Second Story Denim, Marlow & Finch', [], ['women', 'men']),
  kind('Toy Rocket', 'rocket', 'toys', 'Maple Lane', 2400, 'Maple Lane Toys, Little Acorn School', [7]),
  kind('Sunglasses', 'sunglasses', 'apparel', 'Glasswing', 9500, 'Glasswing Optics, Saltmarsh Surf', [3], ['women', 'men']),
  kind('Record Player', 'turntable', 'entertainment', 'Tidewater', 17900, 'Pixel & Pine, Tidewater Audio, Velvet Arcade', [6]),
  kind('Water Bottle', 'flask', 'outdoors', 'Northfold', 2900, 'Northfold Outfitters, Morning Mile, Saltmarsh Surf, Hollow Tree Camping', [3]),
  kind('Tote Bag', 'tote', 'apparel', 'Wren & Willow', 5800, 'Marlow & Finch, Wren & Willow', [], ['women']),
  kind('Instant Camera', 'camera', 'electronics', 'Pixel & Pine', 9900, 'Pixel & Pine, Signal Hill Phones', [3, 6]),
  kind('Coffee Beans', 'coffee', 'food', 'Harvest & Hearth', 1700, 'Harvest & Hearth, Stone Soup Pantry', []),
  kind('Straight Jeans', 'jeans', 'apparel', 'Second Story', 9800, 'Second Story Denim, Marlow & Finch', [], ['men']),
  kind('Acoustic Guitar', 'guitar', 'entertainment', 'Velvet Arcade', 27900, 'Velvet Arcade, Tidewater Audio', []),
  kind('Pet Bowl', 'bowl', 'pets', 'Kettle Creek', 1900, 'Kettle Creek Home, Stone Soup Pantry', []),
  kind('Throw Pillow', 'pillow', 'home', 'Loom & Lintel', 3900, 'Loom & Lintel, Pinecrest Mattress, Kettle Creek Home', [4]),
];

/**
 * Single words only, as the text is split at spaces; the space after 'Aurora' keeps it apart from
 * 'Cove'. There are 19 names, and a kind goes through all of them before a title needs a series
 * number. Adding, removing or moving a name changes the titles of existing products.
 */
export const modelNames = (
  'Ridgeline Harbor Canyon Everyday Drift Meadow Summit Willow Atlas Juniper Marina Solstice Fieldstone Aurora ' +
  'Cove Sierra Linden Breeze Orchard'
).split(' ');
