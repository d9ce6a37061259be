import type {WebSearchParameters} from '@zv/criteria/criteriaOfWebSearch'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'

/** The name counts too: after a hot reload, open screens hold criteria of the class before. */
export function isSearchCriteria(value: unknown): value is SearchCriteria {
  return value instanceof SearchCriteria || value?.constructor?.name === 'SearchCriteria'
}

/** A results screen is opened with a search, or with the plain parameters of one that a link brought. */
export function normalizeSearchCriteria(value: unknown): SearchCriteria {
  return isSearchCriteria(value) ? value : SearchCriteria.fromDeeplinkParameters((value ?? {}) as WebSearchParameters)
}
