import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { captureException } from '@/platform/crashReporting';
import { fetchRemoteValues } from '@/platform/remoteValues';
import { keepPress, type LandingPress } from '@/features/auth/landing/frontDoor';
import { LandingPage } from '@/features/auth/landing/LandingPage';

/** The first screen, drawn before the app behind it is there. It keeps a press until the app can carry it out. */
export function FrontDoor({ country }: { country: string }) {
  const [press, setPress] = useState<LandingPress>();
  useEffect(() => {
    fetchRemoteValues().catch(captureException);
  }, []);

  return (
    <View style={styles.cover}>
      <LandingPage
        country={country}
        waitingFor={press}
        onPress={(latest) => {
          keepPress(latest);
          setPress(latest);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ cover: { ...StyleSheet.absoluteFill, zIndex: 1 } });
