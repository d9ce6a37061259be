import {StyleSheet, View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {DateService} from '@/core/dates/DateService'
import {BadgeCount} from '@/design-system/badge/BadgeCount'
import {Button} from '@/design-system/button/Button'
import {IconButton} from '@/design-system/button/IconButton'
import {Icon} from '@/design-system/icon/Icon'
import {DotVerticalMenuGrabFill} from '@/design-system/icons/DotVerticalMenuGrabFill'
import {NotificationBellActivityOutline} from '@/design-system/icons/NotificationBellActivityOutline'
import {DefaultSurfaceForeground} from '@/design-system/surface/DefaultSurfaceForeground'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {WatchList} from '../../search/saved/watch-lists/watchList'

interface WatchListCardProps {
  list: WatchList
  unreadCount: number
  /** To what the search finds, the newest first. */
  onPress: () => void
  onMenuPress: () => void
}

export function WatchListCard({list, unreadCount, onPress, onMenuPress}: WatchListCardProps) {
  const {t} = useLocale()
  const {watchlistName: name, selectionCriteriaText, createdOn, notifyOn, totalNotificationsCount} = list
  return (
    <Surface
      borderWidth={1}
      borderColor="border/active/secondary"
      borderRadius="large"
      style={styles.card}
      {...injectViewId(`watchlist-card-${name}`)}
    >
      <Surface.Pressable role="button" foregroundColor={DefaultSurfaceForeground} style={styles.about} onPress={onPress}>
        <Text typography="label/m" numberOfLines={2} style={styles.name} {...injectViewId('watchlist-title')}>
          {name}
        </Text>
        {selectionCriteriaText ? (
          <Text typography="body/s" color="text/active/secondary" numberOfLines={3} {...injectViewId('watchlist-selectioncriteria-text')}>
            {selectionCriteriaText}
          </Text>
        ) : null}
        <View style={styles.row} {...injectViewId('watchlist-card-captions')}>
          <Text typography="body/xs" color="text/active/secondary">
            {t('watchlist_saved_on', {date: DateService.format(createdOn, 'DD MMM', true)})}
          </Text>
          {notifyOn?.listingAddition || notifyOn?.listingPriceChange ? (
            <>
              <Text typography="body/xs" color="text/active/secondary">
                •
              </Text>
              <Icon icon={NotificationBellActivityOutline} width={20} height={20} {...injectViewId('watchlist-card-notification-icon')} />
              <Text typography="body/xs" color="text/active/secondary">
                {t('push_notification_on')}
              </Text>
            </>
          ) : null}
        </View>
      </Surface.Pressable>
      <Surface borderColor="border/active/secondary" borderTopWidth={1} style={styles.news}>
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
      </Surface>
      <IconButton
        type="tertiary"
        aria-label={t('manage_named_watch_list', {name})}
        style={styles.menu}
        onPress={onMenuPress}
        {...injectViewId('watchlist-vertical-dot-button')}
      >
        <Icon icon={DotVerticalMenuGrabFill} />
      </IconButton>
    </Surface>
  )
}

const styles = StyleSheet.create({
  card: {marginHorizontal: 16, marginVertical: 8, overflow: 'hidden'},
  about: {gap: 8, padding: 16},
  // The menu lies beside it.
  name: {paddingEnd: 40},
  row: {flexDirection: 'row', alignItems: 'center', gap: 4},
  news: {flexDirection: 'row', alignItems: 'center', minHeight: 56, marginHorizontal: 16},
  menu: {position: 'absolute', top: 4, right: 4},
})
