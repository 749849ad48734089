import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { getAppTourShown } from '@/core/storage/appStorage';
import { WalkthroughProvider } from '@/components/walkthrough/WalkthroughProvider';
import { WalkthroughStep } from '@/components/walkthrough/WalkthroughStep';
import { useWalkthrough } from '@/components/walkthrough/walkthroughContext';
import { AppTourTooltip } from './AppTourTooltip';
import { roundedRectangleSvgPath } from './roundedRectangleSvgPath';

const canvas = 'M0,0H390V844H0V0Z';
test.each([
  [
    'searchBox',
    'M30,20Zh60a20,20 0 0 1 20,20v10a20,20 0 0 1 -20,20h-60a20,20 0 0 1 -20,-20v-10a20,20 0 0 1 20,-20Z',
  ],
  ['orderTab', 'M15,20Zh110a5,5 0 0 1 5,5v65a5,5 0 0 1 -5,5h-130a5,5 0 0 1 -5,-5v-65a5,5 0 0 1 5,-5Z'],
  ['other', 'M10,20H110V70H10V20Z'],
])('the hole around %s', (name, hole) => {
  const path = roundedRectangleSvgPath({
    position: { x: 10, y: 20 },
    size: { x: 100, y: 50 },
    canvasSize: { x: 390, y: 844 },
    step: { name, order: 1, text: '' },
  });
  expect(path).toBe(canvas + hole);
});

const Start = () => {
  const { start } = useWalkthrough();
  return <Text onPress={start}>Start</Text>;
};

test('the tour goes from control to control, and is over for good once finished', async () => {
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((report) => report(10, 20, 100, 50));
  render(
    <WalkthroughProvider
      accessibilityLabel="Tour"
      tooltipComponent={AppTourTooltip}
      svgMaskPath={roundedRectangleSvgPath}
    >
      <WalkthroughStep name="orderTab" order={2} text="Your orders||subtext||They are here">
        <Text>Orders</Text>
      </WalkthroughStep>
      <WalkthroughStep name="searchBox" order={1} text="Search||subtext||Any store">
        <Text>Search box</Text>
      </WalkthroughStep>
      <Start />
    </WalkthroughProvider>,
  );
  fireEvent.press(screen.getByText('Start'));
  expect(await screen.findByText('Any store')).toBeVisible();
  expect(screen.getByText('1 of 3')).toBeVisible();
  expect(screen.queryByText('Back')).toBeNull();

  fireEvent.press(screen.getByText('Next'));
  expect(screen.getByText('They are here')).toBeVisible();
  expect(screen.queryByText('Remind me later')).toBeNull();

  fireEvent.press(screen.getByText('Finish'));
  expect(screen.queryByText('They are here')).toBeNull();
  expect(await getAppTourShown()).toBe('yes');
});
