import {StyleSheet, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {PromotedCard} from '../cards/PromotedCard'
import {ResultCard} from '../cards/ResultCard'
import type {ResultCardProps} from '../cards/ResultCardProps'
import {SRPCardV2} from '../cards/SRPCardV2'
import {cardOf} from './cardOf'

const CARDS = {older: ResultCard, promoted: PromotedCard, ordinary: SRPCardV2}

interface ListItemProps extends ResultCardProps {
  index: number
  isNewSRPCardsEnabled: boolean
}

/** A result, and the gap that parts it from the next. */
export function ListItem({index, isNewSRPCardsEnabled, onAgentPress, ...card}: ListItemProps) {
  const {searchResultScreen} = useAutomationTest()
  const Card = CARDS[isNewSRPCardsEnabled ? cardOf(card.item) : 'older']
  return (
    <View style={styles.gap}>
      <Card
        {...card}
        onAgentPress={card.viewModel.isViewAgentProfileEnabled(card.item) ? onAgentPress : undefined}
        containerId={`${searchResultScreen.listingItemContainer}-${index}`}
        listingTestIds={searchResultScreen}
      />
    </View>
  )
}

// The gap lies on both sides: a browser cuts off what sticks out of a row, such as the ring of the keyboard's focus.
const styles = StyleSheet.create({gap: {paddingVertical: 8}})
