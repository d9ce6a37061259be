import {RoundButton} from '@/design-system/button/RoundButton'
import {ShareOutline} from '@/design-system/icons/ShareOutline'
import {shareSheet} from '@/platform/share'

interface ShareButtonProps {
  /** Of the page on our site; one without it can't be shared. */
  link?: string | null
  title?: string | null
  onPress: () => void
}

/** Hands a page on to somebody else, from its header. */
export function ShareButton({link, title, onPress}: ShareButtonProps) {
  if (!link) return null
  function share() {
    onPress()
    // Who closes the sheet has changed their mind.
    void shareSheet.open({url: link!, title: title ?? ''}).catch(() => {})
  }
  return (
    <RoundButton small appearance="light" aria-label="Share" onPress={share}>
      <ShareOutline />
    </RoundButton>
  )
}
