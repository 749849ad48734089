/*
 * Turns an HTML string into native texts in two steps: an effect loads the parser and stores the
 * blocks it reads, then rendering walks through them. Blocks become texts, list items get a marker
 * beside them, and neighbouring blocks of one table row are laid out in columns. Styles are looked
 * up by the tags and classes that the reader recorded for each block and run. Until the blocks for
 * the current content are there, nothing is drawn.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { captureException } from './crashReporting';
import type { HtmlBlock, HtmlElement, HtmlRun } from './html/readHtml';
import { openURL } from './linking';

type HtmlViewProps = {
  content: string;
  baseStyle?: TextStyle;
  tagsStyles?: Record<string, TextStyle>;
  classesStyles?: Record<string, TextStyle>;
  /** Given http(s), mailto and tel addresses only. Without it they are opened outside the app. */
  onLinkPress?: (url: string) => void;
};

const heading = (fontSize: number): TextStyle => ({
  fontSize,
  lineHeight: Math.round(fontSize * 1.3),
  fontWeight: '700',
});

const defaultStyles: Record<string, TextStyle> = {
  h1: heading(24),
  h2: heading(20),
  h3: heading(18),
  h4: heading(16),
  h5: heading(15),
  h6: heading(14),
  b: { fontWeight: '700' },
  strong: { fontWeight: '700' },
  th: { fontWeight: '700' },
  i: { fontStyle: 'italic' },
  em: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
  ins: { textDecorationLine: 'underline' },
  s: { textDecorationLine: 'line-through' },
  del: { textDecorationLine: 'line-through' },
  small: { fontSize: 12 },
  sup: { fontSize: 11 },
  sub: { fontSize: 11 },
  a: { textDecorationLine: 'underline' },
  blockquote: { fontStyle: 'italic' },
};

/**
 * Names come from the HTML, so a class called "constructor" must not find what each object
 * inherits.
 */
const lookUp = (styles: Record<string, TextStyle>, name: string): TextStyle | undefined =>
  Object.hasOwn(styles, name) ? styles[name] : undefined;

/**
 * The outermost heading counts: a path of `blockquote` and `h2` gives 0 and 2, hence 2. Without a
 * heading it is undefined, and the block gets no role.
 */
const levelOf = ({ path }: HtmlBlock) =>
  path.map(({ tag }) => Number(/^h([1-6])$/.exec(tag)?.[1] ?? 0)).find((level) => level > 0);

/** HTML of the back end, drawn with the app's own texts. Nothing of it ever runs or reaches the page. */
export function HtmlView({
  content,
  baseStyle,
  tagsStyles = {},
  classesStyles = {},
  onLinkPress,
}: HtmlViewProps) {
  // The blocks are kept with the content they were read from, so that a render after a change can
  // tell that they are outdated.
  const [read, setRead] = useState<{ content: string; blocks: HtmlBlock[] }>();

  useEffect(() => {
    // Set when the content changes or the view unmounts, so that a late import can't overwrite
    // newer blocks.
    let isGone = false;
    // The parser comes with the first HTML text.
    import('./html/readHtml')
      .then(({ readHtml }) => !isGone && setRead({ content, blocks: readHtml(content) }))
      .catch(captureException);
    return () => {
      isGone = true;
    };
  }, [content]);

  // Later entries win. An inner element therefore overrides an outer one, and within one element a
  // class overrides the caller's tag style, which overrides the default.
  const styleOf = (path: HtmlElement[]): StyleProp<TextStyle> =>
    path.map(({ tag, classes }) => [
      lookUp(defaultStyles, tag),
      lookUp(tagsStyles, tag),
      classes.map((name) => lookUp(classesStyles, name)),
    ]);

  function renderRun({ text, path, link }: HtmlRun, index: number) {
    const style = styleOf(path);
    if (!link) {
      return (
        <Text key={index} style={style}>
          {text}
        </Text>
      );
    }
    const open = () => (onLinkPress ? onLinkPress(link) : openURL(link).catch(captureException));
    return (
      <Text
        key={index}
        style={style}
        role="link"
        // In the browser this makes a real link, which the keyboard reaches.
        {...{ href: link, hrefAttrs: { rel: 'noopener noreferrer' } }}
        onPress={(event) => {
          // Keeps the browser from following the `href` as well, which would open the link a
          // second time. The event or its method may be absent, hence the optional calls.
          event?.preventDefault?.();
          open();
        }}
      >
        {text}
      </Text>
    );
  }

  function renderBlock(block: HtmlBlock, index: number) {
    const level = levelOf(block);
    const text = (
      <Text
        key={index}
        style={[baseStyle, styleOf(block.path), block.indent > 0 && styles.itemText]}
        {...(level && { role: 'heading', 'aria-level': level })}
      >
        {block.runs.map(renderRun)}
      </Text>
    );
    if (block.indent === 0) return text;
    // The first list level isn't indented, each further one by 16: an item within two lists gets
    // (2 - 1) * 16 = 16.
    return (
      <View key={index} style={[styles.item, { paddingLeft: (block.indent - 1) * 16 }]}>
        <Text style={[baseStyle, styles.marker]}>{block.marker}</Text>
        {text}
      </View>
    );
  }

  /** Blocks one below the other, and the cells of a table row side by side. */
  function renderBlocks(blocks: HtmlBlock[]) {
    const groups: HtmlBlock[][] = [];
    // Only neighbours are joined: rows 1, 1, none, 2 give three groups. Blocks outside tables have
    // no row and stay alone, even next to each other.
    blocks.forEach((block) => {
      const group = groups.at(-1);
      if (group && block.row !== undefined && group[0].row === block.row) group.push(block);
      else groups.push([block]);
    });
    return groups.map((group, index) => {
      if (group[0].row === undefined) return renderBlock(group[0], index);
      // A cell may hold several blocks, so cells 1, 1, 2 make two columns, the first with two
      // blocks in it.
      const cells = [...new Set(group.map(({ cell }) => cell))];
      return (
        <View key={index} style={styles.row}>
          {cells.map((cell) => (
            <View key={cell} style={styles.cell}>
              {group.filter((block) => block.cell === cell).map(renderBlock)}
            </View>
          ))}
        </View>
      );
    });
  }

  // Also hides the old blocks as soon as the content changes, before the effect has read the new
  // one.
  if (read?.content !== content) return null;
  return <View style={styles.blocks}>{renderBlocks(read.blocks)}</View>;
}

const styles = StyleSheet.create({
  blocks: { gap: 10 },
  item: { flexDirection: 'row' },
  marker: { minWidth: 20, paddingRight: 6 },
  itemText: { flex: 1 },
  row: { flexDirection: 'row', gap: 12 },
  cell: { flex: 1, gap: 4 },
});
