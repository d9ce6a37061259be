/*
 * Shows the verified badge and an info icon in one row, as two press targets that call the same
 * onPress. What a press opens is up to the caller, whose style comes last and so wins over the
 * row's own.
 */
import {Pressable, StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {Icon} from '@/design-system/icon/Icon'
import {BadgeVerifiedAwardFill} from '@/design-system/icons/BadgeVerifiedAwardFill'
import {InfoCircleTooltipOutline} from '@/design-system/icons/InfoCircleTooltipOutline'
import {LdpScreenTestId} from '../../testIds'
import {listingText} from '../../texts/listingText'

export function VerifiedBadge({onPress, style}: {onPress: () => void; style?: StyleProp<ViewStyle>}) {
  // The badge's hit area grows by 10 at the top, bottom and left but not at the right, where the
  // icon's own padding begins.
  return (
    <View style={[styles.row, style]}>
      <Pressable role="button" hitSlop={{top: 10, bottom: 10, left: 10}} onPress={onPress}>
        <BadgeSmall type="primary" color="green">
          <Icon icon={BadgeVerifiedAwardFill} color="icon/static/primary" width={14} height={14} />
          <BadgeSmall.Text>{listingText('verified_listing_badge')}</BadgeSmall.Text>
        </BadgeSmall>
      </Pressable>
      <Pressable
        // The badge is the same button, with words.
        aria-hidden
        tabIndex={-1}
        testID={LdpScreenTestId.verifiedBadgeTooltip}
        style={styles.info}
        onPress={onPress}
      >
        <Icon icon={InfoCircleTooltipOutline} width={14} height={14} />
      </Pressable>
    </View>
  )
}

/**
 * With a padding of 12 around an icon of 14 the target is 38 high, and the margins of -12 bring
 * its share of the row's height back to 14.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  // Easy to hit, yet it takes no room from the lines around it.
  info: {padding: 12, marginVertical: -12},
})
