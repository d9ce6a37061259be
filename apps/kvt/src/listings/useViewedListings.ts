import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useState} from 'react'
import {parseJson} from '@/core/storage/parseJson'
import {asyncStorage} from '@/platform/async-storage'
import type {Listing} from './Listing'

/** The pages of homes keep them there. */
function viewedListings(): Listing[] {
  const kept = parseJson(asyncStorage.getItemNow('@storage:recentlyViewedListings'))
  return Array.isArray(kept) ? kept : []
}

/** The homes that somebody has looked at, the last one first; anew whenever the screen comes back into view. */
export function useViewedListings() {
  const [listings, setListings] = useState(viewedListings)
  useFocusEffect(useCallback(() => setListings(viewedListings()), []))
  return listings
}
