/** A whole number between the bounds, both included. */
export function getRandomNumber(min: number, max: number) {
  const lowest = Math.ceil(min);
  return lowest + Math.floor(Math.random() * (Math.floor(max) - lowest + 1));
}
