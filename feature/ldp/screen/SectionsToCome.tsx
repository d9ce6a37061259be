import {View} from 'react-native'
import type {FailureProps} from '@/core/result-views/ResultFailure'
import {Placeholder} from '@/design-system/placeholder/Placeholder'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingResultAtom} from '../state/listingResults'
import {ListingFailure} from './ListingFailure'
import {ListingLoader} from './ListingLoader'

const WIDTHS = ['45%', '80%', '65%', '75%', '55%', '70%'] as const

/** Holds the place of the sections below what the card knew until the service has answered, or why it hasn't. */
export const SectionsToCome = () => <ListingLoader atom={listingResultAtom} LoadingComponent={Places} FailureComponent={BriefFailure} />

const BriefFailure = (props: FailureProps) => <ListingFailure {...props} isBrief />

function Places() {
  const {spacing} = useVandra()
  return (
    <View aria-hidden style={{padding: spacing('x4'), paddingTop: spacing('x5'), gap: spacing('x5')}}>
      {WIDTHS.map(width => (
        <Placeholder key={width} style={{width, height: 20}} />
      ))}
    </View>
  )
}
