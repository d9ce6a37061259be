/*
 * Wraps an atom of listings so that hidden ones drop out, at once when the set of hidden ids emits
 * a change.
 */
import {type Atom, atom} from 'jotai'
import {atomWithObservable} from 'jotai/utils'
import {hiddenListings} from '@/core/change-streams/changeStreams'
import type {ShortListingAnswer} from '@/core/listing/readShortListing'
import {type Result, success} from '@/core/network/Result'

/**
 * The initial value lets the first read answer without suspending.
 */
const hiddenIdsAtom = atomWithObservable(() => hiddenListings, {initialValue: hiddenListings.value})

/** Nobody is offered what they have hidden. */
export const withoutHidden = (listings: Atom<Result<ShortListingAnswer[]>>) =>
  atom(get => {
    const result = get(listings)
    const hidden = get(hiddenIdsAtom)
    // The set holds numbers, so ids are converted before the lookup.
    return result.status === 'success' ? success(result.data.filter(({id}) => !hidden.has(Number(id)))) : result
  })
