import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useEffect, useState} from 'react'
import {filter} from 'rxjs'
import {VIEWED_LISTINGS_KEY, viewedListings} from '@/core/storage/viewedListings'
import {asyncStorage} from '@/platform/async-storage'
import type {Listing} from './Listing'

/** The homes that somebody has looked at, the last one first; anew whenever the screen comes back into view. They leave with their user. */
export function useViewedListings() {
  const [listings, setListings] = useState(viewedListings<Listing>)
  useFocusEffect(useCallback(() => setListings(viewedListings()), []))
  useEffect(() => {
    const following = asyncStorage.replacements
      .pipe(filter(key => key === VIEWED_LISTINGS_KEY))
      .subscribe(() => setListings(viewedListings()))
    return () => following.unsubscribe()
  }, [])
  return listings
}
