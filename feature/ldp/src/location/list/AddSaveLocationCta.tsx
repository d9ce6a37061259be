import {useSetAtom} from 'jotai'
import {StyleSheet, View} from 'react-native'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {Icon} from '@/design-system/icon/Icon'
import {PlusAddLargeOutline} from '@/design-system/icons/PlusAddLargeOutline'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {useCommonTracker} from '../../state/useCommonTracker'
import {listingText} from '../../texts/listingText'
import {usePush} from '../../ui/usePush'
import {closeSheetsAtom} from '../locationUiAtom'
import {useLocationEvent} from '../useLocationEvent'
import {surfaceBackground} from './surfaceBackground'

interface AddSaveLocationCtaProps {
  destination: 'Saved Places' | 'MRT/LRT'
  /** How many rows the list has. */
  locationNumber: number
}

/** Leads to the search for a place of one's own. */
export function AddSaveLocationCta({destination, locationNumber}: AddSaveLocationCtaProps) {
  const push = usePush(SHARED_ROUTES.POI_ADD_SAVED_LOCATION_SCREEN)
  const commonTracker = useCommonTracker()
  const report = useLocationEvent('Listing Detail')
  const closeSheets = useSetAtom(closeSheetsAtom)
  const {spacing} = useVandra()
  if (!push) return null
  return (
    <Surface.Pressable
      role="button"
      testID="addSavedLocation"
      borderWidth={1}
      borderColor="border/active/secondary"
      borderRadius="medium"
      backgroundColor={surfaceBackground}
      style={[styles.card, {margin: spacing('x4'), padding: spacing('x4'), gap: spacing('x3')}]}
      onPress={() => {
        report('Add Destination Start', {locationNumber, poiCategory: destination})
        closeSheets()
        push({locationNumber, selectedCategory: destination, commonTracker})
      }}
    >
      <View style={styles.texts}>
        <Text typography="label/s">{listingText('add_location')}</Text>
        <Text typography="body/xs" color="text/active/secondary">
          {listingText('see_estimated_commute_time')}
        </Text>
      </View>
      <Icon icon={PlusAddLargeOutline} />
    </Surface.Pressable>
  )
}

const styles = StyleSheet.create({card: {flexDirection: 'row', alignItems: 'center'}, texts: {flex: 1}})
