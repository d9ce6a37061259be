/** An advertisement in parts, for the app to draw. Any of them may be missing. */
export interface NativeAd {
  /** Names it when somebody taps it. */
  index: number
  MastheadImage?: string
  Headline?: string
  Image?: string
}

/** The parts as the ad server counts them. The large picture is its logo. */
export type AdPart = 'logo' | 'headline' | 'image'

export interface AdRequest {
  adUnitId: string
  templateId: string
  env: string
  /** What people are looking for. */
  customTarget?: Record<string, string>
}

/** Where a plain banner stands, and how large it may be. */
export interface BannerRequest {
  adUnitId: string
  width: number
  height: number
  env: string
}

export interface Banner {
  picture: string
  /** Counts the tap on the way. */
  link: string
}

export interface AdServer {
  /** Undefined where there is nothing to show. */
  loadMastheadImage(request: AdRequest): Promise<NativeAd | undefined>
  loadBanner(request: BannerRequest): Promise<Banner | undefined>
  /** Has a tap counted, and tells which address the advertisement leads to. */
  performClick(index: number, part: AdPart): Promise<string | undefined>
}
