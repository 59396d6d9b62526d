import type { PostMessageType } from '@/data/webMessages/types';

/** The result of a submitted form. */
export type FormAnswer = {
  problem?: string;
  messages?: { type: PostMessageType; data: Record<string, unknown> }[];
  /** The next page. */
  next?: string;
};
