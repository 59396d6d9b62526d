import type { ApiResponse } from '@/data/clients/apiClient';

/** The record in a service's response. None of its fields can be relied on. */
export function readAnswer<Fields extends Partial<Record<string, unknown>>>({
  data,
}: ApiResponse): Partial<Fields> {
  if (typeof data !== 'object' || data === null) throw new Error('The answer has no body');
  return data;
}
