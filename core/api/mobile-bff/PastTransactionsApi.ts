import {inject, injectable} from '@/core/container/injectable'
import type {PastTransaction} from '@/core/insights/transactions/PastTransaction'
import {HttpClient} from '@/core/network/HttpClient'
import {mobileBffApiClientId} from './mobileBffService'
import {type TransactionFilter, expandObjectForQueryParams, transactionTypeOf} from './transactionQuery'

export interface PastTransactionsQuery {
  propertyTypeGroup?: string
  legacyId?: string | number | null
  streetName?: string
  districtCode?: string
  city?: string
  name?: string
  propertyType?: string
  stateName?: string
  hdbEstateName?: string
  areaName?: string
  transactionFilter?: TransactionFilter
}

export interface PastTransactionsAnswer {
  transactions: PastTransaction[]
  lastUsedLocationLevel: string
}

@injectable('Transient')
export class PastTransactionsApi {
  constructor(@inject(mobileBffApiClientId) private readonly client: HttpClient) {}

  getPastTransactions({legacyId, name, areaName, transactionFilter, ...location}: PastTransactionsQuery) {
    const {propertyTypeGroup, streetName, districtCode, city, propertyType, stateName, hdbEstateName} = location
    const searchParams = {
      propertyTypeGroup,
      propertyIdZorva: String(legacyId || ''),
      streetName,
      districtCode,
      city,
      projectName: name,
      propertyType,
      stateName,
      hdbEstateName,
      areaName: areaName || undefined,
      transactionType: transactionTypeOf(transactionFilter),
      ...expandObjectForQueryParams({
        minSize: transactionFilter?.minSize,
        maxSize: transactionFilter?.maxSize,
        bedrooms: transactionFilter?.bedroom,
        hdbFlatType: transactionFilter?.hdbFlatType,
      }),
    }
    return this.client.get('v1/property-transactions/transactions', {searchParams}).json<PastTransactionsAnswer>()
  }
}
