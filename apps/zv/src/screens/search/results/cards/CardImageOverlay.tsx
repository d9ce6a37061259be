/*
 * Draws up to three things over a card's pictures: a mark on viewed listings, a header with
 * buttons on a shade, and a coloured label. Each appears only when its prop calls for it. They are
 * placed absolutely and add no height, so the parent has to provide the area they lie on.
 */
import type {ReactNode} from 'react'
import {Text, View} from 'react-native'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {badgeText} from '@/design-system/badge/badgeText'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useVandra} from '@/design-system/theme/useVandra'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ListAction} from '@zv/listing-card/actions/ListAction'
import type {ListActionsOptions} from '@zv/listing-card/actions/useListActions'
import {PictureShade} from '@zv/listing-card/pictures/PictureShade'
import type {ListingRecord} from '@zv/listings/ListingRecord'

interface CardImageOverlayProps {
  listing: Pick<ListingRecord, 'isViewed'>
  /** What its buttons act upon; without it there are none. */
  actions?: ListActionsOptions
  /** Stands in their place, in lists that somebody keeps. */
  children?: ReactNode
  /**
   * An empty text counts as no label, whatever the colour.
   */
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
  // Actions win over children when both are given. The group id is built from the item of the
  // actions, so a header filled with children passes on undefined instead.
  return (
    <>
      {listing.isViewed ? <Text style={[styles.badge, styles.viewed, isBesidePile && styles.right]}>{t('viewed_listing')}</Text> : null}
      {actions || children ? (
        <>
          <PictureShade />
          <View style={styles.actions} {...injectGroupId(actions && `item.${actions.item.id}.photo.header`)}>
            {actions ? <ListAction {...actions} /> : children}
          </View>
        </>
      ) : null}
      {listingLabel?.text ? (
        <Text style={[styles.badge, styles.label, {backgroundColor: color(listingLabel.color)}]} {...injectViewId(id)}>
          {listingLabel.text}
        </Text>
      ) : null}
    </>
  )
}

/**
 * The shared badge style pins to the left. To move the viewed mark, `right` must follow it in the
 * style list and set left to 'auto', since an absolute box held at both sides would stretch across
 * the card.
 */
const useStyles = themedStyles(vandra => {
  const {color, spacing} = vandra
  return {
    badge: {...badgeText(vandra), position: 'absolute', left: spacing('x4')},
    viewed: {bottom: spacing('x4'), color: color('text/active/secondary'), backgroundColor: color('fill/neutral/primary')},
    right: {right: spacing('x4'), left: 'auto'},
    label: {top: spacing('x4'), color: color('text/active/tertiary')},
    actions: {position: 'absolute', top: 0, right: 0, flexDirection: 'row', padding: spacing('x1')},
  }
})
