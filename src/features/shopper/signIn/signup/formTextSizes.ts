/**
 * Font sizes shared by form section headers and error messages, read-only.
 */
export const formTextSizes = { sectionHeaderFontSize: 16, errorMessageFontSize: 12 } as const;
