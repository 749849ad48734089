export { DemoCamera as CameraPreview } from './camera/DemoCamera';
export type { CameraHandle, CameraPreviewProps } from './camera';
export type { ScannedText } from './camera/textRecognition';
