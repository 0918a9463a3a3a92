"""The ammunition that a tank gets from a crate."""
from kit import *


def shot(x, y, radius, color):
    fuse = f'M{x + radius * 0.5},{y - radius}q4,-14 18,-12'
    return line(fuse, 12) + line(fuse, 4, 'wood') + cel(oval(x, y, radius), color, ink=8, rim=4, shade=8)


plus = 'M-8,-24H8V-8H24V8H8V24H-8V8H-24V-8H-8z'
save('loot', shot(-26, 8, 24, 'purple') + shot(12, 16, 20, 'red') + at(34, -22, outlined(plus, 'green', 8), scale=0.9),
     (-64, -56, 130, 102), (0, 0))
