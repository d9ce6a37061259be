import {BuildProfile} from '@/core/config/BuildProfile'
import {Image as AnyImage, type ImageProps} from '@/core/pictures/Image'

/** A picture anywhere in Kelmora: whoever keeps it hears which app asks for it. */
export const Image = (props: ImageProps) => <AnyImage {...props} buildProfile={BuildProfile.Kelmora} />
