import { isIOS } from '@/platform/os';

export const shadows = {
  primary: {
    shadowColor: isIOS ? '#1a1a1a' : '#a9a9a9',
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.1,
    shadowRadius: 40,
    elevation: 24,
  },
} as const;
