"""A large picture of each tank for menus, made of the tank's parts."""
import skeleton
from kit import *

for name in skeleton.find_all('tank'):
    save(f'tank-{name}', skeleton.pose(name), (-160, -190, 700, 580), (220, 340), density=0.72)
