import type {ReactNode} from 'react'
import {View} from '../../basics/view/View'
import {createStyle} from '../../styles/registry'
import {useTheme} from '../../styles/theme'
import {EmptyState, type EmptyStateProps} from './EmptyState'

/** Fills a screen or list that has nothing to show: a picture, why, and as children the way on. */
export function EmptyPage({id, style, children, ...content}: EmptyStateProps & {children?: ReactNode}) {
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  return (
    <View id={id} style={[styles.page, style]}>
      <View style={styles.column}>
        <EmptyState {...content} />
        {children}
      </View>
    </View>
  )
}

const dynamicStyle = createStyle(({colors}) => ({
  page: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16, backgroundColor: colors.zv_white},
  column: {width: '100%', maxWidth: 392, gap: 20},
}))
