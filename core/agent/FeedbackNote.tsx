import {operatorSettings} from '@/core/config/operatorSettings'
import {Text} from '@/design-system/text/Text'
import {linking} from '@/platform/linking'
import type {Say} from './texts/agentFactTexts'

const openForm = () => linking.openURL(operatorSettings.listingFeedbackForm).catch(() => {})

/** Where to complain about what we say we have checked. */
export const FeedbackNote = ({t, onPress}: {t: Say; onPress?: () => void}) =>
  operatorSettings.listingFeedbackForm ? (
    <Text typography="body/xs">
      {t('feedback_note.noteText')}
      <Text typography="body/xs" underline role="link" onPress={() => (onPress?.(), openForm())}>
        {t('feedback_note.linkText')}
      </Text>
      {t('feedback_note.closingText')}
    </Text>
  ) : null
