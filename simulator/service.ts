import type { Answer, Question } from './exchange';
import type { World } from './world';

/** One of the operator's services: answers from what this browser's world holds. */
export type Service = (question: Question, world: World) => Answer | Promise<Answer>;
