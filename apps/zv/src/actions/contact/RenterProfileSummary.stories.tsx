/*
 * Offers the summary card in two states, with some preferences and with none. The example is lazy
 * so that its texts are loaded before it first renders, which means a Suspense boundary has to
 * stand above it.
 */
import {lazy, useState} from 'react'
import type {UserProfile} from '@/core/account/RenterProfileRepository'
import {RenterProfileSummary} from './RenterProfileSummary'
import {renterTexts} from './texts/renterTexts'

const Example = lazy(async () => {
  await renterTexts.load()
  return {
    default: function Example({renting}: Pick<UserProfile, 'renting'>) {
      // Sharing lives in local state, so the switch really turns.
      const [shareProfile, share] = useState(false)
      return (
        <RenterProfileSummary
          userProfile={{renting, shareProfile}}
          nudgeContent={{description: 'Agents reply sooner when they know what you’re looking for.', cta: 'Add preferences'}}
          isSaving={false}
          onShareProfilePress={() => share(!shareProfile)}
          onEditPress={() => {}}
        />
      )
    },
  }
})

export const stories = [
  {title: 'Some preferences', render: () => <Example renting={{moveInDate: '2027-02-01', leaseTerm: '1 year', hasPets: false}} />},
  {title: 'Nothing told yet', render: () => <Example />},
]
