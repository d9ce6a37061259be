/*
 * Answers a query from the in-memory tables and asks the server only when they hold nothing for
 * it. The answer is written to the tables first and then read from there, so callers receive
 * stored values.
 */
import {defer, firstValueFrom, type Observable, switchMap} from 'rxjs'
import {PastTransactionsApi, type PastTransactionsQuery} from '@/core/api/mobile-bff/PastTransactionsApi'
import {type BuildProfile, buildProfileId, marketOf} from '@/core/config/BuildProfile'
import {inject, injectable} from '@/core/container/injectable'
import {transactionsOf} from '@/core/insights/transactions/transactionsOf'
import {ListingIntent} from '@/core/market-data/codes'
import {PastTransactionsDao, requestKey} from '@/core/storage/in-memory/daos/PastTransactionsDao'
import type {PastTransactionsEntity} from '@/core/storage/in-memory/tables/PastTransactionsEntity'

/** Past transactions around a home. What was found once is kept until the app starts again. */
@injectable('Singleton')
export class PastTransactionsRepository {
  /**
   * Requests under way, by query key. An entry goes when its request ends, even in failure, so a
   * later attempt can ask again.
   */
  private readonly asked = new Map<string, Promise<void>>()

  constructor(
    @inject(PastTransactionsDao) private readonly dao: PastTransactionsDao,
    @inject(PastTransactionsApi) private readonly api: PastTransactionsApi,
    @inject(buildProfileId) private readonly buildProfile: BuildProfile,
  ) {}

  observePastTransactions(params: PastTransactionsQuery): Observable<PastTransactionsEntity> {
    const key = requestKey({...params})
    // Deferred, so the lookup runs anew for each subscription, which is what lets a retry reach
    // the server.
    return defer(() => this.find(key, params)).pipe(switchMap(() => this.dao.observePastTransactions(key)))
  }

  private async find(key: string, params: PastTransactionsQuery) {
    // A count of 0 goes on to the request.
    if (await firstValueFrom(this.dao.observePastTransactionsCount(key))) return
    // Two sections that ask the same share one answer.
    const asked = this.asked.get(key) ?? this.fetch(key, params).finally(() => this.asked.delete(key))
    // The entry is set before its removal can run, because finally calls back asynchronously.
    this.asked.set(key, asked)
    await asked
  }

  private async fetch(key: string, params: PastTransactionsQuery) {
    const answer = await this.api.getPastTransactions(params)
    // Without a filter this is true.
    const isRent = params.transactionFilter?.transactionType !== ListingIntent.Sale
    await this.dao.upsertPastTransactions({requestParamsHash: key, ...transactionsOf(answer, marketOf(this.buildProfile), isRent)})
  }
}
