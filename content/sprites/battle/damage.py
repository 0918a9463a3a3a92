"""The star behind the number that shows the damage of a hit. Its shape is still clear when two stars overlap."""
from kit import *


def burst(radius):
    return star(0, 0, radius, 0.78, 11)


save('damage', at(0, 0, outlined(burst(96), rim('yellow'), 10) + fill(burst(76), 'purple'), scale=(1, 0.76)),
     (-108, -82, 216, 164), (0, 0), density=0.7)
