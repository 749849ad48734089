import MaterialIcons from '@expo/vector-icons/MaterialIcons';

/** Ahead of the first icon, which would otherwise come late. */
export function loadIconFont(): void {
  void MaterialIcons.loadFont();
}
