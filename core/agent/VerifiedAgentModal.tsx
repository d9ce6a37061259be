import {StyleSheet, View} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {CardSheet} from '@/core/sheets/CardSheet'
import {Icon} from '@/design-system/icon/Icon'
import {BadgeVerifiedAwardFill} from '@/design-system/icons/BadgeVerifiedAwardFill'
import {CallPhoneOutline} from '@/design-system/icons/CallPhoneOutline'
import {DocumentWithLinesListPageFileOutline} from '@/design-system/icons/DocumentWithLinesListPageFileOutline'
import {PostcardCardNewsOutline} from '@/design-system/icons/PostcardCardNewsOutline'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {withBold} from '@/design-system/text/withBold'
import {useVandra} from '@/design-system/theme/useVandra'
import {FeedbackNote} from './FeedbackNote'
import type {Say} from './texts/agentFactTexts'

const criteria = {
  criteriaList1: PostcardCardNewsOutline,
  criteriaList2: DocumentWithLinesListPageFileOutline,
  criteriaList3: CallPhoneOutline,
}

interface VerifiedAgentModalProps {
  t: Say
  isVisible: boolean
  onDismiss: () => void
  /** The outside UI suite knows the cross by another name on the page of a home. */
  closeId?: string
  /** Told when somebody goes on to say that it isn't so. */
  onReport?: () => void
}

/** Tells what a verified agent has shown. */
export function VerifiedAgentModal({
  t,
  isVisible,
  onDismiss,
  closeId = 'verifiedAgentModal-closeButton',
  onReport,
}: VerifiedAgentModalProps) {
  const {spacing} = useVandra()
  return (
    <CardSheet
      stackBehavior="replace"
      titleProps={sharedId('verifiedAgentModal-title')}
      closeButtonProps={sharedId(closeId)}
      title={t('verified_agent_content.modal_title')}
      isVisible={isVisible}
      onClosePress={onDismiss}
    >
      <View style={{gap: spacing('x4')}}>
        <View style={{gap: spacing('x2')}}>
          <Surface backgroundColor="fill/brand/blue" borderRadius="large" style={[styles.tile, {padding: spacing('x1')}]}>
            <Icon icon={BadgeVerifiedAwardFill} color="icon/static/primary" width={40} height={40} />
          </Surface>
          <Text typography="title/xs" role="heading">
            {t('verified_agent_content.title')}
          </Text>
          <Text typography="body/s" color="text/active/secondary">
            {t('verified_agent_content.subtitle')}
          </Text>
        </View>
        <Text typography="label/m">{t('verified_agent_content.criteriaHeading')}</Text>
        {Object.entries(criteria).map(([criterion, icon]) => (
          <View key={criterion} style={[styles.criterion, {gap: spacing('x3')}]}>
            <Icon icon={icon} width={24} height={24} />
            <Text typography="body/s" style={styles.text}>
              {withBold(t(`verified_agent_content.${criterion as keyof typeof criteria}.title`))}
            </Text>
          </View>
        ))}
        <FeedbackNote t={t} onPress={onReport} />
      </View>
    </CardSheet>
  )
}

const styles = StyleSheet.create({
  tile: {alignSelf: 'flex-start'},
  criterion: {flexDirection: 'row', alignItems: 'center'},
  text: {flex: 1},
})
