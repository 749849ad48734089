type PlatformTexts = {
  ok: string;
  open: string;
  copied: string;
  browserSettings: string;
  noGifts: string;
};

let texts: PlatformTexts = {
  ok: 'OK',
  open: 'Open',
  copied: 'Copied',
  browserSettings: 'You can change permissions in your browser’s settings.',
  noGifts: 'There are no gifts right now.',
};

/** The little that the modules here say by themselves, in the app's language. Called at each change of language. */
export function setPlatformTexts(translated: PlatformTexts): void {
  texts = translated;
}

export function platformTexts(): PlatformTexts {
  return texts;
}
