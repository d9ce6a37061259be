import {StyleSheet, View} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {RoundButton} from '@/design-system/button/RoundButton'
import {Icon} from '@/design-system/icon/Icon'
import {CheckSmallCheckmarkOutline} from '@/design-system/icons/CheckSmallCheckmarkOutline'
import {DotVerticalMenuGrabFill} from '@/design-system/icons/DotVerticalMenuGrabFill'
import {ReduceArrowShrinkFill} from '@/design-system/icons/ReduceArrowShrinkFill'
import {Target2ZoomOutline} from '@/design-system/icons/Target2ZoomOutline'
import {Surface} from '@/design-system/surface/Surface'
import {surfaceBackground} from '@/design-system/surface/surfaceBackground'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {hasTraffic} from '@/platform/map'
import type {Say} from '../texts/placesTexts'

export interface MapButtonsProps {
  say: Say
  isMenuOpen: boolean
  onMenu: (isOpen: boolean) => void
  showsTraffic: boolean
  onTraffic: (shown: boolean) => void
  onRecentre: () => void
  onClose: () => void
}

/** The buttons beside the map. They stand on the list and move with it. */
export function MapButtons({say, isMenuOpen, onMenu, showsTraffic, onTraffic, onRecentre, onClose}: MapButtonsProps) {
  const {spacing} = useVandra()
  return (
    <View style={[styles.column, {gap: spacing('x2'), padding: spacing('x3'), paddingBottom: spacing('x6')}]}>
      {hasTraffic && isMenuOpen && (
        <Surface.Pressable
          role="checkbox"
          aria-checked={showsTraffic}
          {...sharedId('showTrafficButton')}
          backgroundColor={state => surfaceBackground(state) ?? 'fill/neutral/secondary'}
          borderRadius="medium"
          borderWidth={1}
          elevation="soft/down/small"
          style={[styles.row, {gap: spacing('x2'), padding: spacing('x3')}]}
          onPress={() => onTraffic(!showsTraffic)}
        >
          <Text typography="body/m">{say('traffic')}</Text>
          {showsTraffic && <Icon icon={CheckSmallCheckmarkOutline} />}
        </Surface.Pressable>
      )}
      {hasTraffic && (
        <RoundButton
          small
          appearance="light"
          aria-label={say('map_options')}
          {...sharedId('overflowButton')}
          aria-expanded={isMenuOpen}
          onPress={() => onMenu(!isMenuOpen)}
        >
          <DotVerticalMenuGrabFill />
        </RoundButton>
      )}
      <RoundButton small appearance="light" aria-label={say('recentre_map')} {...sharedId('focusButton')} onPress={onRecentre}>
        <Target2ZoomOutline />
      </RoundButton>
      <RoundButton small appearance="light" aria-label={say('close_map')} {...sharedId('collapseButton')} onPress={onClose}>
        <ReduceArrowShrinkFill />
      </RoundButton>
    </View>
  )
}

const styles = StyleSheet.create({
  column: {alignItems: 'flex-end', pointerEvents: 'box-none'},
  row: {flexDirection: 'row', alignItems: 'center'},
})
