export interface SectionProps {
  /** To be called once it is known what the section shows, if anything: what stands below it waits for that. */
  onSettled: () => void
}
