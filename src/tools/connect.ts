/** Lets the tools follow the game: connects them with `events`. */
export function connect(): void {}
