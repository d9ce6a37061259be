/*
 * Makes a list of an agent's outside pages from the fields of the social profile. Each field goes
 * through webLink, and those for which it gives an empty result are dropped.
 */
import {webLink} from '@/core/enquiry/contactLinks'
import {FacebookColour} from '@/design-system/icons/FacebookColour'
import {InstagramColour} from '@/design-system/icons/InstagramColour'
import {Link3ChainOutline} from '@/design-system/icons/Link3ChainOutline'
import {LinkedinColour} from '@/design-system/icons/LinkedinColour'
import {TiktokColour} from '@/design-system/icons/TiktokColour'
import {YoutubeColour} from '@/design-system/icons/YoutubeColour'

/**
 * The result follows this order, whatever the order of the fields in the profile. The id is only a
 * label for the caller, the key is what finds the field.
 */
const sites = [
  {key: 'youtubeLink', icon: YoutubeColour, id: 'Youtube'},
  {key: 'instagramLink', icon: InstagramColour, id: 'Instagram'},
  {key: 'tiktokLink', icon: TiktokColour, id: 'Tiktok'},
  {key: 'facebookLink', icon: FacebookColour, id: 'Facebook'},
  {key: 'linkedinLink', icon: LinkedinColour, id: 'Linkedin'},
  {key: 'website', icon: Link3ChainOutline, id: 'link'},
] as const

/** The agent's pages elsewhere. What is typed there and leads to no web page is left out. */
export const getSocialLinks = (socialProfile: Readonly<Record<string, string | undefined>> = {}) =>
  sites.flatMap(({key, icon, id}) => {
    const url = webLink(socialProfile[key])
    return url ? [{icon, url, id}] : []
  })
