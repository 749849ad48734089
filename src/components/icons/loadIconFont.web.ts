import MaterialIcons from '@expo/vector-icons/MaterialIcons';

/** Ahead of the first icon, which would otherwise come late. */
export function loadIconFont(): void {
  void MaterialIcons.loadFont();
  window.addEventListener('online', askAgainForFonts);
}

/** A browser asks once for the font of a rule. Other text, if only by a space, makes new rules. */
function askAgainForFonts(): void {
  let hasFailed = false;
  document.fonts.forEach(({ status }) => (hasFailed ||= status === 'error'));
  const rules = document.getElementById('expo-generated-fonts');
  if (hasFailed && rules) rules.textContent += ' ';
}
