/** On a phone only its row in the settings leads there. */
export function openDesignGallery() {}
