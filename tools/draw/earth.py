"""What is buried below the grounds of the battle: drawn like what stands on them, but soft, in the earth's own colours.

In the world it is twice as large as in its grid. The surface and its craters cut it, so what comes from above (a root,
a chain) is a strip that is simply too long.
"""
import re

from ground import *


class Earth:
    """The soil of a ground, and what it turns into with the depth."""

    def __init__(self, base, deep):
        self.base, self.deep = base, deep

    def bury(self, name, body, area, depth=0.5, share=0.36):
        """Saves a drawing that turns around 0, 0. depth is 0 at the surface, 1 where it is darkest; share tells how much
        of the earth mixes into all colours."""
        save(name, self.soften(body, depth, share), area, (0, 0), density=0.7)

    def hang(self, name, body, length, width):
        """Saves a strip that repeats to the right. Turned by 90 degrees, it comes down from the surface."""
        save(name, self.soften(body, 0.35, 0.36), (0, -width / 2, length, width), (0, 0), repeats=True, density=0.7)

    def tunnel(self, name):
        """A strip of the ways that worms dig."""
        path = 'M-60,0C-40,-12 -20,-12 0,0S40,12 60,0S100,-12 120,0S160,12 180,0S220,-12 240,0S280,12 300,0'
        dark = blend(self.deep, INK, 0.6)
        self.hang(name, line(path, 26, blend(dark, self.base, 0.3)) + line(path, 20, dark), 240, 60)

    def soften(self, body, depth, share):
        earth = blend(self.base, self.deep, depth)
        return re.sub('"(#[0-9A-F]{6})"', lambda color: f'"{blend(color[1], earth, share)}"', body)

    def hollow(self, path, light=''):
        """A room in the earth: dark below its ceiling, a little lighter at the floor. light is what shines in it."""
        dark = blend(self.deep, INK, 0.6)
        return cel(path, Tones(blend(dark, '#000000', 0.2), dark, blend(dark, self.base, 0.3)), ink=0, rim=16, shade=13,
                   over=light)


def worm(path, head, width=17, color='pink', look=(1.5, 1)):
    """A worm along a path, with its eyes at a place."""
    x, y = head
    return tube(path, width, color, ink=5) + eye(x - 5, y, 5.5, look) + eye(x + 6, y, 5.5, look)


def glow(x, y, radius):
    """Light in a room."""
    return dot(x, y, radius, '#FFE08A', opacity=0.16) + dot(x, y, radius * 0.6, '#FFE08A', opacity=0.22)


def root(path, width=26, color='wood'):
    return tube(path, width, color, ink=6)


def knot(x, y, color='wood', radius=20):
    """Hides where a root begins that hangs from the surface."""
    return piece(oval(x, y, radius, radius * 0.8), color, ink=6, shade=5) + line(f'M{x - 8},{y + 2}q8,-10 16,0', 4,
                                                                                 shade(color))
