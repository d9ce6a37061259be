import type {ReactNode} from 'react'
import {View, type StyleProp, type ViewStyle} from 'react-native'
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {injectGroupId} from '@/core/automation/injectViewId'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {Icon} from '@/design-system/icon/Icon'
import {BadgeVerifiedAwardFill} from '@/design-system/icons/BadgeVerifiedAwardFill'
import {InfoCircleTooltipOutline} from '@/design-system/icons/InfoCircleTooltipOutline'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'

interface VerifiedBadgeProps {
  badgeLabel: string
  /** The colour in place of green. */
  backgroundColor?: ColorToken
  /** Opens what "verified" means. Without it nothing here can be pressed. */
  toggleModal?: () => void
  showInfoIcon?: boolean
  /** Drawn below the badge. */
  tooltip?: ReactNode
  /** Where a press on the badge is reported from. */
  currentPage?: AnalyticOrigin
  style?: StyleProp<ViewStyle>
  id?: string
}

/** Says that a listing, or an agent, was checked. */
export function VerifiedBadge({
  badgeLabel,
  backgroundColor,
  toggleModal,
  showInfoIcon = true,
  tooltip,
  currentPage,
  style,
  id = 'verified-badge',
}: VerifiedBadgeProps) {
  const {trackClickEvent} = useAnalytics()
  const badge = (
    <BadgeSmall color="green" {...(backgroundColor && {backgroundColor})}>
      <BadgeVerifiedAwardFill width={14} height={14} fill="white" />
      <BadgeSmall.Text>{badgeLabel}</BadgeSmall.Text>
    </BadgeSmall>
  )
  function open() {
    if (currentPage) trackClickEvent({currentPage, label: 'VerifiedAgentBadge'})
    toggleModal?.()
  }
  return (
    <View {...injectGroupId(id)}>
      <View style={[{flexDirection: 'row', alignItems: 'center'}, style]}>
        {toggleModal ? <Touchable onPress={open}>{badge}</Touchable> : badge}
        {toggleModal && showInfoIcon ? (
          <Touchable id="verifiedBadgeTooltip" aria-label={badgeLabel} hitSlop={12} style={{marginStart: 7}} onPress={toggleModal}>
            <Icon icon={InfoCircleTooltipOutline} width={14} height={14} />
          </Touchable>
        ) : null}
      </View>
      {tooltip}
    </View>
  )
}
