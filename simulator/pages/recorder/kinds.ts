import type { RecordedItem } from '../../world';

interface Kind {
  title: string;
  has: (item: RecordedItem) => boolean;
}

const from =
  (...services: string[]) =>
  ({ service }: RecordedItem) =>
    services.includes(service);

const isScreenView = ({ service, name }: RecordedItem) =>
  service === 'analytics' && name === 'screen_view';

/** Reported at each start of the app, but not a crash. */
const isCrash = ({ service, name }: RecordedItem) => service === 'crashReports' && name !== 'start';

/** The filters, in the order of their buttons. An item belongs to the first one that matches. */
export const kinds: Record<string, Kind> = {
  screens: { title: 'Screens', has: isScreenView },
  events: { title: 'Events', has: from('analytics', 'abTesting') },
  tags: { title: 'Tags', has: from('tagManagement') },
  push: { title: 'Push', has: from('push') },
  flags: { title: 'Flags', has: from('featureFlags') },
  links: { title: 'Links', has: from('links', 'calendar', 'wallet') },
  mail: { title: 'E-mails', has: from('mail') },
  crashes: { title: 'Crashes', has: isCrash },
  requests: { title: 'Requests', has: from('requests') },
  other: { title: 'Other', has: () => true },
};

export function getKind(item: RecordedItem): string {
  return Object.keys(kinds).find(name => kinds[name]?.has(item)) ?? 'other';
}

function fieldsOf({ data }: RecordedItem): Record<string, unknown> {
  return typeof data === 'object' && data !== null ? { ...data } : {};
}

/** Views are listed by screen, which each service names differently. */
export function getTitle(item: RecordedItem): string {
  const isView = isScreenView(item) || item.name === 'TealiumView';
  return isView ? String(fieldsOf(item).screen_name) : item.name;
}

/** A one-line summary of an item. */
export function summarise(item: RecordedItem): string {
  const { headers: _, ...fields } = fieldsOf(item);
  return Object.entries(fields)
    .filter(([, value]) => value !== '' && value !== undefined)
    .map(([name, value]) => `${name}: ${typeof value === 'string' ? value : JSON.stringify(value)}`)
    .join(', ');
}
