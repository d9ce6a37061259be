import {createContext, type ReactNode, use, useState} from 'react'
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import {t} from '@/core/i18n/modular/t'
import {Icon} from '@/design-system/icon/Icon'
import {ChevronDownSmallOutline} from '@/design-system/icons/ChevronDownSmallOutline'
import {compound} from '@/design-system/internal/compound'
import {PlatformPressable} from '@/design-system/internal/PlatformPressable'
import {CountedText} from '@/design-system/text/CountedText'
import {Text, type TextProps} from '@/design-system/text/Text'

interface Fold {
  isExpanded: boolean
  isLong: boolean
  maxNumberOfLines: number
  toggle: () => void
  onLines: (lines: number) => void
}

const FoldContext = createContext<Fold | null>(null)

/** For a part that counts its lines by itself. */
export function useCompositeText() {
  const fold = use(FoldContext)
  if (!fold) throw new Error('Components must be used within CompositeText')
  return fold
}

interface CompositeTextProps {
  maxNumberOfLines: number
  /** Told whether the text is open now. */
  onButtonPress?: (isExpanded: boolean) => void
  id?: string
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A text of which only the beginning shows until somebody wants the rest. Another text needs another key. */
function Root({maxNumberOfLines, onButtonPress, id, style, children}: CompositeTextProps) {
  const [isExpanded, setExpanded] = useState(false)
  const [isLong, setLong] = useState(false)
  const fold: Fold = {
    isExpanded,
    isLong,
    maxNumberOfLines,
    toggle() {
      setExpanded(!isExpanded)
      onButtonPress?.(!isExpanded)
    },
    // Cut to the limit, a long text has no more lines than that.
    onLines: lines => setLong(wasLong => wasLong || lines > maxNumberOfLines),
  }
  return (
    <FoldContext value={fold}>
      <View style={style} {...injectGroupId(id)}>
        {children}
      </View>
    </FoldContext>
  )
}

function Part({id, ...props}: Omit<TextProps, 'id'> & {id?: string}) {
  const {isExpanded, isLong, maxNumberOfLines, onLines} = useCompositeText()
  const limit = isLong && !isExpanded ? maxNumberOfLines : undefined
  return (
    <CountedText
      typography="body/xs"
      color="text/active/secondary"
      {...props}
      {...injectViewId(id)}
      numberOfLines={limit}
      onLines={onLines}
    />
  )
}

interface FoldButtonProps {
  showMoreText?: string
  showLessText?: string
  id?: string
}

function FoldButton({showMoreText = t('common:read_more'), showLessText = t('common:read_less'), id}: FoldButtonProps) {
  const {isExpanded, isLong, toggle} = useCompositeText()
  if (!isLong) return null
  return (
    <PlatformPressable role="button" aria-expanded={isExpanded} hitSlop={8} style={styles.button} onPress={toggle} {...injectViewId(id)}>
      <Text typography="caption/s">{isExpanded ? showLessText : showMoreText}</Text>
      <View style={isExpanded && styles.up}>
        <Icon icon={ChevronDownSmallOutline} width={16} height={16} />
      </View>
    </PlatformPressable>
  )
}

export const CompositeText = compound('CompositeText', Root, {Text: Part, Button: FoldButton})

const styles = StyleSheet.create({
  button: {flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 4, marginTop: 8},
  up: {transform: [{rotate: '180deg'}]},
})
