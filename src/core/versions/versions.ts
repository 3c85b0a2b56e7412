/** Whether version `a` is lower than `b`. A missing part counts as 0: 1.2 is 1.2.0. */
export function compareVersions(a: string, b: string) {
  const left = a.split('.').map(Number)
  const right = b.split('.').map(Number)
  for (let place = 0; place < Math.max(left.length, right.length); place += 1) {
    const [ours = 0, theirs = 0] = [left[place], right[place]]
    if (ours < theirs) return true
    if (ours > theirs) return false
  }
  return false
}
