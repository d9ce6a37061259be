import {use, useState} from 'react'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {sampleListings} from '../sampleListings'
import {cardTexts} from '../texts/cardTexts'
import {ListingHidden} from './ListingHidden'

/** The first answer gets lost, the second arrives. */
function Hidden() {
  use(cardTexts.load())
  const [marks, setMarks] = useState<Partial<ListingRecord>>({isHidden: true})
  const submit = async () => {
    await new Promise(resolve => setTimeout(resolve, 1000))
    setMarks(before => ({...before, isHideFeedbackSubmitted: true, isHideListingSuccessful: before.isHideFeedbackSubmitted}))
    return Boolean(marks.isHideFeedbackSubmitted)
  }
  return <ListingHidden listing={{...use(sampleListings()).verified, ...marks}} onUndoPress={() => setMarks({})} onSubmitReason={submit} />
}

export const stories = [{title: 'Asks why', render: () => <Hidden />}]
