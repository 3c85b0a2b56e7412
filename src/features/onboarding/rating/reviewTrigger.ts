/** An occasion on which ratings are asked for, by its time: "2024.09.12.10:00". */
export type ReviewTrigger = `${number}.${string}:${string}`
