/** The first amount or percentage of a deal's title: "$1,000.50", "5%". */
export const highlightOf = (title: string | undefined): string =>
  /\$\d+(?:,\d{3})*(?:\.\d{2})?|\b\d+(?:\.\d+)?%/.exec(title ?? '')?.[0] ?? '';
