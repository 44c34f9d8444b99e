export const ACCENT = '#0BA5F6';
