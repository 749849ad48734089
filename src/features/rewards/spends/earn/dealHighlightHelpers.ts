const english = /\$\d+(?:,\d{3})*(?:\.\d{2})?|\b\d+(?:\.\d+)?%/;
const french = /\b\d+(?:\s\d{3})*(?:,\d+)?\s[$%]/;

/** The first amount or percentage of a deal's title: "$1,000.50", "5%", in French "1 000,50 $", "5 %". */
export const highlightOf = (title = ''): string => (english.exec(title) ?? french.exec(title))?.[0] ?? '';
