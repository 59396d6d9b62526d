/** On phones the gallery is only opened from the settings. */
export function openDesignGallery() {}
