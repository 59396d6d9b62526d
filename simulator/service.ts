import type { Answer, Question } from './exchange';
import type { World } from './world';

/** One of the operator's services. Its responses come from this browser's world. */
export type Service = (question: Question, world: World) => Answer | Promise<Answer>;
