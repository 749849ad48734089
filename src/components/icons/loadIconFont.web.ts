import MaterialIcons from '@expo/vector-icons/MaterialIcons';

/** Ahead of the first icon, which would otherwise come late. */
export function loadIconFont(): void {
  void MaterialIcons.loadFont();
  window.addEventListener('online', askAgainForFonts);
}

/**
 * A browser doesn't ask again for a font that failed to load. Changing the text of its style sheet, here by a
 * space, makes new `@font-face` rules, and with them a new try.
 */
function askAgainForFonts(): void {
  let hasFailed = false;
  document.fonts.forEach(({ status }) => (hasFailed ||= status === 'error'));
  const rules = document.getElementById('expo-generated-fonts');
  if (hasFailed && rules) rules.textContent += ' ';
}
