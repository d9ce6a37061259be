/*
 * Explains the verified mark in a bottom modal: an icon with heading and subtitle, two criteria
 * with a check icon each, and a feedback note at the end. It is controlled from outside, as
 * isVisible and onClosePress go straight to the wrapper and nothing here remembers whether it is
 * open. Lists can get it through loadVerifiedListingModal, which also registers a text namespace
 * before it hands the component over.
 */
import {StyleSheet, View} from 'react-native'
import {FeedbackNote} from '@/core/agent/FeedbackNote'
import {Icon} from '@/design-system/icon/Icon'
import {BadgeVerifiedAwardFill} from '@/design-system/icons/BadgeVerifiedAwardFill'
import {CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline} from '@/design-system/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {listingText} from '../../texts/listingText'
import {VandraBottomModalWrapper} from '../../ui/VandraBottomModalWrapper'

interface VerifiedListingModalProps {
  isVisible: boolean
  onClosePress: () => void
  /**
   * Handed on to the wrapper as it is, also when it is undefined.
   */
  closeId?: string
}

/** Tells what has been checked, and where to complain. */
export function VerifiedListingModal({isVisible, onClosePress, closeId}: VerifiedListingModalProps) {
  // The criteria are written as const so that keys built from them, such as
  // verified_listing_content.criteriaList1.title, keep their literal types. One more criterion
  // needs its name in that array and both a title and a description among the texts.
  const {spacing} = useVandra()
  return (
    <VandraBottomModalWrapper
      id="verifiedListing"
      closeId={closeId}
      title={listingText('verified_listing_content.modal_title')}
      isVisible={isVisible}
      onClosePress={onClosePress}
    >
      <View style={{gap: spacing('x4')}}>
        <View style={{gap: spacing('x1')}}>
          <Icon icon={BadgeVerifiedAwardFill} color="icon/success/primary" width={40} height={40} />
          <Text typography="title/xs" role="heading">
            {listingText('verified_listing_content.title')}
          </Text>
          <Text typography="body/s" color="text/active/secondary">
            {listingText('verified_listing_content.subtitle')}
          </Text>
        </View>
        {(['criteriaList1', 'criteriaList2'] as const).map(criterion => (
          <View key={criterion} style={[styles.criterion, {gap: spacing('x3')}]}>
            <Icon icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline} width={20} height={20} />
            <View style={styles.text}>
              <Text typography="label/m">{listingText(`verified_listing_content.${criterion}.title`)}</Text>
              <Text typography="body/xs" color="text/active/secondary">
                {listingText(`verified_listing_content.${criterion}.description`)}
              </Text>
            </View>
          </View>
        ))}
        <FeedbackNote t={listingText} />
      </View>
    </VandraBottomModalWrapper>
  )
}

/**
 * flex: 1 gives the criterion's text the width that the icon leaves, so long descriptions wrap
 * there.
 */
const styles = StyleSheet.create({criterion: {flexDirection: 'row', alignItems: 'flex-start'}, text: {flex: 1}})
