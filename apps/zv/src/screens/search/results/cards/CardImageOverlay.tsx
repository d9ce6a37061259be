import {observer} from 'mobx-react-lite'
import type {ReactNode} from 'react'
import {Text, View} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {injectViewId} from '@/core/automation/injectViewId'
import {badgeText} from '@/design-system/badge/badgeText'
import {Icon} from '@/design-system/icon/Icon'
import {HeartFill} from '@/design-system/icons/HeartFill'
import {HeartOutline} from '@/design-system/icons/HeartOutline'
import {HideEyeCrossedOutline} from '@/design-system/icons/HideEyeCrossedOutline'
import {useVandra} from '@/design-system/theme/useVandra'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Touchable} from '@zv/kit/basics/touchable/Touchable'
import {type ListActionsOptions, useListActions} from '@zv/listing-card/actions/useListActions'
import {themedStyles} from '@/design-system/theme/themedStyles'
import type {ListingRecord} from '@zv/listings/ListingRecord'

interface CardImageOverlayProps {
  listing: Pick<ListingRecord, 'isViewed'>
  /** What its buttons act upon; without it there are none. */
  actions?: ListActionsOptions
  /** Stands in their place, in lists that somebody keeps. */
  children?: ReactNode
  listingLabel?: {text: string; color: ColorToken}
  /** The corner on the left is taken. */
  isBesidePile?: boolean
  /** The id of the label. */
  id?: string
}

/** What lies over the pictures of a card. */
export function CardImageOverlay({listing, listingLabel, isBesidePile, id, actions, children}: CardImageOverlayProps) {
  const {t} = useLocale()
  const {color} = useVandra()
  const styles = useStyles()
  return (
    <>
      {listing.isViewed ? <Text style={[styles.badge, styles.viewed, isBesidePile && styles.right]}>{t('viewed_listing')}</Text> : null}
      {actions || children ? (
        <View style={styles.strip}>{actions ? <ListActions {...actions} /> : <View style={styles.actions}>{children}</View>}</View>
      ) : null}
      {listingLabel?.text ? (
        <Text style={[styles.badge, styles.label, {backgroundColor: color(listingLabel.color)}]} {...injectViewId(id)}>
          {listingLabel.text}
        </Text>
      ) : null}
    </>
  )
}

const ListActions = observer(function ListActions(options: ListActionsOptions) {
  const {t} = useLocale()
  const {hiddenListings, shortlist} = useAutomationTest()
  const styles = useStyles()
  const {hide, heart} = useListActions(options)
  return (
    <View style={styles.actions}>
      {hide ? (
        <Touchable id={hiddenListings.hideIcon} aria-label={t('hide_listing')} style={styles.action} onPress={hide}>
          <Icon icon={HideEyeCrossedOutline} color="icon/active/tertiary" />
        </Touchable>
      ) : null}
      {heart.press ? (
        <CardHeart
          id={heart.isShortListed ? shortlist.shortListIcon : shortlist.unShortlistIcon}
          label={heart.label}
          isShortListed={heart.isShortListed}
          onPress={heart.press}
        />
      ) : null}
    </View>
  )
})

interface CardHeartProps {
  label: string
  isShortListed: boolean
  onPress: () => void
  id?: string
}

export function CardHeart({label, isShortListed, onPress, id}: CardHeartProps) {
  const styles = useStyles()
  return (
    <Touchable id={id} aria-label={label} style={styles.action} onPress={onPress}>
      {isShortListed ? (
        <View style={styles.heart}>
          <Icon icon={HeartFill} color="icon/error/primary" />
        </View>
      ) : null}
      <Icon icon={HeartOutline} color="icon/active/tertiary" />
    </Touchable>
  )
}

const useStyles = themedStyles(vandra => {
  const {color, spacing} = vandra
  return {
    badge: {...badgeText(vandra), position: 'absolute', left: spacing('x4')},
    viewed: {bottom: spacing('x4'), color: color('text/active/secondary'), backgroundColor: color('fill/neutral/primary')},
    right: {right: spacing('x4'), left: 'auto'},
    label: {top: spacing('x4'), color: color('text/active/tertiary')},
    strip: {
      position: 'absolute',
      top: 0,
      right: 0,
      left: 0,
      height: 80,
      pointerEvents: 'box-none',
      backgroundImage: 'linear-gradient(rgba(0, 0, 0, 0.66), rgba(4, 5, 6, 0))',
    },
    actions: {flexDirection: 'row', justifyContent: 'flex-end', padding: spacing('x1')},
    // Large enough for a thumb, its picture where a margin of 16 would put it.
    action: {padding: spacing('x3')},
    heart: {position: 'absolute', top: spacing('x3'), left: spacing('x3')},
  }
})
