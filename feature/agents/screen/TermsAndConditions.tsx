/*
 * Draws a pressable row, a title with an info icon, that opens the terms and conditions screen.
 * The agent's id goes along as a param because that screen fills its own atoms from the route.
 */
import {useAtomValue} from 'jotai'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {Icon} from '@/design-system/icon/Icon'
import {InfoCircleTooltipOutline} from '@/design-system/icons/InfoCircleTooltipOutline'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {agentIdParamAtom} from '../state/params'
import {agentText} from '../texts/agentText'

/** The way to what we answer for, and what not. */
export function TermsAndConditions() {
  const {spacing} = useVandra()
  const agentId = useAtomValue(agentIdParamAtom)
  // May be undefined where the route cannot be pushed; the row is then left out, as a press would
  // lead nowhere.
  const push = usePush(SHARED_ROUTES.TERMS_AND_CONDITIONS_SCREEN)
  // Used twice: as the label of the row and as the title param of the screen it opens.
  const title = agentText('terms_and_conditions_title')
  if (!push) return null
  return (
    <Surface.Pressable
      role="button"
      style={{flexDirection: 'row', alignItems: 'center', gap: spacing('x2'), padding: spacing('x4')}}
      onPress={() => push({agentId, title})}
    >
      <Text typography="caption/xs" color="text/active/secondary">
        {title}
      </Text>
      <Icon icon={InfoCircleTooltipOutline} width={16} height={16} color="icon/neutral/primary" />
    </Surface.Pressable>
  )
}
