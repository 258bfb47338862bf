/** On phones the typeface is part of the installed application. */
export function registerFonts(): void {}
