export interface FollowedAdProps {
  address: string
  /** Called with each link that belongs to no browser. */
  onLink: (link: string) => void
  onLoadingChange: (isLoading: boolean) => void
}
