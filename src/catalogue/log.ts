/** What a press in a story does: it writes a line to the developer console. */
export const log = (line: string) => () => console.log(line);
