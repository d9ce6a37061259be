import {type ReactNode, useState} from 'react'
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {t} from '@/core/i18n/older/t'
import {Accordion} from '@/design-system/accordion/Accordion'
import {Text} from '@/design-system/text/Text'
import {useTheme} from '../../styles/theme'
import {PillLabel} from '../labels/PillLabel'

interface ExpandableViewProps {
  title: string
  /** What is set inside, in a line. */
  value?: string
  isWrong?: boolean
  /** A form's fields tell their value only while they are closed. */
  theme?: 'filter' | 'regular'
  children?: ReactNode
  /** Open from the start. */
  defaultExpand?: boolean
  withDivider?: boolean
  isShowNewLabel?: boolean
  /** Stands behind the title. */
  badge?: ReactNode
  /** Told when somebody has opened what was closed at first. */
  expandCallback?: () => void
  style?: StyleProp<ViewStyle>
  id?: string
  /** The automation id of the value. */
  componentId?: {value?: string}
}

/** A row that opens to show what it is about. */
export function ExpandableView({
  title,
  value,
  isWrong,
  theme = 'filter',
  children,
  defaultExpand = false,
  withDivider = true,
  isShowNewLabel = false,
  badge,
  expandCallback,
  style,
  id,
  componentId,
}: ExpandableViewProps) {
  const {colors} = useTheme()
  const [isOpen, setOpen] = useState(defaultExpand)
  // What nobody has opened needn't be drawn.
  const [wasOpen, setWasOpen] = useState(defaultExpand)
  const isFilter = theme === 'filter'
  const any = t('filter_any')
  const isSet = value !== any && value !== `${any} - ${any}`

  function toggle() {
    setOpen(!isOpen)
    setWasOpen(true)
    if (!isOpen && !defaultExpand) expandCallback?.()
  }

  return (
    <Accordion bold={isFilter} hasDivider={withDivider} expanded={isOpen}>
      <Accordion.Header onPress={toggle} style={[styles.header, style]} {...injectViewId(id)}>
        <Accordion.Header.Title style={styles.title}>{title}</Accordion.Header.Title>
        {isShowNewLabel ? <PillLabel isFilled title={t('new')} accentColor={colors.zv_orange_dark} /> : badge}
        {value && !(isFilter && isOpen) ? (
          <Text
            typography={isSet ? 'label/s' : 'body/xs'}
            color={isWrong ? 'text/error/primary' : isSet ? 'text/active/primary' : 'text/active/secondary'}
            numberOfLines={1}
            style={styles.value}
            {...injectViewId(componentId?.value)}
          >
            {value}
          </Text>
        ) : null}
      </Accordion.Header>
      {wasOpen ? <Accordion.Panel style={styles.panel}>{children}</Accordion.Panel> : null}
    </Accordion>
  )
}

const styles = StyleSheet.create({
  header: {gap: 12},
  title: {flexShrink: 1},
  // Large texts leave it some room.
  value: {flex: 1, minWidth: '25%', textAlign: 'right'},
  panel: {paddingTop: 0},
})
