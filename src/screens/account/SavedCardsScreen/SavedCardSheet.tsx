import { useState } from 'react';
import { ScrollView } from 'react-native';

import { CorvantaActionSheet } from '@/components/shared/CorvantaActionSheet';
import type { SavedCard } from '@/data/customer/state';
import { i18n } from '@/localisation';

import { SavedCardDelete } from './SavedCardDelete';
import { SavedCardDetails } from './SavedCardDetails';
import { SavedCardOptions } from './SavedCardOptions';

type SavedCardSheetProps = {
  savedCard: SavedCard;
  isVisible: boolean;
  isDeleting: boolean;
  onClose: () => void;
  onDelete: () => void;
};

/**
 * What can be done with a card. One sheet changes its content, since an iPhone can't open a second
 * sheet while the first is still closing.
 */
export function SavedCardSheet({
  savedCard,
  isVisible,
  isDeleting,
  onClose,
  onDelete,
}: SavedCardSheetProps) {
  const [content, setContent] = useState<'options' | 'details' | 'delete'>('options');
  const [wasVisible, setWasVisible] = useState(isVisible);
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    // Reset at opening and not at closing, so that nothing changes while the sheet slides away.
    if (isVisible) setContent('options');
  }

  return (
    <CorvantaActionSheet
      showCloseButton
      title={content === 'details' ? i18n.t('savedCards.details.title') : undefined}
      isVisible={isVisible}
      onClose={onClose}
    >
      {/* With a key, so that each content starts at its top. */}
      <ScrollView key={content}>
        {content === 'options' && (
          <SavedCardOptions
            savedCard={savedCard}
            onViewDetails={() => setContent('details')}
            onDelete={() => setContent('delete')}
            onClose={onClose}
          />
        )}
        {content === 'details' && <SavedCardDetails savedCard={savedCard} onClose={onClose} />}
        {content === 'delete' && (
          <SavedCardDelete
            savedCard={savedCard}
            isDeleting={isDeleting}
            onClose={onClose}
            onDelete={() => {
              onClose();
              onDelete();
            }}
          />
        )}
      </ScrollView>
    </CorvantaActionSheet>
  );
}
