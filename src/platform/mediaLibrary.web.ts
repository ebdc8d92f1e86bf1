/** A browser asks for each file by itself. */
export async function requestMediaLibraryAccess(): Promise<void> {}
