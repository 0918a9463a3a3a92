"""Functions for drawing tanks. A tank is 440 wide, looks to the right and stands at y = 340."""
from kit import *

AREA = (-80, -140, 600, 500)
CLEAR = 1.25  # Pixels for one unit. More than 1, because the garage shows tanks larger than drawn.


def wheel(color, radius=60, bolts=5, hub='cream'):
    """A wheel inside a track. It has rings instead of shade, because shade would turn with the wheel."""
    return dot(0, 0, radius - 5, 'rubber', ink=10) + disc(radius * 0.74, color, bolts, hub)


def tyre(color, radius=88, knobs=11, bolts=6, hub='cream', face=0.56):
    """A wheel with a tyre, for tanks without tracks."""
    return (outlined(cog(0, 0, radius, knobs, depth=9 / radius), 'rubber', 10)
            + ring(0, 0, radius - 19, 8, shade('rubber')) + disc(radius * face, color, bolts, hub))


def disc(radius, color, bolts, hub):
    tone = tones(color)
    return (dot(0, 0, radius, tone.lit, ink=8) + ring(0, 0, radius - 6.5, 5, tone.rim)
            + dots([around(0, 0, radius * 0.58, 360 * i / bolts - 90) for i in range(bolts)], radius * 0.15)
            + dot(0, 0, radius * 0.27, hub, ink=6))


def belt(path, step=0):
    """A track along a closed path. The steps 0 to 3 are the pictures of its movement, a quarter of a link apart."""
    dark, light = shade('rubber'), lit('rubber')
    links, prints = f'stroke-dashoffset="{-8 * step}"', f'stroke-dashoffset="{-6 - 8 * step}"'
    stroke = f'<path d="{path}" fill="none" stroke="'
    return (fill(path, dark) + f'{stroke}{INK}" stroke-width="44" stroke-dasharray="26 6" {links}/>'
            + f'{stroke}{INK}" stroke-width="34"/>'
            + f'{stroke}{light}" stroke-width="28" stroke-dasharray="14 18" {prints}/>'
            + f'{stroke}{light}" stroke-width="15"/>'
            + f'{stroke}{rim("rubber")}" stroke-width="5" stroke-dasharray="14 18" {prints}/>')


def muzzle(x, y, height):
    """The dark end of a barrel, with a little light at its lower edge."""
    h = height
    return (fill(oval(x, y, h * 0.28, h), INK)
            + line(f'M{x - h * 0.13:.4g},{y + h * 0.58:.4g}Q{x:g},{y + h * 0.95:.4g} {x + h * 0.14:.4g},{y + h * 0.5:.4g}', 4, rim('rubber')))


def under(path):
    """The shadow of a hull on its wheels."""
    return fill(path, INK, 0.5)


def belly(path):
    """The dark lower side of a hull, which is visible between the wheels of a tank without tracks."""
    return outlined(path, shade('rubber'), 10), (220, 340)


def rivets(*places):
    return dots(places, 5.5)


def tank(name, color, track=None, trunnion=(216, 86), **parts):
    """Saves the parts of a tank. The tank's skeleton in content/skeletons says where they are and how they move.

    color is the colour of the lids over the headlights. track is the path of the track. trunnion is the point around
    which the barrel turns. parts are the hull, tower, barrel and wheels, and whatever moves in the tank's own
    animations. A part is either drawn around 0, 0, or it is a pair (body, pivot) and drawn at its place on the tank.
    """
    pivots = {'hull': (220, 340), 'tower': (160, 146), 'barrel': trunnion}
    for part, body in parts.items():
        if part in pivots:
            body = (body, pivots[part])
        area = AREA if isinstance(body, tuple) else (-270, -270, 540, 540)
        body, pivot = body if isinstance(body, tuple) else (body, (0, 0))
        save(f'tank-{name}-{part}', body, area, pivot, density=CLEAR)
    for step in range(4) if track else ():
        save(f'tank-{name}-track{step + 1}', belt(track, step), AREA, (220, 340), density=CLEAR)
    eye = (-50, -50, 100, 100)
    save(f'tank-{name}-lamp', glass(33), eye, (0, 0), density=CLEAR)
    save(f'tank-{name}-lid', cover(33, color), eye, (0, 0), density=CLEAR)
    save(f'tank-{name}-shut', shut_lamp(33, color), eye, (0, 0), density=CLEAR)
    save(f'tank-{name}-laugh', shut_lamp(33, color, laughing=True), eye, (0, 0), density=CLEAR)
