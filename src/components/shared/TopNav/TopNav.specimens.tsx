/*
 * Gives the example states of the top bar, light and dark, with and without a search field. Those
 * with a field go through a small wrapper that holds the typed text.
 */
import { useState } from 'react';

import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { TopNav } from './TopNav';
import type { TopNavProps } from './TopNav';

/**
 * Feeds the text back as `inputValue`, so that typing shows and Cancel empties the field. It
 * starts half typed, so the field isn't drawn empty.
 */
function Search(props: TopNavProps) {
  const [text, setText] = useState('Bruss');
  return (
    <TopNav {...props} hasInput inputValue={text} onChange={setText} onReset={() => setText('')} />
  );
}

export const specimens: Specimens = {
  light: { isWide: true, Draw: () => <TopNav title="Passengers" /> },
  dark: { isWide: true, Draw: () => <TopNav title="Log in" mode="dark" icon="chevronLeft" /> },
  'with a search': { isWide: true, Draw: () => <Search title="Going from" /> },
  'dark, with a search': { isWide: true, Draw: () => <Search title="Going from" mode="dark" /> },
  'long German title': {
    isWide: true,
    Draw: () => <TopNav title="Reisende mit eingeschränkter Mobilität auswählen" />,
  },
};
