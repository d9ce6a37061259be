/*
 * Draws one saved watch list as a card by filling the slots of KeptSearchCard: name, criteria
 * text, saved date, notification mark, menu corner and a line about updates below. It keeps no
 * state; what shows follows from the list and the unread count, and presses go back to the caller.
 * The card and its updates button share one handler, so both lead to the same place, while the
 * corner button has its own.
 */
import {injectViewId} from '@/core/automation/injectViewId'
import {DateService} from '@/core/dates/DateService'
import {BadgeCount} from '@/design-system/badge/BadgeCount'
import {Button} from '@/design-system/button/Button'
import {IconButton} from '@/design-system/button/IconButton'
import {Icon} from '@/design-system/icon/Icon'
import {DotVerticalMenuGrabFill} from '@/design-system/icons/DotVerticalMenuGrabFill'
import {NotificationBellActivityOutline} from '@/design-system/icons/NotificationBellActivityOutline'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {WatchList} from '../../search/saved/watch-lists/watchList'
import {KeptSearchCard} from '../KeptSearchCard'

interface WatchListCardProps {
  list: WatchList
  /**
   * Kept apart from the list's own total: the total decides whether the updates button shows at
   * all, this number only whether it carries a badge. With a total of 5 and 0 unread, the button
   * stands without a badge.
   */
  unreadCount: number
  /** To what the search finds, the newest first. */
  onPress: () => void
  onMenuPress: () => void
}

export function WatchListCard({list, unreadCount, onPress, onMenuPress}: WatchListCardProps) {
  const {t} = useLocale()
  // Several of these may be missing. Without createdOn there is no saved caption, and the bell
  // shows when either kind of notification is on, so a missing notifyOn counts as off. A total of
  // 0 or none gives the "no updates" text. The name also goes into the card's view id and the menu
  // button's label.
  const {watchlistName: name, selectionCriteriaText, createdOn, notifyOn, totalNotificationsCount} = list
  return (
    <KeptSearchCard
      name={name}
      text={selectionCriteriaText}
      textLines={3}
      saved={createdOn ? t('saved_on', {date: DateService.format(createdOn, 'D MMM YYYY', true)}) : undefined}
      onPress={onPress}
      ids={{
        card: `watchlist-card-${name}`,
        name: 'watchlist-title',
        text: 'watchlist-selectioncriteria-text',
        captions: 'watchlist-card-captions',
      }}
      mark={
        notifyOn?.listingAddition || notifyOn?.listingPriceChange ? (
          <>
            <Text typography="body/xs" color="text/active/secondary">
              •
            </Text>
            <Icon icon={NotificationBellActivityOutline} width={20} height={20} {...injectViewId('watchlist-card-notification-icon')} />
            <Text typography="body/xs" color="text/active/secondary">
              {t('push_notification_on')}
            </Text>
          </>
        ) : null
      }
      corner={
        <IconButton
          type="tertiary"
          aria-label={t('manage_named_watch_list', {name})}
          onPress={onMenuPress}
          {...injectViewId('watchlist-vertical-dot-button')}
        >
          <Icon icon={DotVerticalMenuGrabFill} />
        </IconButton>
      }
    >
      {totalNotificationsCount ? (
        <Button type="secondary" size="small" onPress={onPress}>
          <Button.Text>{t('updates')}</Button.Text>
          {unreadCount ? (
            <BadgeCount
              count={unreadCount}
              aria-label={t('unread_updates', {count: unreadCount})}
              {...injectViewId('watchlist-unread-notifications-count')}
            />
          ) : null}
        </Button>
      ) : (
        <Text typography="body/xs" color="text/active/secondary">
          {t('no_updates')}
        </Text>
      )}
    </KeptSearchCard>
  )
}
