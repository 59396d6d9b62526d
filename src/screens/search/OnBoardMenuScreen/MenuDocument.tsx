import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { CorvantaLoader } from '@/components/shared/CorvantaLoader';
import { Colours } from '@/components/shared/tokens';
import { logError } from '@/core/services/logError';
import type { MenuType } from '@/data/menus/state';
import { getMenuPath, replaceMenuPDF } from '@/data/menus/thunks';
import type { Language } from '@/localisation';
import { PdfView } from '@/platform/pdf';

import { MenusMissing } from './MenusMissing';

type MenuDocumentProps = {
  lang: Language;
  type: MenuType;
  /** Passed by the tab view. */
  activeTab?: boolean;
};

type Copy = 'stored' | 'arriving' | 'fetched anew' | 'broken';

/**
 * One menu of the café. If it can't be opened, it is downloaded again once automatically, then when
 * the traveller asks for it.
 */
export function MenuDocument({ lang, type, activeTab = false }: MenuDocumentProps) {
  const [wasActive, setWasActive] = useState(activeTab);
  const [copy, setCopy] = useState<Copy>('stored');
  // All tabs are mounted at once, but documents need memory, so each opens with its tab.
  if (activeTab && !wasActive) setWasActive(true);

  const replace = async () => {
    setCopy('arriving');
    try {
      await replaceMenuPDF(lang, type);
      setCopy('fetched anew');
    } catch {
      setCopy('broken');
    }
  };
  const onError = () => {
    logError('Error loading PDF.', `${lang}/${type}`);
    if (copy === 'stored') void replace();
    else setCopy('broken');
  };

  if (!wasActive) return null;
  if (copy === 'arriving') return <CorvantaLoader />;
  if (copy === 'broken') return <MenusMissing onTryAgain={() => void replace()} />;
  return (
    <PdfView
      testID="menu-document"
      path={getMenuPath(lang, type)}
      onError={onError}
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colours.Greyscale.White },
});
