const BRAND = '#6425C9';
const GREY_BLUE = '#D9DCE8';

export const colors = {
  button: {
    primary: { bgDefault: BRAND, contentDefault: '#FFFFFF', contentDisabled: GREY_BLUE },
    secondary: { bgDefault: '#F1F2F8', contentDefault: BRAND },
    tertiary: { bgDefault: '#FFFFFF', contentDefault: BRAND },
    bgDisabled: GREY_BLUE,
  },
  pageSurfaceDark: '#E8EAF2',
  textPrimary: '#1E1A29',
} as const;
