interface Version {
  version: string
  buildNumber: string
}

/** Whether an app is older than the oldest one that the services still support, by its version or by its build alone. */
export function isOutdated(app: Version, oldest: Version): boolean {
  const parts = ({version}: Version) => [...version.split('.').map(Number), ...Array(4).fill(0)].slice(0, 4)
  const oldestParts = parts(oldest)
  const difference = parts(app)
    .map((part, index) => part - oldestParts[index])
    .find(Boolean)
  return (difference !== undefined && difference < 0) || Number(app.buildNumber) < Number(oldest.buildNumber)
}
