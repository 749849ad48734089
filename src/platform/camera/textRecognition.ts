/** What was read in a picture: blocks of lines of words. No field at all when nothing was. */
export type ScannedText = {
  blocks?: { blockText: string; lines: { lineText: string; elements: { elementText: string }[] }[] }[];
};

/** Reads the text of a picture on the phone itself: it leaves the phone for nobody. */
export async function scanText(path: string): Promise<ScannedText> {
  const { default: recogniser } = await import('@react-native-ml-kit/text-recognition');
  const { blocks } = await recogniser.recognize(path).catch((error) => {
    throw new Error('Failed to load Frame Processor Plugin "scanText"', { cause: error });
  });
  if (blocks.length === 0) return {};
  return {
    blocks: blocks.map((block) => ({
      blockText: block.text,
      lines: block.lines.map((line) => ({
        lineText: line.text,
        elements: line.elements.map((element) => ({ elementText: element.text })),
      })),
    })),
  };
}
