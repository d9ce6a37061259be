import {Fragment, useMemo, type ReactNode} from 'react'
import {commonRegexp} from '@/core/text/older/commonRegexp'
import {Spacer} from '@zv/kit/basics/spacer/Spacer'
import {Text} from '@zv/kit/basics/text/Text'
import {IconConsumer} from '@zv/kit/icons/font/IconConsumer'
import {useTheme} from '@zv/kit/styles/theme'
import {useLocale} from './useLocale'

interface Replacement {
  content: string
  /** Called with the whole number when it is pressed. */
  action?: (phoneNumber: string) => void
}

const HIDDEN_DIGITS = 4

/** Hides the end of phone numbers in a text, and lets people press them. */
export function useFormatText() {
  const {currentLocale} = useLocale()
  const {zv_brand_primary_high: color} = useTheme().colors

  return useMemo(() => {
    const pattern = (commonRegexp.countryCode as Partial<Record<string, RegExp>>)[currentLocale.slice(-2).toLowerCase()]

    const wordOf = (word: string, action: Replacement['action']): ReactNode => {
      const phoneNumber = pattern?.exec(word)?.[0]
      // An address of the web or of a mailbox may hold digits that are no number to call.
      if (!phoneNumber || (word.includes('.') && !word.includes('wa.me/'))) return word
      return (
        <Text style={{color}} onPress={() => action?.(phoneNumber)}>
          {`${phoneNumber.slice(0, -HIDDEN_DIGITS)}....`}
          <Spacer width={4} />
          <IconConsumer name={IconConsumer.icons.Call} />
        </Text>
      )
    }

    return {
      replacePhoneText({content, action}: Replacement): ReactNode {
        if (!pattern) return null
        // A number written in groups, even over a line's end, is one number.
        const pieces = content.replace(/(?<=\d)\s+(?=\d)/g, '').split(/( |\n)/)
        return (
          <>
            {pieces.map((piece, index) => (
              <Fragment key={index}>{/^\s?$/.test(piece) ? piece : wordOf(piece, action)}</Fragment>
            ))}
          </>
        )
      },
    }
  }, [currentLocale, color])
}
