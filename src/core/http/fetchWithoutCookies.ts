/**
 * Android keeps the cookies of every answer. It would send those of a former account beside the next one's
 * token, and those of web pages too.
 */
export const fetchWithoutCookies = (url: string, options?: RequestInit) =>
  fetch(url, { ...options, credentials: 'omit' })
