/**
 * What a web server sends with every file of the app; docs/settings.md explains it to operators.
 * `backEnds` are the addresses that the app may ask besides those with HTTPS.
 */
export function makeWebHeaders(backEnds = ''): Record<string, string> {
  const others = ['https:', backEnds].filter(Boolean).join(' ');
  const policy = {
    'default-src': "'self'",
    // Pictures of the CMS lie anywhere; the player hands its video over as blobs.
    'img-src': `'self' data: blob: ${others}`,
    'media-src': `'self' data: blob: ${others}`,
    'connect-src': `'self' data: blob: ${others}`,
    'worker-src': "'self' blob:",
    // The app's styles are written while it runs.
    'style-src': "'self' 'unsafe-inline'",
    'object-src': "'none'",
    'base-uri': "'none'",
    'form-action': "'self'",
    'frame-ancestors': "'none'",
  };
  return {
    'Content-Security-Policy': Object.entries(policy)
      .map((part) => part.join(' '))
      .join('; '),
    'Permissions-Policy': 'camera=(), geolocation=(), microphone=()',
    'Referrer-Policy': 'strict-origin-when-cross-origin',
    'X-Content-Type-Options': 'nosniff',
  };
}
