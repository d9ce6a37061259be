import {Children, type ReactNode} from 'react'
import {View} from '@zv/kit/basics/view/View'
import {DividerDot} from '@zv/kit/display/dividers/DividerDot'
import {useTheme} from '@zv/kit/styles/theme'
import {factStyles} from './factStyles'

interface FactLineProps {
  id?: string
  /** Those that say nothing must be null. */
  children: ReactNode
}

/** Facts with a dot between each two. They may need several lines, and none of those begins or ends with a dot. */
export function FactLine({id, children}: FactLineProps) {
  const styles = useTheme().getCurrentThemeStyle(factStyles)
  const facts = Children.toArray(children)
  if (!facts.length) return null
  return (
    <View id={id} style={styles.clip}>
      <View style={styles.line}>
        {facts.map((fact, at) => (
          <View key={at} style={styles.dotted}>
            <DividerDot style={styles.dot} />
            {fact}
          </View>
        ))}
      </View>
    </View>
  )
}
