/** Only the browser build can open screens from outside the app. */
export function offerScreens() {}
