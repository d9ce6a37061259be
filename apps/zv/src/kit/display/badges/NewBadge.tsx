import {t} from '@/core/i18n/older/t'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'

/** For what the app hasn't had for long. */
export const NewBadge = () => (
  <BadgeSmall color="green">
    <BadgeSmall.Text>{t('new')}</BadgeSmall.Text>
  </BadgeSmall>
)
