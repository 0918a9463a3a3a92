"""Functions for drawing the icons and projectiles of weapons. A weapon is drawn around 0, 0, about 108 wide. If it
flies with its nose in front, the nose points to the right."""
from kit import *

UP = -40  # The rotation of a flying weapon on its icon.


def weapon(kind, thing, turn=0, scale=1, behind='', before='', shot=None, **stages):
    """Saves the icon of a weapon as weapon-KIND, and its projectile as shot-KIND.

    thing is the weapon itself. behind and before are drawn only on the icon, behind and in front of it. shot is the
    projectile, if it isn't the same as thing. stages are further drawings: fall=... is saved as shot-KIND-fall.
    """
    save(f'weapon-{kind}', at(0, 0, behind) + at(0, 0, thing, turn, scale) + at(0, 0, before), (-100, -100, 200, 200), pivot=(0, 0))
    for stage, body in {'': shot or thing, **stages}.items():
        save(f'shot-{kind}' + (f'-{stage}' if stage else ''), body, (-120, -120, 240, 240), pivot=(0, 0), density=0.75)


def flame(x, y, size=1.0, turn=0):
    """A small flame that stands on x, y."""
    return at(x, y, piece('M0,4C-22,4 -24,-18 -12,-30C-12,-22 -6,-20 -4,-22C-8,-34 2,-44 8,-50C8,-38 22,-30 20,-14C20,0 12,4 0,4z', 'orange', ink=6, rim=0, shade=0,
                          over=fill('M0,6C-12,4 -12,-8 -4,-16C-2,-10 2,-12 4,-20C12,-12 12,4 0,6z', 'yellow')), turn, size)


def steam(x, y, size=1.0):
    return at(x, y, line('M0,0q-8,-9 0,-18t0,-18', 6, '#FFFFFF'), scale=size)


def leaf(x, y, turn=0, size=1.0, color='leaf'):
    return at(x, y, piece('M0,0C4,-18 22,-22 34,-14C28,2 14,8 0,0z', color, ink=6, shade=4) + line('M6,-4L22,-9', 3, shade(color)), turn, size)


def spikes(x, y, radius, points, inner=0.7, color='yellow', ink=6):
    """A flash of light with spikes, to be drawn behind something."""
    return outlined(star(x, y, radius, inner, points), color, ink)
