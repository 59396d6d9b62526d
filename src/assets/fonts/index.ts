import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_500Medium } from '@expo-google-fonts/figtree/500Medium';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';
import { Fraunces_600SemiBold } from '@expo-google-fonts/fraunces/600SemiBold';
import { loadAsync } from 'expo-font';

import type { FontFamily } from './families';

/** Families used only by the older kit, with the same font files. */
type OlderFamily =
  | 'Pembroke-Regular'
  | 'Pembroke-Medium'
  | 'Pembroke-Bold'
  | 'Pembroke-Light'
  | 'CorvantaAspect-Regular'
  | 'CorvantaAspect-Bold'
  | 'CorvantaTrack';

const faces: Record<FontFamily | OlderFamily, number> = {
  'ABCSocial-Regular': Figtree_400Regular,
  'ABCSocial-Bold': Figtree_700Bold,
  'LaPontaise-Regular': Fraunces_600SemiBold,
  'LaPontaise-SemiBold': Fraunces_600SemiBold,
  'Pembroke-Light': Figtree_400Regular,
  'Pembroke-Regular': Figtree_400Regular,
  'Pembroke-Medium': Figtree_500Medium,
  'Pembroke-Bold': Figtree_700Bold,
  'CorvantaAspect-Regular': Figtree_400Regular,
  'CorvantaAspect-Bold': Figtree_700Bold,
  CorvantaTrack: Figtree_700Bold,
};

/**
 * Loads all fonts at run time. If they were part of an iPhone app, they would be known only by the
 * names in their own files.
 */
export function loadFonts(): Promise<void> {
  return loadAsync(faces);
}
