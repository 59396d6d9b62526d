/** What the browser's back button does on the screen in view. */
export type BackPress = 'goes back' | 'does nothing' | 'leaves the app';
