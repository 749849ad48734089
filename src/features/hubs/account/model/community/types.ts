/** Names that were never chosen are empty, and so is the address of a picture that there isn't. */
export type CommunityProfile = { username: string; display_name: string; avatar_url: string };
