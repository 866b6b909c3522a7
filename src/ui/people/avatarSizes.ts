export type AvatarSize = 'extraSmall' | 'small' | 'medium' | 'large';

/** Diameters: of the avatar, of the badge with the answer, and of the sign in it. */
export const avatarSizes = {
  extraSmall: { diameter: 18, badge: 14, sign: 8 },
  small: { diameter: 24, badge: 16, sign: 10 },
  medium: { diameter: 36, badge: 18, sign: 12 },
  large: { diameter: 48, badge: 20, sign: 14 },
} as const satisfies Record<AvatarSize, object>;
