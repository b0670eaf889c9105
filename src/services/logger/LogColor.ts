const sequence = (parameters: string) => `\u001b[${parameters}m`;

/** Terminal colours for the labels of log lines. */
export const LogColor = {
  Reset: sequence('0'),
  Bright: sequence('1'),
  Dim: sequence('2'),
  Underscore: sequence('4'),
  Blink: sequence('5'),
  Reverse: sequence('7'),
  Hidden: sequence('8'),

  FgBlack: sequence('30'),
  FgRed: sequence('31'),
  FgGreen: sequence('32'),
  FgYellow: sequence('33'),
  FgBlue: sequence('34'),
  FgMagenta: sequence('35'),
  FgCyan: sequence('36'),
  FgWhite: sequence('37'),
  FgGray: sequence('90'),

  BgBlack: sequence('40'),
  BgRed: sequence('41'),
  BgGreen: sequence('42'),
  BgYellow: sequence('43'),
  BgBlue: sequence('44'),
  BgMagenta: sequence('45'),
  BgCyan: sequence('46'),
  BgWhite: sequence('47'),
  BgGray: sequence('100'),
  BgRed2: sequence('48;5;88'),
  BgOrange: `${sequence('38;5;214')}\t`,
} as const;
