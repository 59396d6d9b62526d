const asked = new URLSearchParams(window.location.search).get('platform');

/**
 * The phone that the browser simulates: an iPhone, or with `?platform=android` an Android phone.
 */
export const profile =
  asked === 'android'
    ? { isIOS: false, isAndroid: true, isIPad: false, version: 33 }
    : { isIOS: true, isAndroid: false, isIPad: false, version: '17.2' };
