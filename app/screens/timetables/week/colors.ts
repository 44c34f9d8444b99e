export const ScheduleColors = [
  ...['#FF8D84', '#FECE2D', '#C1A5FF', '#38C6FF', '#A6C943', '#FFAA25', '#FF67A6', '#AB86FB', '#F06D67', '#5EA6FF', '#FFA465'],
  ...['#7C73C2', '#56CDCE', '#E18171', '#79D842', '#E283ED', '#5C76FF', '#CE6969', '#4AB9F5', '#A9C321', '#EEBF5C', '#FF84BF'],
  ...['#8194E9', '#23D355', '#E3D600', '#DB905C', '#46DC74', '#BF67D1', '#FF5353', '#80C4FD', '#56CBA4'],
];

/** Gives each key the next colour, and always the same one after that. After the last colour it begins again. */
export class ColorPool {
  private readonly taken = new Map<string, string>();

  of(key: string) {
    if (!this.taken.has(key)) this.taken.set(key, ScheduleColors[this.taken.size % ScheduleColors.length]);
    return this.taken.get(key)!;
  }

  reset() {
    this.taken.clear();
  }
}

/** A class group keeps its colour in all weeks, until the timetable is left. */
export const groupColors = new ColorPool();
