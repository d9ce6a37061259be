/*
 * Binds the common `ResultLoader` to the listing: retrying runs `loadActionAtom`, and a listing
 * that is gone adds its own reason. A caller may replace `ListingFailure`, but not these two, as
 * they come after the spread props.
 */
import {useSetAtom} from 'jotai'
import type {ComponentProps} from 'react'
import {failureKindOf} from '@/core/loading/failureKindOf'
import {ResultLoader} from '@/core/result-views/ResultLoader'
import {loadActionAtom} from '../state/listingResults'
import {listingText} from '../texts/listingText'
import {ListingFailure} from './ListingFailure'

/** Draws what waits for the listing, or why there is none. */
export const ListingLoader = (props: Omit<ComponentProps<typeof ResultLoader>, 'onRetry' | 'extraErrorReason'>) => (
  <ResultLoader FailureComponent={ListingFailure} {...props} onRetry={useSetAtom(loadActionAtom)} extraErrorReason={reasonOf} />
)

const reasonOf = (error: unknown) => (failureKindOf(error) === 'gone' ? listingText('listing_gone') : undefined)
