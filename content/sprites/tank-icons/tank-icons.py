"""A small portrait of each tank for battles and lists."""
import skeleton
from kit import *

for name in skeleton.find_all('tank'):
    # Draws a tank's portrait with thicker lines, because the portrait is shown small.
    save(f'tank-{name}-small', bold(skeleton.pose(name)), (-160, -190, 700, 580), (210, 112), density=0.256)
