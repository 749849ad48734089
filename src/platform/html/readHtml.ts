import { Parser } from 'htmlparser2';

export type HtmlElement = { tag: string; classes: string[] };

/** Text of one look. `path` names the elements around it, from the outermost on. */
export type HtmlRun = { text: string; path: HtmlElement[]; link?: string };

/** A paragraph, heading, list item or table cell. */
export type HtmlBlock = {
  runs: HtmlRun[];
  path: HtmlElement[];
  /** "•" or "3." before the first line of a list item. */
  marker?: string;
  /** How many lists are around it. */
  indent: number;
  /** Cells of one table row share it. */
  row?: number;
  cell?: number;
};

const headings = ['h1', 'h2', 'h3', 'h4', 'h5', 'h6'];
const blockTags = new Set([
  ...['p', 'div', 'ul', 'ol', 'li', 'blockquote', 'table', 'tr', 'td', 'th', 'hr', 'section', 'article'],
  ...headings,
]);
const inlineTags = new Set(
  ['a', 'b', 'strong', 'i', 'em', 'u', 's', 'del', 'ins', 'small', 'sup', 'sub', 'mark'].concat('span'),
);

/** Go with everything in them. Of all other unknown elements the text stays. */
const droppedTags = new Set(
  'script style title template noscript iframe object embed applet svg math canvas audio video select textarea button'.split(
    ' ',
  ),
);

/** Elements nested deeper than anybody writes them lose their look, not their text. */
const MAX_DEPTH = 24;

/** Only addresses that open a page, a mail or a call. Browsers ignore blanks and control characters, so do we. */
export function readLink(href: string | undefined): string | undefined {
  const address = (href ?? '').replace(/[^!-\uffff]/g, '');
  return /^(https?:\/\/[^/\\]|mailto:.|tel:.)/i.test(address) ? address : undefined;
}

/** One blank for many, none at the beginning and the end of lines. */
function tidy(runs: HtmlRun[]): HtmlRun[] {
  let before = '\n';
  const tidied = runs.map((run) => {
    let text = run.text === '\n' ? '\n' : run.text.replace(/[ \t\r\n\f]+/g, ' ');
    if (/[ \n]$/.test(before) && text.startsWith(' ')) text = text.slice(1);
    before = text || before;
    return { ...run, text };
  });
  for (let last = tidied.length - 1; last >= 0; last -= 1) {
    tidied[last].text = tidied[last].text.replace(/[ \n]+$/, '');
    if (tidied[last].text) break;
  }
  return tidied.filter((run) => run.text);
}

/** Reads what may be shown of an HTML text. Everything else, its scripts, styles and handlers, is left behind. */
export function readHtml(content: string): HtmlBlock[] {
  const blocks: HtmlBlock[] = [];
  const path: HtmlElement[] = [];
  const links: (string | undefined)[] = [];
  /** For each open list the number of its last item; 0 in lists without numbers. */
  const lists: { isNumbered: boolean; count: number }[] = [];
  let runs: HtmlRun[] = [];
  let depth = 0;
  let dropped = 0;
  let marker: string | undefined;
  let rows = 0;
  let cells = 0;
  let openCells: { row: number; cell: number }[] = [];

  function endBlock() {
    const tidied = tidy(runs);
    runs = [];
    if (tidied.length === 0) return;
    blocks.push({
      runs: tidied,
      path: path.filter(({ tag }) => blockTags.has(tag)),
      marker,
      indent: lists.length,
      ...openCells.at(-1),
    });
    marker = undefined;
  }

  const parser = new Parser({
    onopentag(tag, attributes) {
      if (droppedTags.has(tag)) dropped += 1;
      if (dropped > 0) return;
      if (blockTags.has(tag)) endBlock();
      if (tag === 'br') runs.push({ text: '\n', path: [] });
      if (tag === 'ul' || tag === 'ol') lists.push({ isNumbered: tag === 'ol', count: 0 });
      if (tag === 'li') {
        const list = lists.at(-1);
        if (list) list.count += 1;
        marker = list?.isNumbered ? `${list.count}.` : '•';
      }
      if (tag === 'tr') rows += 1;
      if (tag === 'td' || tag === 'th') openCells = [...openCells, { row: rows, cell: (cells += 1) }];
      if (tag === 'a') links.push(readLink(attributes.href));
      if (!blockTags.has(tag) && !inlineTags.has(tag)) return;
      // What leads nowhere mustn't look like a link.
      const look = tag === 'a' && !links.at(-1) ? 'span' : tag;
      depth += 1;
      if (depth <= MAX_DEPTH)
        path.push({ tag: look, classes: (attributes.class ?? '').split(/\s+/).filter(Boolean) });
    },
    ontext(text) {
      if (dropped > 0) return;
      runs.push({
        text,
        path: path.filter(({ tag }) => !blockTags.has(tag)),
        ...(links.at(-1) && { link: links.at(-1) }),
      });
    },
    onclosetag(tag) {
      if (droppedTags.has(tag)) dropped -= 1;
      else if (dropped === 0) {
        if (blockTags.has(tag)) endBlock();
        if (tag === 'li') marker = undefined;
        if (tag === 'ul' || tag === 'ol') lists.pop();
        if (tag === 'td' || tag === 'th') openCells = openCells.slice(0, -1);
        if (tag === 'a') links.pop();
        if (!blockTags.has(tag) && !inlineTags.has(tag)) return;
        if (depth <= MAX_DEPTH) path.pop();
        depth -= 1;
      }
    },
  });
  parser.end(content);
  endBlock();
  return blocks;
}
