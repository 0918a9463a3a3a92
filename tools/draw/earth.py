"""Functions for drawing the scenes and lost things in the soil of battles.

The game shows these drawings half transparent, so that they take on the colours of the soil, and twice as large as
drawn. A scene can hang from the surface on a root, a chain or the like.
"""
from kit import *

DARK = Tones('#1C0E3A', '#2E1A52', '#4A2F7C')
ROPE = 700  # The distance from the highest hill down to the scenes.


def bury(name, body, area):
    """Saves a scene or a lost thing. A scene that hangs from the surface does so at x = 0."""
    save(name, body, area, (0, 0), density=0.7)


def hang(name, body, width):
    """Saves a root, chain or the like on which scenes hang. It starts at the surface, y = 0, and ends at the scene."""
    save(name, body, (-width / 2, 0, width, ROPE), (0, 0), density=0.6)


def winding(swing):
    """Returns the winding path of a root or a tunnel that leads down from the surface."""
    return f'M0,-50C{swing},-35 {swing},-15 0,0' + ''.join(
        f'S{side * swing},{y + 35} 0,{y + 50}' for y, side in zip(range(0, ROPE + 50, 50), itertools.cycle((-1, 1))))


def hollow(path, light=''):
    """A cave: dark below its ceiling, a little lighter at the floor. "light" is drawn inside."""
    return cel(path, DARK, ink=0, rim=16, shade=13, over=light)


def glow(x, y, radius):
    """The light of a lamp in a cave."""
    return dot(x, y, radius, '#FFE08A', opacity=0.16) + dot(x, y, radius * 0.6, '#FFE08A', opacity=0.22)


def worm(path, head, width=17, color='pink', look=(1.5, 1)):
    """A worm along a path. Its eyes are at "head"."""
    x, y = head
    return tube(path, width, color, ink=5) + eye(x - 5, y, 5.5, look) + eye(x + 6, y, 5.5, look)


def mole(x, y, over='', color='rubber', scale=1, flip=False):
    """A mole down to its chest."""
    return at(x, y, piece('M-34,10C-40,-40 -20,-54 0,-54C20,-54 40,-40 34,10z', color, ink=7, shade=6)
              + fill(oval(0, -22, 15, 11), 'cream') + dot(0, -28, 7, 'pink')
              + dots([(-14, -36), (14, -36)], 4, '#FFFFFF') + over, scale=scale, flip=flip)


def root(path, width=26, color='wood'):
    return tube(path, width, color, ink=6)


def knot(x, y, color='wood', radius=20):
    """Covers the place where the root of a scene meets the root that hangs from the surface."""
    return piece(oval(x, y, radius, radius * 0.8), color, ink=6, shade=5) + line(f'M{x - 8},{y + 2}q8,-10 16,0', 4, shade(color))
