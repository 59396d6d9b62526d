const formatters = new Map<string, Intl.DateTimeFormat>();

/** Cached, since creating a formatter takes a hundred times as long as using it. */
function formatterFor(timeZone: string): Intl.DateTimeFormat {
  const known = formatters.get(timeZone);
  if (known) return known;
  const formatter = new Intl.DateTimeFormat('en-GB', {
    timeZone,
    year: 'numeric',
    month: '2-digit',
    day: '2-digit',
    hour: '2-digit',
    minute: '2-digit',
    timeZoneName: 'longOffset',
  });
  formatters.set(timeZone, formatter);
  return formatter;
}

/** The local date, time and offset of a place: "2023-07-12", "08:52" and "+0200". */
export function readLocalClock(instant: number, timeZone: string) {
  const parts = formatterFor(timeZone).formatToParts(instant);
  const part = (type: Intl.DateTimeFormatPartTypes) =>
    parts.find(({ type: found }) => found === type)?.value ?? '';
  return {
    date: `${part('year')}-${part('month')}-${part('day')}`,
    time: `${part('hour')}:${part('minute')}`,
    offset: part('timeZoneName').replace('GMT', '').replace(':', '') || '+0000',
  };
}

/** The moment at which it is this date and time in a place: "2023-07-12" and "08:52". */
export function atLocalClock(date: string, time: string, timeZone: string): number {
  const nearby = Date.parse(`${date}T${time}:00Z`);
  const { offset } = readLocalClock(nearby, timeZone);
  return Date.parse(`${date}T${time}:00${offset.replace(/\d\d$/, ':$&')}`);
}
