/*
 * Draws the banner that a ListingPromptData object describes and holds no state of its own. The
 * variant picks the background and the icon, the text key gives the main line, and an optional
 * second key nests a smaller text in the same Text element. It draws a banner for whatever it
 * gets, so the choice to show none is made earlier, where listingPromptData returns undefined.
 */
import {StyleSheet, View} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {Flag2PriorityFill} from '@/design-system/icons/Flag2PriorityFill'
import {InfoCircleTooltipFill} from '@/design-system/icons/InfoCircleTooltipFill'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingText} from '../../texts/listingText'
import {ListingPromptVariant, type ListingPromptData} from './listingPromptData'

/** A banner for what decides whether it is worth to read on. */
export function ListingPrompt({variant, textKey, subTextKey}: ListingPromptData) {
  const {spacing, borderRadius} = useVandra()
  // Anything but Info takes the critical look, so a third variant would get the flag and its
  // background until it has a case here.
  const isInfo = variant === ListingPromptVariant.Info
  return (
    <View
      testID="promptContainer"
      style={[
        styles.banner,
        {padding: spacing('x3'), gap: spacing('x2'), borderRadius: borderRadius('small'), marginBottom: spacing('x4')},
        {backgroundColor: isInfo ? '#ECF7FF' : '#FFECEB'},
      ]}
    >
      {isInfo ? (
        <Icon icon={InfoCircleTooltipFill} color="icon/static/secondary" testID="ongoingPrompt" />
      ) : (
        <View testID="notAvailablePrompt" style={styles.flag}>
          <Icon icon={Flag2PriorityFill} color="icon/static/primary" width={16} height={16} />
        </View>
      )}
      <Text typography="label/s" color="text/static/secondary" style={styles.text}>
        {listingText(textKey)}
        {subTextKey && (
          <Text typography="body/xs" color="text/static/secondary">
            {listingText(subTextKey)}
          </Text>
        )}
      </Text>
    </View>
  )
}

/**
 * The flag's radius of 12 is half of its 24, which makes the black box a circle around the icon of
 * 16.
 */
const styles = StyleSheet.create({
  banner: {flexDirection: 'row', alignItems: 'flex-start'},
  flag: {width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000'},
  text: {flex: 1, paddingTop: 2},
})
