/*
 * Shows the slides one at a time and leaves them through a single button in the top bar. The pager
 * reports the slide in view, which is kept here as state, and that state decides the button's
 * label and what is sent to analytics. Pressing the button stores the viewed version, reports the
 * press, and then calls `onContinue` or closes the modal.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';

import { ANALYTICS_EVENT, sendDataLayer } from '@/analytics';
import { Colours } from '@/components/shared/tokens';
import { useTopBarPress } from '@/components/shared/useTopBarPress';
import type { ScreenComponent, ScreenOptions } from '@/core/navigation/navigator';
import { useNavigation } from '@/core/navigation/useNavigation';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setWhatsNewViewed } from '@/core/store/slices/launch/slice';
import { i18n, uppercaseI18n } from '@/localisation';

import { SlidePager } from './components/SlidePager';
import { getWhatsNewSlides } from './getWhatsNewSlides';
import { WHATS_NEW_APP_VERSION } from './version';

const { White } = Colours.Greyscale;
const { TintBlue40 } = Colours.Shades;

type NavButton = 'skip' | 'finish';

const getNavConfig = (id: NavButton): ScreenOptions => ({
  topBar: { rightButtons: [{ id, text: i18n.t(`common.${id}`) }] },
});

const isNavButton = (id: string): id is NavButton => id === 'skip' || id === 'finish';

/** Slides are numbered from 1 in reports. */
const trackSlide = (slide: number, navPress?: NavButton) =>
  void sendDataLayer({
    event: ANALYTICS_EVENT.WHATS_NEW,
    variant: WHATS_NEW_APP_VERSION,
    slide: slide + 1,
    ...(navPress && { navPress }),
  });

/** Shows travellers who have updated the app what has changed. */
export const WhatsNewScreen: ScreenComponent<'WhatsNewScreen'> = ({ onContinue }) => {
  const dispatch = useAppDispatch();
  const market = useAppSelector(state => state.locale.locale);
  const { dismissModal, mergeOptions } = useNavigation();
  // The initialiser runs once, so the slides stay the same while the screen is mounted, even if
  // the market changes.
  const [slides] = useState(() => getWhatsNewSlides(market));
  const [slide, setSlide] = useState(0);
  /** Prevents a double tap from starting the app twice. */
  const isOver = useRef(false);
  // The index starts at 0, so with three slides the button turns into "finish" at index 2, and
  // back into "skip" after a swipe to index 1.
  const navButton = slide === slides.length - 1 ? 'finish' : 'skip';

  useEffect(() => trackSlide(slide), [slide]);
  useEffect(() => mergeOptions(getNavConfig(navButton)), [mergeOptions, navButton]);
  useTopBarPress(buttonId => {
    // A ref changes at once, whereas state would still hold the old value for a second tap that
    // comes before the next render.
    if (!isNavButton(buttonId) || isOver.current) return;
    isOver.current = true;
    dispatch(setWhatsNewViewed(WHATS_NEW_APP_VERSION));
    trackSlide(slide, buttonId);
    if (onContinue) onContinue();
    else void dismissModal();
  });

  return (
    <LinearGradient colors={[White, TintBlue40]} style={{ flex: 1 }}>
      <SlidePager slides={slides} shown={slide} onChange={setSlide} />
    </LinearGradient>
  );
};

// The bar needs a button before the first effect runs. Only the inner `topBar` is spread, since
// spreading the whole config would replace the title and the other settings.
WhatsNewScreen.options = () => ({
  layout: { background: TintBlue40 },
  topBar: {
    visible: true,
    drawBehind: false,
    backButton: { visible: false },
    title: { text: uppercaseI18n('whatsNew.nav.title'), size: 16 },
    ...getNavConfig('skip').topBar,
  },
});
