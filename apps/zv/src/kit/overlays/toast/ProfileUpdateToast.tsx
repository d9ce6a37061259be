/*
 * Fills SuccessToast with translated standard texts. The fallback uses ||, so an empty title or
 * message is replaced too, not just an absent one.
 */
import {t} from '@/core/i18n/older/t'
import {SuccessToast, type SuccessToastProps} from './SuccessToast'

export type ProfileUpdateToastProps = Omit<SuccessToastProps, 'withClose' | 'onClosePress'>

/** The user's rental preferences were saved. */
export const ProfileUpdateToast = ({title, message, ...props}: ProfileUpdateToastProps) => (
  <SuccessToast {...props} title={title || t('title_updated_preferences')} message={message || t('message_updated_preferences')} />
)
