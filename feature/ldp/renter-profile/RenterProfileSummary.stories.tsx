/*
 * Shows the card with the renter's preferences in its various states, each made from one set of
 * defaults and a few props that differ.
 */
import {type ComponentProps, useState} from 'react'
import {RenterProfileCard} from '@/core/account/RenterProfileCard'
import {listingText} from '../texts/listingText'

type Props = Partial<ComponentProps<typeof RenterProfileCard>>

const renting = {moveInDate: '2027-02-01', leaseTerm: '1 year', occupantAdults: 2, budgetMax: '3500', hasPets: false}

/**
 * Keeps the choice to share in its own state, so the switch can be tried. The props are spread
 * last and win over the defaults.
 */
function Example(props: Props) {
  const [isShareProfile, share] = useState(false)
  return (
    <RenterProfileCard
      say={listingText}
      renting={renting}
      isShareProfile={isShareProfile}
      isSaving={false}
      onShareChange={() => share(!isShareProfile)}
      onEdit={() => {}}
      {...props}
    />
  )
}

/**
 * An explicit undefined also overrides: it takes away the preferences or the way to edit them,
 * where leaving the key out would keep the default.
 */
const examples: Record<string, Props> = {
  'Some preferences': {},
  'Saving the choice to share': {isSaving: true},
  'A choice that wasn’t saved': {hasFailed: true},
  'Nothing told yet': {renting: undefined},
  'An app without the page to fill in': {onEdit: undefined},
}

export const stories = Object.entries(examples).map(([title, props]) => ({title, render: () => <Example {...props} />}))
