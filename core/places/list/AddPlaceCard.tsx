import {StyleSheet, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {PlusAddLargeOutline} from '@/design-system/icons/PlusAddLargeOutline'
import {Surface} from '@/design-system/surface/Surface'
import {surfaceBackground} from '@/design-system/surface/surfaceBackground'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {Say} from '../texts/placesTexts'

/** Leads to the search for a place of one's own. */
export function AddPlaceCard({say, testID, onPress}: {say: Say; testID?: string; onPress: () => void}) {
  const {spacing} = useVandra()
  return (
    <Surface.Pressable
      role="button"
      testID={testID}
      borderWidth={1}
      borderColor="border/active/secondary"
      borderRadius="medium"
      backgroundColor={surfaceBackground}
      style={[styles.card, {margin: spacing('x4'), padding: spacing('x4'), gap: spacing('x3')}]}
      onPress={onPress}
    >
      <View style={styles.texts}>
        <Text typography="label/s">{say('add_location')}</Text>
        <Text typography="body/xs" color="text/active/secondary">
          {say('see_estimated_commute_time')}
        </Text>
      </View>
      <Icon icon={PlusAddLargeOutline} />
    </Surface.Pressable>
  )
}

const styles = StyleSheet.create({card: {flexDirection: 'row', alignItems: 'center'}, texts: {flex: 1}})
