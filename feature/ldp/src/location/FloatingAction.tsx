import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {RoundButton} from '@/design-system/button/RoundButton'
import {Icon} from '@/design-system/icon/Icon'
import {CheckSmallCheckmarkOutline} from '@/design-system/icons/CheckSmallCheckmarkOutline'
import {DotVerticalMenuGrabFill} from '@/design-system/icons/DotVerticalMenuGrabFill'
import {ExpandArrowEnlargeFill} from '@/design-system/icons/ExpandArrowEnlargeFill'
import {Target2ZoomOutline} from '@/design-system/icons/Target2ZoomOutline'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {hasTraffic} from '@/platform/map'
import {listingText} from '../texts/listingText'
import {surfaceBackground} from './list/surfaceBackground'

interface FloatingActionProps {
  showsTraffic: boolean
  onTraffic: (shown: boolean) => void
  onRecentre: () => void
  onClose: () => void
}

/** The buttons beside the map. They stand on the list and move with it. */
export function FloatingAction({showsTraffic, onTraffic, onRecentre, onClose}: FloatingActionProps) {
  const [isMenuOpen, setMenuOpen] = useState(false)
  const {spacing} = useVandra()
  return (
    <View style={[styles.column, {gap: spacing('x2'), padding: spacing('x3'), paddingBottom: spacing('x6')}]}>
      {hasTraffic && isMenuOpen && (
        <Surface.Pressable
          role="checkbox"
          aria-checked={showsTraffic}
          testID="showTrafficButton"
          backgroundColor={state => surfaceBackground(state) ?? 'fill/neutral/secondary'}
          borderRadius="medium"
          borderWidth={1}
          elevation="soft/down/small"
          style={[styles.row, {gap: spacing('x2'), padding: spacing('x3')}]}
          onPress={() => onTraffic(!showsTraffic)}
        >
          <Text typography="body/m">{listingText('traffic')}</Text>
          {showsTraffic && <Icon icon={CheckSmallCheckmarkOutline} />}
        </Surface.Pressable>
      )}
      {hasTraffic && (
        <RoundButton
          small
          appearance="light"
          aria-label={listingText('map_options')}
          aria-expanded={isMenuOpen}
          onPress={() => setMenuOpen(!isMenuOpen)}
        >
          <DotVerticalMenuGrabFill />
        </RoundButton>
      )}
      <RoundButton
        small
        appearance="light"
        aria-label={listingText('recentre_map')}
        onPress={() => {
          onRecentre()
          setMenuOpen(false)
        }}
      >
        <Target2ZoomOutline />
      </RoundButton>
      <RoundButton small appearance="light" aria-label={listingText('close_map')} onPress={onClose}>
        <ExpandArrowEnlargeFill />
      </RoundButton>
    </View>
  )
}

const styles = StyleSheet.create({
  column: {alignItems: 'flex-end', pointerEvents: 'box-none'},
  row: {flexDirection: 'row', alignItems: 'center'},
})
