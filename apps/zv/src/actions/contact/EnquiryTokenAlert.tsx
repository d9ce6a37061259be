/*
 * Shows a banner whose title is a translated sentence with a link in it, next to a close button.
 * It keeps no state: the link runs onActionPress and the cross runs onClose, so whoever renders
 * the banner decides when it goes away.
 */
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {Icon} from '@/design-system/icon/Icon'
import {CrossedSmallDeleteRemoveFill} from '@/design-system/icons/CrossedSmallDeleteRemoveFill'
import {MarkedText} from '@/design-system/text/MarkedText'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {Banner} from '@zv/kit/display/banner/Banner'

/** A chat could not be started. A form reaches the lister as well. */
export function EnquiryTokenAlert({onActionPress, onClose}: {onActionPress: () => void; onClose: () => void}) {
  const {t} = useLocale()
  const {enquiryAlert: ids} = useAutomationTest()
  // The link has an automation id apart from that of the sentence, so a test can press it alone.
  const message = (
    <MarkedText typography="body/xs" onLinkPress={onActionPress} linkProps={[injectViewId(ids.action)]} {...injectViewId(ids.message)}>
      {t('enquiry_token_error_message')}
    </MarkedText>
  )
  return (
    <Banner id={ids.container} title={message}>
      <Touchable aria-label={t('close')} hitSlop={12} onPress={onClose} {...injectViewId(ids.close)}>
        <Icon icon={CrossedSmallDeleteRemoveFill} />
      </Touchable>
    </Banner>
  )
}
