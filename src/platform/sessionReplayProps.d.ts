import 'react-native';

/** Session replay reads these classes off the drawn elements: "fs-mask", "fs-unmask" or "fs-exclude". */
declare module 'react-native' {
  interface ViewProps {
    fsClass?: string;
  }
  interface TextProps {
    fsClass?: string;
  }
  interface ImagePropsBase {
    fsClass?: string;
  }
}
