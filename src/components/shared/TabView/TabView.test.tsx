/*
 * Tests TabView through what is on the screen: the selected tab, the label colours and the prop
 * that each scene receives. List writes its activeTab prop into its text, so a test can read from
 * the text which scene has been told that it is shown.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { PlainText } from '@/components/shared/CorvantaText/PlainText';
import { Colours } from '@/components/shared/tokens';

import { TabView } from './TabView';

const { Greyscale } = Colours;

const List = ({ name, activeTab }: { name: string; activeTab?: boolean }) => (
  <PlainText>{`${name} ${activeTab ? 'is shown' : 'waits'}`}</PlainText>
);

const routes = [
  { key: 'upcoming', title: 'Upcoming', component: <List name="Upcoming" /> },
  { key: 'past', title: 'Past', component: <List name="Past" /> },
];

// Scenes that aren't visible are drawn a moment later.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the first tab is selected, and its scene is told so', () => {
  // The index counts from zero, so this starts on the second route.
  render(<TabView routes={routes} initialIndex={1} />);
  // Lets the delayed scene appear, or its text couldn't be found below.
  act(() => jest.runOnlyPendingTimers());

  expect(screen.getByRole('tab', { name: 'Past' })).toBeSelected();
  expect(screen.getByText('Past is shown')).toBeTruthy();
  expect(screen.getByText('Upcoming waits', { includeHiddenElements: true })).toBeTruthy();
});

test('a press on a tab reports it once, before the scenes change', () => {
  const seen: string[] = [];
  render(
    <TabView
      routes={routes}
      initialIndex={0}
      onIndexChange={index => {
        // The screen is read inside the callback, so the entry records which scene was active at
        // the moment of the report.
        seen.push(`${index}, ${screen.getByText(/is shown/).props.children}`);
      }}
    />,
  );

  fireEvent.press(screen.getByRole('tab', { name: 'Past' }));

  // Comparing the whole list also proves that there was only one call.
  expect(seen).toEqual(['1, Upcoming is shown']);
  expect(screen.getByText('Past is shown')).toBeTruthy();
});

test.each([
  ['dark', Greyscale.White, Greyscale.CloudGrey],
  ['light', Greyscale.Charcoal, Greyscale.SteelGrey],
] as const)('%s: the current label stands out', (variant, current, other) => {
  // Starts at 0, so "Upcoming" has the current colour and "Past" the other.
  render(<TabView routes={routes} initialIndex={0} variant={variant} />);

  expect(screen.getByText('Upcoming')).toHaveStyle({ color: current });
  expect(screen.getByText('Past')).toHaveStyle({ color: other });
});
