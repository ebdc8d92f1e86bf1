/** A browser's own address for a file has no ending, and everybody tells a file's kind by its ending. */
export const blobAddress = (content: Blob, name: string) => `${URL.createObjectURL(content)}#${encodeURIComponent(name)}`;
