import { PageButton } from '../page/PageButton';
import { Sheet } from '../page/Sheet';
import { VorplaTextV2 } from '../text/VorplaTextV2';

type Props = {
  isVisible: boolean;
  title: string;
  body: string;
  CTAText: string;
  onModalClose: () => void;
  onCTATap: () => void;
};

/** For who refused the camera or the photos: only the phone's settings can change that. */
export const EnableAccessSlideUpModal = ({
  isVisible,
  title,
  body,
  CTAText,
  onModalClose,
  onCTATap,
}: Props) => (
  <Sheet
    isVisible={isVisible}
    title={title}
    onClose={onModalClose}
    foot={<PageButton title={CTAText} onPress={onCTATap} />}
  >
    <VorplaTextV2 dynamicType="Body">{body}</VorplaTextV2>
  </Sheet>
);
