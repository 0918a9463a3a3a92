"""A small portrait of each tank for battles and lists, and its black shape for tombstones."""
import re

import skeleton
from kit import *

for name in skeleton.find_all('tank'):
    tank = skeleton.pose(name)
    # Draws a tank's portrait with thicker lines, because the portrait is shown small.
    save(f'tank-{name}-small', bold(tank), (-160, -190, 700, 580), (210, 112), density=0.256)
    shape = re.sub(r'(fill|stroke)="#\w+"', rf'\1="{INK}"', tank)
    save(f'tank-{name}-shape', shape, (-160, -190, 700, 580), (220, 340), density=0.16)
