/*
 * Draws a card that invites people to add a place, with a title, a line about travel times and a
 * plus sign. The whole card is one button: the icon has no press of its own, and what happens next
 * is up to the caller's `onPress`.
 */
import {StyleSheet, View} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {Card} from '@/design-system/card/Card'
import {Icon} from '@/design-system/icon/Icon'
import {PlusAddLargeOutline} from '@/design-system/icons/PlusAddLargeOutline'
import {surfaceBackground} from '@/design-system/surface/surfaceBackground'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {Say} from '../texts/placesTexts'

/** Leads to the search for a place of one's own. */
export function AddPlaceCard({say, testID, onPress}: {say: Say; testID?: string; onPress: () => void}) {
  const {spacing} = useVandra()
  // The title's test id derives from the card's: 'add' gives 'add-text'. Without a `testID` both
  // get undefined, not the text 'undefined-text'.
  return (
    <Card.Pressable
      role="button"
      {...sharedId(testID)}
      backgroundColor={surfaceBackground}
      style={[styles.card, {margin: spacing('x4'), padding: spacing('x4'), gap: spacing('x3')}]}
      onPress={onPress}
    >
      <View style={styles.texts}>
        <Text typography="label/s" {...sharedId(testID && `${testID}-text`)}>
          {say('add_location')}
        </Text>
        <Text typography="body/xs" color="text/active/secondary">
          {say('see_estimated_commute_time')}
        </Text>
      </View>
      <Icon icon={PlusAddLargeOutline} />
    </Card.Pressable>
  )
}

/**
 * The texts take all the width that is left, which keeps the icon at the far edge.
 */
const styles = StyleSheet.create({card: {flexDirection: 'row', alignItems: 'center'}, texts: {flex: 1}})
