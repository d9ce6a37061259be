import {useAtomValue} from 'jotai'
import {useEffect, useEffectEvent} from 'react'
import {isCompleteAtom} from '../state/listingUi'
import {campaignContentParamAtom} from '../state/params'

/** Campaign content of the link that opens a listing with its report sheet. */
const REPORT_LISTING_UTM_CONTENT = '---cta-report_listing'

/** Letters have a link with which a listing can be reported: its page opens with the question what is wrong. */
export function useReportLink(openReport?: () => void) {
  const isComplete = useAtomValue(isCompleteAtom)
  const isAsked = useAtomValue(campaignContentParamAtom) === REPORT_LISTING_UTM_CONTENT && isComplete
  const open = useEffectEvent(() => openReport?.())
  useEffect(() => {
    if (isAsked) open()
  }, [isAsked])
}
