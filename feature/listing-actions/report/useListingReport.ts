import {useAtomValue} from 'jotai'
import {useEffect, useState} from 'react'
import {lastValueFrom, of, switchMap} from 'rxjs'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import {CurrentUserIdRecord} from '@/core/storage/key-value/CurrentUserIdRecord'
import type {Reason} from '../feedback/reasons'
import {ReportListingUseCase} from './ReportListingUseCase'
import {SubscribeToListingReportedUseCase} from './SubscribeToListingReportedUseCase'

/** Reports a listing from outside its page, which knows of it at once. `report` tells whether the service has taken it down. */
export function useListingReport(listingId: string, agentId = '') {
  const container = useAtomValue(getRootContainerAtom)
  const [reportedOn, setReportedOn] = useState<string>()
  useEffect(() => {
    // Who signs in on the way may have reported it before.
    const users = container.get(CurrentUserIdRecord).observe()
    const reports = users.pipe(
      switchMap(userId => (userId ? container.get(SubscribeToListingReportedUseCase).invoke(listingId, userId) : of(undefined))),
    )
    const following = reports.subscribe(result => setReportedOn(result?.status === 'success' ? result.data : undefined))
    return () => following.unsubscribe()
  }, [container, listingId])

  async function report(reasons: Reason[], feedback: string) {
    const userId = container.get(CurrentUserIdRecord).get() ?? ''
    const result = await lastValueFrom(container.get(ReportListingUseCase).invoke({listingId, userId, agentId, reasons, feedback}))
    return result.status === 'success' && result.data
  }
  return {reportedOn, report}
}
