/** One scene a game, 600 × 340. Its middle is the game's icon. */

const tile = (x: number, y: number, colour: string, sign: string) =>
  `<g transform="translate(${x} ${y})"><rect y="8" width="76" height="92" rx="14" fill="#00000033"/><rect width="76" height="92" rx="14" fill="#fffaf0"/><g transform="translate(38 46)" fill="${colour}">${sign}</g></g>`;

/**
 * Signs are drawn around 0,0, because tile moves them to the middle of its face. Leaf and drop
 * name no fill, so they take the colour of tile's group.
 */
const leaf = '<path d="M0-26C22-14 22 14 0 26C-22 14-22-14 0-26z"/>';
const drop = '<path d="M0-26C14-8 20 0 20 8A20 20 0 01-20 8C-20 0-14-8 0-26z"/>';
/**
 * The inner circle has the fill of the tile's face, so it looks like a hole; the two fills have to
 * change together.
 */
const disc = '<circle r="22"/><circle r="9" fill="#fffaf0"/>';

/**
 * The shadow is the same square six units lower, and comes first so that the face covers it.
 */
const letter = (x: number, sign: string, turn: number) =>
  `<g transform="translate(${x} 170) rotate(${turn})"><rect x="-42" y="-36" width="84" height="84" rx="16" fill="#0b3b34" opacity=".35"/><rect x="-42" y="-42" width="84" height="84" rx="16" fill="#ffd166"/><text y="20" text-anchor="middle" font-family="Helvetica, Arial, sans-serif" font-weight="700" font-size="58" fill="#6a3d00">${sign}</text></g>`;

/**
 * The origin is the middle of the blossom: each petal is shifted up by 20, then turned around it
 * in steps of 72 degrees. Size 1.6 at y 150 puts the stem's foot at 150 + 74 × 1.6 = 268.4.
 */
const flower = (x: number, y: number, size: number, colour: string) =>
  `<g transform="translate(${x} ${y}) scale(${size})"><path d="M0 0V74" stroke="#1f7a4d" stroke-width="8"/><path d="M0 56C16 36 34 40 38 44C30 62 12 64 0 56z" fill="#2fa366"/>${[0, 72, 144, 216, 288].map((turn) => `<ellipse transform="rotate(${turn})" cy="-20" rx="13" ry="19" fill="${colour}"/>`).join('')}<circle r="12" fill="#ffd166"/></g>`;

/**
 * The origin is the foot of the trunk, so a tree of any size stands on y 292. Its top is 196 units
 * up: at 1.15 it reaches 292 - 225.4 = 66.6.
 */
const tree = (x: number, size: number) =>
  `<g transform="translate(${x} 292) scale(${size})"><path d="M-10 0V-90H10V0z" fill="#7a4a21"/><circle cy="-130" r="66" fill="#3f9b57"/><circle cx="-34" cy="-106" r="38" fill="#358a4c"/>${[
    [-26, -150],
    [22, -160],
    [36, -116],
    [-8, -112],
  ]
    .map(([left, top]) => `<circle cx="${left}" cy="${top}" r="11" fill="#ff5667"/>`)
    .join('')}</g>`;

/**
 * Inner markup only; gamePicture adds the svg element. Later shapes cover earlier ones, so each
 * scene begins with its background. The rows in tiles mix numbers with strings, hence the
 * conversions before tile.
 */
const scenes: Record<string, string> = {
  harbor: `<rect width="600" height="340" fill="#ffd9a8"/><circle cx="418" cy="120" r="54" fill="#ff9f5a"/><path d="M0 226H600V340H0z" fill="#1f6f9e"/><path d="M196 80h14v150h-14zM196 86h170v12H196zM340 98v52" fill="#8333d4" stroke="#8333d4" stroke-width="4"/><rect x="316" y="148" width="50" height="30" fill="#ff5667"/><path d="M214 214H420L392 262H244z" fill="#2c1d47"/><rect x="262" y="182" width="46" height="32" fill="#29d3a2"/><rect x="312" y="182" width="46" height="32" fill="#ffd166"/><path d="M0 282q25-14 50 0t50 0 50 0 50 0 50 0 50 0 50 0 50 0 50 0 50 0 50 0 50 0" fill="none" stroke="#8fd0ee" stroke-width="6"/>`,
  tiles: `<rect width="600" height="340" fill="#2b7a78"/><circle cx="300" cy="170" r="230" fill="#3a9a94"/>${[
    [170, 64, '#e5484d', disc],
    [262, 64, '#3e63dd', drop],
    [354, 64, '#30a46c', leaf],
    [216, 174, '#30a46c', leaf],
    [308, 174, '#e5484d', disc],
  ]
    .map(([x, y, colour, sign]) => tile(Number(x), Number(y), String(colour), String(sign)))
    .join('')}`,
  puzzle: `<rect width="600" height="340" fill="#5b3fb5"/><g stroke="#fff" stroke-width="5" stroke-linejoin="round"><path d="M186 58h104v36a20 20 0 100 40v36H254a20 20 0 10-40 0h-28z" fill="#ff7d6b"/><path d="M310 46h104v112h-36a20 20 0 11-40 0h-28v-36a20 20 0 110-40z" fill="#ffd166"/><path d="M186 190h28a20 20 0 1040 0h36v104H186z" fill="#29d3a2"/><path d="M322 196h96v104H310v-36a20 20 0 100-40v-28z" fill="#8cc4ea" transform="rotate(8 366 248)"/></g>`,
  words: `<rect width="600" height="340" fill="#0e6b5c"/><circle cx="300" cy="170" r="160" fill="#14806e"/>${letter(168, 'P', -8)}${letter(256, 'L', 5)}${letter(344, 'A', -4)}${letter(432, 'Y', 9)}`,
  garden: `<rect width="600" height="340" fill="#cdeffc"/><circle cx="470" cy="74" r="40" fill="#ffd166"/><path d="M0 236Q150 190 300 232T600 222V340H0z" fill="#7bc67e"/>${flower(196, 190, 1.1, '#f472b6')}${flower(300, 150, 1.6, '#8333d4')}${flower(406, 196, 1.1, '#ff7d6b')}`,
  orchard: `<rect width="600" height="340" fill="#ffe9c7"/><path d="M0 270Q300 226 600 270V340H0z" fill="#b9cf6b"/>${tree(160, 0.9)}${tree(300, 1.15)}${tree(446, 0.9)}`,
};

export function gamePicture(name: string, kind: string): string | undefined {
  // Own keys only: a name such as toString would otherwise find something inherited from
  // Object.prototype.
  if (!Object.hasOwn(scenes, name)) return undefined;
  // The icon is the middle square: (600 - 340) / 2 = 130, so it shows x from 130 to 470. Any other
  // kind gives the whole scene.
  const [box, width, height] = kind === 'icon' ? ['130 0 340 340', 200, 200] : ['0 0 600 340', 600, 340];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${box}" width="${width}" height="${height}">${scenes[name]}</svg>`;
}
