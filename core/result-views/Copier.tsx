/*
 * Draws a card with a badge and a title above a divider, and the id with a copy icon below it. The
 * whole card is one button, and pressing it hands the id to the clipboard. It keeps no state and
 * gives no sign of its own that something was copied.
 */
import {StyleSheet, View} from 'react-native'
import {Divider} from '@/design-system/divider/Divider'
import {Copy1LayersPagesOutline} from '@/design-system/icons/Copy1LayersPagesOutline'
import {ErrorWarningAlertFill} from '@/design-system/icons/ErrorWarningAlertFill'
import {Surface} from '@/design-system/surface/Surface'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {clipboard} from '@/platform/clipboard'

/** A card that puts its id on the clipboard when it is pressed. */
export function Copier({title, id}: {title: string; id: string}) {
  const {color, spacing} = useVandra()
  // Shared by both icons, so they keep the same size and colour.
  const icon = {width: 16, height: 16, fill: color('icon/active/primary')}
  // The spacing comes from the theme through a hook, so it is joined to the fixed styles here and
  // not in the style sheet. Both halves of the card use it.
  const row = [styles.row, {padding: spacing('x4'), gap: spacing('x2')}]
  return (
    <Surface.Pressable
      role="button"
      borderWidth={1}
      borderColor="border/active/primary"
      borderRadius="medium"
      style={styles.card}
      onPress={() => clipboard.setText(id)}
    >
      <View style={row}>
        <Surface backgroundColor="fill/neutral/primary" borderRadius="full" style={styles.badge}>
          <ErrorWarningAlertFill {...icon} />
        </Surface>
        <Text typography="label/m">{title}</Text>
      </View>
      <Divider />
      <View style={row}>
        <Text typography="body/xs" color="text/active/secondary" selectable style={styles.id}>
          {id}
        </Text>
        <Copy1LayersPagesOutline {...icon} />
      </View>
    </Surface.Pressable>
  )
}

/**
 * The 16-wide icon sits centred in the 32-wide badge, which leaves 8 on each side. The id takes
 * the width that is left beside its icon, so a long one wraps instead of pushing the icon out.
 */
const styles = StyleSheet.create({
  card: {alignSelf: 'stretch'},
  row: {flexDirection: 'row', alignItems: 'center'},
  badge: {width: 32, height: 32, alignItems: 'center', justifyContent: 'center'},
  id: {flex: 1, textAlign: 'justify'},
})
