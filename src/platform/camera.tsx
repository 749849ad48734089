/*
 * Shows the phone's camera and, while there is a listener, keeps photographing and reading the
 * text in the pictures. Without a device, or after a mount error, DemoCamera takes over. Scanning
 * starts once the camera is ready; a round takes a picture, reads it and deletes the file, and
 * then sets the timer for the next, so slow reading delays the next picture instead of piling up.
 */
import type { CameraView } from 'expo-camera';
import { isDevice } from 'expo-device';
import {
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { DemoCamera } from './camera/DemoCamera';
import { type ScannedText, scanText } from './camera/textRecognition';
import { captureException } from './crashReporting';

export type { ScannedText } from './camera/textRecognition';

export type CameraHandle = {
  takePhoto(): Promise<{ path: string }>;
  /** The package refocuses the whole picture, wherever the point is. */
  focus(point: { x: number; y: number }): void;
};

export type CameraPreviewProps = {
  ref?: Ref<CameraHandle>;
  torch: boolean;
  /** Given what the camera reads, once a second at most, and only when it reads something. */
  onTextScanned?: (result: ScannedText) => void;
  /** Shown where there is no usable camera. */
  noCamera: ReactNode;
  style?: StyleProp<ViewStyle>;
};

const SCAN_EVERY = 1000;
const FOCUS_FOR = 1000;

/**
 * The import at the top is of types only, so the package is loaded when the live preview first
 * renders.
 */
const loadCamera = () => require('expo-camera') as typeof import('expo-camera');

/** The camera writes each picture to the cache, and this one shows a card. */
async function readAndDelete(uri: string): Promise<ScannedText> {
  try {
    return await scanText(uri);
  } finally {
    // Runs after a failed read too, and the error is passed on once the file is deleted.
    const { File } = await import('expo-file-system');
    new File(uri).delete();
  }
}

export function CameraPreview(props: CameraPreviewProps) {
  const [isBroken, setIsBroken] = useState(false);
  if (!isDevice || isBroken) return <DemoCamera {...props} />;
  return <LivePreview {...props} onBreak={() => setIsBroken(true)} />;
}

function LivePreview({
  ref,
  torch,
  onTextScanned,
  style,
  onBreak,
}: CameraPreviewProps & { onBreak: () => void }) {
  const camera = useRef<CameraView>(null);
  // The initialiser runs once, which keeps the component the same from render to render.
  const [{ CameraView: Preview }] = useState(loadCamera);
  const [isReady, setIsReady] = useState(false);
  const [isFocusing, setIsFocusing] = useState(false);
  const isScanning = isReady && onTextScanned !== undefined;

  // Calls the latest callback without being a dependency, so a parent that passes a new function
  // on each render doesn't restart the timer.
  const report = useEffectEvent((result: ScannedText) => onTextScanned?.(result));

  useEffect(() => {
    if (!isScanning) return undefined;
    let timer: ReturnType<typeof setTimeout>;
    // Clearing the timer can't stop a round that is already under way; this flag keeps it from
    // reporting or setting another timer.
    let isGone = false;
    const scan = async () => {
      try {
        const picture = await camera.current?.takePictureAsync({ quality: 0.4, shutterSound: false });
        const result = picture ? await readAndDelete(picture.uri) : {};
        if (!isGone && result.blocks) report(result);
      } catch (error) {
        // Errors after the cleanup are dropped; earlier ones are reported, and scanning goes on.
        if (isGone) return;
        captureException(error);
      }
      if (!isGone) timer = setTimeout(scan, SCAN_EVERY);
    };
    timer = setTimeout(scan, SCAN_EVERY);
    return () => {
      isGone = true;
      clearTimeout(timer);
    };
  }, [isScanning]);

  // "on" focuses once and then locks; "off" keeps focusing by itself, and is where the camera rests.
  useEffect(() => {
    if (!isFocusing) return undefined;
    const timer = setTimeout(() => setIsFocusing(false), FOCUS_FOR);
    return () => clearTimeout(timer);
  }, [isFocusing]);

  useImperativeHandle(ref, () => ({
    takePhoto: async () => {
      const picture = await camera.current?.takePictureAsync({ quality: 0.8 });
      if (!picture) throw new Error('The camera is not ready');
      // Unlike a scanned picture, this file isn't deleted here.
      return { path: picture.uri };
    },
    // A call while focusing changes nothing and doesn't prolong it.
    focus: () => setIsFocusing(true),
  }));

  return (
    <Preview
      ref={camera}
      style={style}
      facing="back"
      enableTorch={torch}
      autofocus={isFocusing ? 'on' : 'off'}
      animateShutter={false}
      onCameraReady={() => setIsReady(true)}
      onMountError={({ message }) => {
        captureException(new Error(message));
        onBreak();
      }}
    />
  );
}
