import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useEffect, useState} from 'react'
import {filter} from 'rxjs'
import {VIEWED_HOMES_KEY, viewedHomes} from '@/core/storage/viewedHomes'
import {asyncStorage} from '@/platform/async-storage'
import type {Listing} from './Listing'

/** The homes that somebody has looked at, the last one first; anew whenever the screen comes back into view. They leave with their user. */
export function useViewedListings() {
  const [listings, setListings] = useState(viewedHomes<Listing>)
  useFocusEffect(useCallback(() => setListings(viewedHomes()), []))
  useEffect(() => {
    const removals = asyncStorage.removals.pipe(filter(key => key === VIEWED_HOMES_KEY)).subscribe(() => setListings([]))
    return () => removals.unsubscribe()
  }, [])
  return listings
}
