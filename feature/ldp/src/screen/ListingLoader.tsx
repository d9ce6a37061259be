import {useSetAtom} from 'jotai'
import type {ComponentProps} from 'react'
import {HTTPError} from '@/core/network/errors'
import {ResultLoader} from '@/core/result-views/ResultLoader'
import {loadActionAtom} from '../state/results'
import {listingText} from '../texts/listingText'

/** Draws what waits for the listing, or why there is none. */
export const ListingLoader = (props: Omit<ComponentProps<typeof ResultLoader>, 'onRetry' | 'extraErrorReason'>) => (
  <ResultLoader {...props} onRetry={useSetAtom(loadActionAtom)} extraErrorReason={reasonOf} />
)

const reasonOf = (error: unknown) => (error instanceof HTTPError && error.response.status === 404 ? listingText('listing_gone') : undefined)
