/** From the darker grey to the lighter one, in milliseconds. */
export const GLOW = { from: '#E1E9EE', to: '#F2F8FC', duration: 1500 };
