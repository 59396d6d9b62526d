import { links } from '@/platform/links';

import type { OpenInbox } from './contract';

/** Browsers can only start a new message. */
export const openInbox: OpenInbox = () => links.open('mailto:');
