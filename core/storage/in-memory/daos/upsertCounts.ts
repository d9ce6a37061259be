/*
 * Sums up a batch of upserts: each change that is not "created" counts as updated.
 */
import type {Change} from '../../records/Table'

export interface UpsertCounts {
  updated: number
  created: number
}

export function countUpserts(changes: readonly Change<unknown>[]): UpsertCounts {
  const created = changes.filter(({type}) => type === 'created').length
  return {updated: changes.length - created, created}
}
