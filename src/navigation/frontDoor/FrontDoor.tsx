import { useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureException } from '@/platform/crashReporting';
import { fetchRemoteValues } from '@/platform/remoteValues';
import { AppFrame } from '@/components/page/AppFrame';
import { frontDoor, keepPress, onFrontDoor } from '@/features/shopper/auth/model/frontDoor';
import { LandingPage } from '@/features/shopper/auth/landing/LandingPage';

/** The first screen, drawn before the app behind it is there. A press is kept until the app can carry it out. */
export function FrontDoor({ country }: { country: string }) {
  const { press, failed } = useSyncExternalStore(onFrontDoor, frontDoor);
  useEffect(() => {
    fetchRemoteValues().catch(captureException);
  }, []);

  return (
    <View style={styles.cover}>
      <AppFrame>
        <LandingPage country={country} waitingFor={press} failed={failed} onPress={keepPress} />
      </AppFrame>
    </View>
  );
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 1 } });
