import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {Agent} from '@zv/listings/agents/Agent'

/** The mark of an agent who has passed the older check alone. */
export function OlderCheck({agent: {verified, isVerified}}: {agent: Pick<Agent, 'verified' | 'isVerified'>}) {
  const {t} = useLocale()
  if (!verified || isVerified) return null
  return (
    <BadgeSmall color="lightGreen">
      <BadgeSmall.Text>{t('verified_agent')}</BadgeSmall.Text>
    </BadgeSmall>
  )
}
