import { isScreenName } from '@/core/navigation/names';
import { pushOnTop, showModal, toUncheckedScreen } from '@/core/navigation/navigator';

/** Lets the recorder page and the tests open any screen by name. */
export function offerScreens() {
  window.openScreen = async (name, passProps, way = 'push') => {
    if (!isScreenName(name)) throw new Error(`No screen has the name "${name}"`);
    const screen = toUncheckedScreen({ name, passProps });
    if (way === 'push') await pushOnTop(screen);
    else await showModal(screen, way === 'sheet' ? { presentation: 'pageSheet' } : undefined);
  };
}
