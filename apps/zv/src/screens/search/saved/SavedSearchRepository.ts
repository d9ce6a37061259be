import type {Result} from '@/core/older/network/OlderResult'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {SavedSearch} from './savedSearch'

export interface Change {
  status?: SavedSearch['status'] | 'DEL'
  alertName?: string
}

/** Where saved searches are kept. */
export interface SavedSearchRepository {
  fetchAll(): Promise<Result<SavedSearch[]>>
  save(draft: SavedSearch, criteria: SearchCriteria): Promise<Result<SavedSearch>>
  /** "DEL" removes it, its former status brings it back. */
  change(saveSearchId: string, change: Change): Promise<Result>
  /** The same for two searches that look for the same. */
  keyOf(criteria: SearchCriteria): string
}
