import {Text, View} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {unescapeHtml} from '@/core/text/masking'
import {BadgeSmall} from '@/design-system/badge/BadgeSmall'
import {themedStyles} from '@/design-system/theme/themedStyles'
import {useLocale} from '@zv/base/hooks/useLocale'

interface PromotedTagProps {
  id?: {tag?: string; lister?: string}
  /** Who promotes the home. Then nobody asks why it is shown. */
  lister?: string
  /** Why it is shown, mostly after the word for "promoted" and a colon. */
  explainerLabel?: string | null
}

/** The strip that marks a promoted home, and says who or what brought it here. */
export function PromotedTag({id, lister, explainerLabel}: PromotedTagProps) {
  const {t} = useLocale()
  const styles = useStyles()
  const reason = lister ? t('by_lister', {lister: unescapeHtml(lister)}) : explainerLabel?.replace(/^[^:]*:\s*/, '')
  return (
    <View style={styles.strip}>
      <BadgeSmall color="lightNeutral" backgroundColor="fill/neutral/secondary" {...injectViewId(id?.tag)}>
        <BadgeSmall.Text>{t('promoted')}</BadgeSmall.Text>
      </BadgeSmall>
      {reason ? (
        <Text numberOfLines={1} style={styles.reason} {...injectViewId(id?.lister)}>
          {reason}
        </Text>
      ) : null}
    </View>
  )
}

const useStyles = themedStyles(({typography, color, spacing}) => ({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing('x2'),
    paddingHorizontal: spacing('x4'),
    paddingVertical: spacing('x2'),
    backgroundColor: color('fill/neutral/primary'),
  },
  reason: {...typography('body/xs'), flex: 1, color: color('text/active/secondary')},
}))
