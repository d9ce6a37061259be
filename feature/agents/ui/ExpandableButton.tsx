import {useState} from 'react'
import {View} from 'react-native'
import {CompositeText} from '@/core/composite-text/CompositeText'
import {CardSheet} from '@/core/sheets/CardSheet'
import {CountedText} from '@/design-system/text/CountedText'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import type {ColorToken, TypographyToken} from '@/design-system/theme/VandraTheme'
import {agentText} from '../texts/agentText'

/** Agents put empty lines between paragraphs; a preview has no room for them. */
export const removeConsequtiveNewLines = (text: string) => text.replaceAll('\n\n', '\n')

interface ExpandableButtonProps {
  text: string
  maxLines?: number
  typography?: TypographyToken
  color?: ColorToken
  /** The title of the sheet with the whole text. */
  title?: string
  /** The whole text opens in a sheet, or where it stands. */
  expandMode?: 'modal' | 'expand'
  surroundTextWithQuotes?: boolean
  onReadMorePress?: () => void
}

/** The beginning of a text, with a link to the rest where there is more. */
export function ExpandableButton({
  text,
  maxLines = 3,
  typography = 'body/s',
  color = 'text/active/primary',
  title,
  expandMode = 'modal',
  surroundTextWithQuotes = false,
  onReadMorePress,
}: ExpandableButtonProps) {
  const {spacing} = useVandra()
  const [isLong, setLong] = useState(false)
  const [isOpen, setOpen] = useState(false)
  const quoted = (words: string) => (surroundTextWithQuotes ? `“${words}”` : words)
  if (expandMode === 'expand') {
    return (
      <CompositeText
        maxNumberOfLines={maxLines}
        id="expandableButton"
        onButtonPress={isExpanded => {
          setOpen(isExpanded)
          onReadMorePress?.()
        }}
      >
        <CompositeText.Text
          typography={typography}
          color={color}
          testID={isOpen ? 'expandableButtonText-expanded' : 'expandableButtonText'}
        >
          {quoted(text.trim())}
        </CompositeText.Text>
        <CompositeText.Button id="expandableButtonText-readMore" />
      </CompositeText>
    )
  }
  return (
    <View testID="expandableButton" style={{gap: spacing('x1'), alignItems: 'flex-start'}}>
      <CountedText
        typography={typography}
        color={color}
        numberOfLines={maxLines}
        testID="expandableButtonText"
        onLines={lines => setLong(lines >= maxLines)}
      >
        {quoted(removeConsequtiveNewLines(text.trim()))}
      </CountedText>
      {isLong && (
        <Text
          role="button"
          typography="label/s"
          color={color === 'text/static/primary' ? color : undefined}
          underline
          testID="expandableButtonText-readMore"
          // Room for a finger around a small word.
          style={{paddingVertical: spacing('x1')}}
          onPress={() => {
            onReadMorePress?.()
            setOpen(true)
          }}
        >
          {agentText('read_more')}
        </Text>
      )}
      <CardSheet
        isVisible={isOpen}
        title={title}
        titleProps={{testID: 'read-more-modal-title'}}
        closeButtonProps={{testID: 'read-more-modal-button'}}
        onClosePress={() => setOpen(false)}
      >
        <Text typography="body/s">{text.trim()}</Text>
      </CardSheet>
    </View>
  )
}
