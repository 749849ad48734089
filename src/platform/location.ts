import { Platform } from 'react-native';

type PositionOptions = { highAccuracy: boolean; timeout: number; maximumAge: number };

export type Position = { latitude: number; longitude: number };

const load = () => import('expo-location');

/** Times in milliseconds. Rejects when the position was refused or isn't found in time. */
export async function getCurrentPosition(options: PositionOptions): Promise<Position> {
  const { latitude, longitude } = await (Platform.OS === 'web'
    ? askBrowser(options)
    : withinTime(askPhone(options), options.timeout));
  return { latitude, longitude };
}

function askBrowser({ highAccuracy, timeout, maximumAge }: PositionOptions): Promise<Position> {
  return new Promise((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(({ coords }) => resolve(coords), reject, {
      enableHighAccuracy: highAccuracy,
      timeout,
      maximumAge,
    });
  });
}

async function askPhone({ highAccuracy, maximumAge }: PositionOptions): Promise<Position> {
  const { Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync } = await load();
  const known = await getLastKnownPositionAsync({ maxAge: maximumAge });
  const accuracy = highAccuracy ? Accuracy.High : Accuracy.Balanced;
  // Android may ask to switch location on. A rough position isn't worth the question.
  const options = { accuracy, mayShowUserSettingsDialog: highAccuracy };
  return (known ?? (await getCurrentPositionAsync(options))).coords;
}

async function withinTime<T>(answer: Promise<T>, milliseconds: number): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeIsUp = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error('No position in time')), milliseconds);
  });
  try {
    return await Promise.race([answer, timeIsUp]);
  } finally {
    clearTimeout(timer);
  }
}

/** Places that a text may mean. Android needs the location permission for it; browsers know none. */
export async function geocode(text: string): Promise<{ lat: number; lng: number }[]> {
  if (Platform.OS === 'web') return [];
  const { geocodeAsync } = await load();
  const places = await geocodeAsync(text);
  return places.map(({ latitude, longitude }) => ({ lat: latitude, lng: longitude }));
}
