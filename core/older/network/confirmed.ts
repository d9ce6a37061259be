import {outcomeOf} from '@/core/loading/outcomeOf'
import type {Result} from './OlderResult'

/** A lost answer says nothing of what a service was asked to do: `ask` it what it keeps. Where it can't tell, the failure stands. */
export async function confirmed<Answer, Kept>(
  answer: Result<Answer>,
  ask: () => Promise<Result<Kept>>,
  isDone: (kept: Kept) => boolean,
): Promise<Result<Answer | Kept>> {
  if (answer.isSuccessful || outcomeOf(answer) !== 'unknown') return answer
  const kept = await ask()
  return kept.isSuccessful && isDone(kept.data) ? kept : answer
}
