/*
 * Shows the headline in several states, each with a working explanation of the verified badge.
 * `Example` fills in an ordinary home, and an entry of `examples` changes only the props that it
 * names.
 */
import type {ComponentProps} from 'react'
import {useState} from 'react'
import {HeadlineView} from './Headline'
import {listingPromptData} from './listingPromptData'
import {VerifiedListingModal} from './VerifiedListingModal'

type Props = Partial<ComponentProps<typeof HeadlineView>>

/**
 * The order of props matters: an example overrides the defaults before the spread, but not the
 * press handler after it.
 */
function Example(props: Props) {
  const [isExplained, setExplained] = useState(false)
  return (
    <>
      <HeadlineView
        listingTitle="Lakefold"
        fullAddress="29 Boon Lay Way"
        priceFormatted="S$ 1,470,000"
        priceTypeText="Negotiable"
        {...props}
        onVerifiedPress={() => setExplained(true)}
      />
      <VerifiedListingModal isVisible={isExplained} onClosePress={() => setExplained(false)} />
    </>
  )
}

/**
 * The keys become the titles. Empty strings are needed to remove a text, since a prop left out
 * falls back to the default of `Example`.
 */
const examples: Record<string, Props> = {
  'An offer has been made': {listingPromptData: listingPromptData('IN_OFFER_PROMPT')},
  'No longer available, says the agent': {listingPromptData: listingPromptData('NLA_CONFIRMED_PROMPT', 'ORGANIC'), isVerified: true},
  'Long texts': {
    listingTitle: 'Exceptionally well kept corner home with an unblocked view over the park and the lake behind it',
    fullAddress: '123A Jalan Limau Kasturi, Upper East Coast, Singapore',
    isDeveloperProject: true,
    projectPrice: 'S$ 1,060,000 - S$ 12,280,000',
  },
  'Starting price of a project': {isDeveloperProject: true, projectPrice: 'S$ 1,060,000', showStartLabel: true},
  'A price alone': {listingTitle: '', fullAddress: '', priceTypeText: ''},
}

export const stories = Object.entries(examples).map(([title, props]) => ({title, render: () => <Example {...props} />}))
