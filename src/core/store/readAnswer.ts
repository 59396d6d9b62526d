import type { ApiResponse } from '@/data/clients/apiClient';

/** The record that a service answered with. Its fields are as little trusted as they are typed. */
export function readAnswer<Fields extends Partial<Record<string, unknown>>>({
  data,
}: ApiResponse): Partial<Fields> {
  if (typeof data !== 'object' || data === null) throw new Error('The answer has no body');
  return data;
}
