"""A large picture of each tank for menus, put together from its parts."""
import skeleton
from kit import *

for name in skeleton.find_all('tank'):
    save(f'tank-{name}', skeleton.pose(name), (-60, -130, 540, 484), (220, 340), density=0.72)
