/** How a browser starts whose camera plays a film. */
export const launchWith = (film: string) => ({
  executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
  args: [
    '--use-fake-device-for-media-stream',
    `--use-file-for-fake-video-capture=${film}`,
    '--disable-quic',
    '--disable-background-networking',
    '--disable-component-update',
  ],
});
