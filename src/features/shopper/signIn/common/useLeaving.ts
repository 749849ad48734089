import { useEffect, useEffectEvent } from 'react';
import { useNavigation } from '@react-navigation/native';

/** Calls back when another screen has taken this one's place. */
export function useLeaving(onLeave: () => void): void {
  const navigation = useNavigation();
  const leave = useEffectEvent(onLeave);
  useEffect(() => navigation.addListener('blur', () => leave()), [navigation]);
}
