"""Functions for drawing the grounds of battles: the layers of the background, soil, the rim along the surface, cliffs.

A layer reaches from x = -1440 to 1440. y = 0 is its lower edge, which is hidden behind the hills of the battle. Layers
have no outlines. They are paler the farther away they are, and fade into the colour of the horizon towards y = 0.
"""
import random

from kit import *

LEFT, RIGHT = -1440, 1440


def blend(color, other, share):
    """Mixes two colours. share is that of the second one, from 0 to 1."""
    a, b = lit(color), lit(other)
    return '#' + ''.join(f'{round(int(a[i:i + 2], 16) * (1 - share) + int(b[i:i + 2], 16) * share):02X}' for i in (1, 3, 5))


def cut(body, x, y, width, height):
    """Cuts off everything outside of a rectangle."""
    frame = new_id()
    return f'<clipPath id="{frame}"><path d="M{x},{y}h{width}v{height}h{-width}z"/></clipPath>\n<g clip-path="url(#{frame})">{body}</g>'


class Layer:
    """A layer of the background.

    top is its highest y, and haze how much of the horizon's colour it has at y = 0. The nearest layer also goes on a
    little "below" y = 0.
    """

    def __init__(self, horizon, top, haze=0.7, below=0):
        self.horizon, self.top, self.haze, self.below = horizon, top, haze, below
        self._fades, self._body = {}, []

    def fill(self, path, color, inside=None):
        """Adds a flat shape. If "inside" is another path, only the part within that path is drawn."""
        shape = f'<path d="{path}" fill="{self._fade(color)}"/>'
        if inside:
            edge = new_id()
            shape = f'<clipPath id="{edge}"><path d="{inside}"/></clipPath><g clip-path="url(#{edge})">{shape}</g>'
        self._body.append(shape)

    def line(self, path, width, color):
        self._body.append(f'<path d="{path}" fill="none" stroke="{self._fade(color)}" stroke-width="{width:g}"'
                          ' stroke-linecap="round" stroke-linejoin="round"/>')

    def dots(self, places, radius, color):
        for x, y in places:
            self.fill(oval(x, y, radius), color)

    def save(self, name, density=0.5):
        """Saves the layer. Its pivot is x = 0, y = 0."""
        self._save(name, '\n'.join(self._body), density)

    def save_halves(self, name, density=0.5):
        """Saves the left half as name and the right half as name-right. Saves memory if the middle is empty."""
        for half, left in ((name, LEFT), (f'{name}-right', 0)):
            self._save(half, cut('\n'.join(self._body), left, self.top - 150, RIGHT, self.below - self.top + 150), density)

    def _save(self, name, body, density):
        fades = ''.join(
            f'<linearGradient id="{key}" gradientUnits="userSpaceOnUse" x1="0" y1="{self.top}" x2="0" y2="0">'
            f'<stop stop-color="{color}"/><stop offset="1" stop-color="{blend(color, self.horizon, self.haze)}"/></linearGradient>'
            for color, key in self._fades.items())
        save(name, f'<defs>{fades}</defs>\n{body}', (LEFT, self.top - 150, RIGHT - LEFT, self.below - self.top + 150), (0, 0), density=density)

    def _fade(self, color):
        color = lit(color)
        return f'url(#{self._fades.setdefault(color, new_id())})'


def save_sky(name, top, middle, horizon):
    """Saves a column of sky, which the game stretches sideways. It is 1080 high and has its pivot at the lower edge.

    The column isn't repeated, because thin lines could appear between the copies.
    """
    sky = new_id()
    save(name, f'<defs><linearGradient id="{sky}" x2="0" y2="1"><stop stop-color="{top}"/><stop offset=".36" stop-color="{middle}"/>'
         f'<stop offset=".64" stop-color="{horizon}"/></linearGradient></defs><rect x="-8" y="-1080" width="16" height="1080" fill="url(#{sky})"/>',
         (-8, -1080, 16, 1080), (0, 0), borders=(4, 0, 4, 0), density=0.5)


def save_soil(name, base, deep):
    """Saves a tile of soil with wavy layers, a quarter as large as in the battle. The game adds stones at random."""
    width, height = 1280, 640

    def layer(top, foot, color):
        def edge(y, phase):
            return [(x, y + 6 * sin(2 * pi * x / width + phase) + 4 * sin(6 * pi * x / width + 2 * phase) + 2 * sin(14 * pi * x / width + phase))
                    for x in range(0, width + 1, 20)]
        return fill(polygon(*edge(top, top), *reversed(edge(foot, top + foot))), color)

    body = fill(f'M0,0H{width}V{height}H0z', base)
    for top, foot, share in ((15, 48, 0.13), (48, 59, 0.24), (106, 150, 0.09), (196, 220, 0.15), (220, 235, 0.26), (278, 302, 0.1),
                             (340, 388, 0.12), (388, 396, 0.22), (452, 470, 0.14), (470, 500, 0.08), (548, 566, 0.2), (566, 600, 0.1)):
        body += layer(top, foot, blend(base, deep, share))
    for top in (150, 302, 430, 600):
        body += layer(top, top + 6, blend(base, '#FFFFFF', 0.14))
    save(name, body, (0, 0, width, height), repeats=True, density=0.45)


def save_rim(name, colors, steps, shadow, soft=True, marks=''):
    """Saves the strip that covers the surface, such as grass. It repeats every 420, and its surface is at y = 10.

    colors are the lit side, the shade and the light along the edge. steps are pairs (width, depth) that describe the
    lower edge. If soft is true, that edge waves like grass, otherwise it has corners like planks. marks lie on top.
    """
    assert sum(width for width, _ in steps) == 420
    x, path = 840, 'M-420,10H840'
    for width, depth in steps * 3:
        path += f'C{x - width / 2:g},{last} {x - width / 2:g},{depth} {x - width},{depth}' if soft and x < 840 else f'V{depth}H{x - width}'
        x, last = x - width, depth
    shape, inside_it = new_id(), new_id()
    save(name, f'<defs><path id="{shape}" d="{path}z"/><clipPath id="{inside_it}"><use href="#{shape}"/></clipPath></defs>'
         f'<use href="#{shape}" y="16" fill="{shadow}" opacity="0.6"/><use href="#{shape}" fill="{lit(colors[1])}"/>'
         f'<g clip-path="url(#{inside_it})"><use href="#{shape}" y="-13" fill="{lit(colors[0])}"/>{marks}{fill("M0,0H420V22H0z", colors[2])}</g>'
         f'<use href="#{shape}" fill="none" stroke="{INK}" stroke-width="7" stroke-linejoin="round"/>' + fill('M0,5.5H420V14.5H0z', INK),
         (0, 0, 420, 88), (210, 10), repeats=True)


def save_cliff(name, rock, deep, rim_colors):
    """Saves the cliff at the right end of a ground, half as large as in the battle: rocks that get wider and darker
    downwards, with a cap in the colours of the rim. The surface ends at 0, 0. The soil goes on behind the rocks up to
    x = 100. The lower half is a drawing of its own, name-foot."""
    chance, body, y = random.Random(4), [], 10

    def boulder(left, right, top, foot, dark):
        color = Tones(*(blend(tone, deep, dark) for tone in (blend(rock, '#FFF0D3', 0.55), rock, blend(rock, deep, 0.33))))
        cut = chance.randint(26, 46)
        shape = polygon((left, top + cut + 20), (left + cut, top), (right - cut, top + 8), (right, top + cut + 14),
                        (right - 10, foot - cut), (right - cut - 12, foot), (left + 24, foot - 6))
        facet = polygon((right - cut, top), (right - cut - 16, top + cut + 24), (right - cut - 26, foot),
                        (right + 9, foot), (right + 9, top))
        return cel(shape, color, ink=9, rim=8, shade=50, over=fill(facet, color.shade))

    while y < 1350:
        height, dark = chance.randint(105, 165), min(y / 1000, 1) * 0.7
        left, reach = chance.randint(6, 60), round(175 + y * 0.2) + chance.randint(-12, 30)
        split = reach if y < 200 else round((left + reach) / 2) + chance.randint(10, 40)
        row = [boulder(left, split, y, y + height + 50, dark)]
        if split < reach:
            row.insert(0, boulder(split - 70, reach, y + 20, y + height + 90, dark))
        body[:0] = row
        y += height
    # The cap lies over the end of the rim, because the rim ends with another slope on each hill.
    cap = ('M-22,-5C30,-10 130,-11 166,14C196,34 196,96 172,98C150,100 156,62 134,62C114,62 122,106 96,106'
           'C70,106 78,56 54,56C34,56 30,62 4,62C-22,62 -20,48 -34,44C-60,36 -58,-3 -22,-5z')
    body.append(cel(cap, Tones(rim_colors[2], rim_colors[0], rim_colors[1]), ink=10, rim=15, shade=17))
    for part, top in ((name, -20), (f'{name}-foot', 760)):  # Two small drawings waste less space in the atlas.
        save(part, cut('\n'.join(body), -70, top, 560, 800), (-70, -20, 560, 1600), (0, 0), density=0.5)


def wave(y, height, length, step=40, phase=0.0, foot=200):
    """Returns the path of hills from the left to the right edge of a layer."""
    points = [(x, y + height * sin(2 * pi * x / length + phase) + height * 0.4 * sin(4.7 * pi * x / length + 2 * phase + 1))
              for x in range(LEFT, RIGHT + step, step)]
    return f'M{LEFT},{foot}L' + 'L'.join(f'{x},{y:.0f}' for x, y in points) + f'L{RIGHT},{foot}z'


def woods(layer, y, size, colors, seed=3, bend=16):
    """Adds a row of round treetops to a layer."""
    chance, x, tops = random.Random(seed), LEFT - 40, []
    while x < RIGHT + 60:
        radius = chance.uniform(size * 0.7, size * 1.15)
        tops.append((x, y + bend * sin(x / 210) + chance.uniform(-8, 8), radius))
        x += radius * 1.2
    layer.fill(''.join(oval(round(x), round(y), round(r)) for x, y, r in tops), colors[0])
    layer.fill(''.join(oval(round(x), round(y + r * 0.36), round(r)) for x, y, r in tops) + f'M{LEFT},{y + 14}H{RIGHT}V{layer.below}H{LEFT}z', colors[1])


def actor(name, body):
    """Saves a part of a surprise in the background: flat and without outlines. It turns around 0, 0."""
    save(name, body, (-300, -300, 600, 600), (0, 0), density=0.7)


# ---------- plants, props and animals ----------

LARGE = 1.5  # Plants and props are this much larger in the battle than in their scripts.


def prop(name, body, root, size=(240, 300), pieces=()):
    """Saves a plant or a prop. root is the point that stands on the ground.

    pieces are what the plant or prop breaks into: (body, x, y), where x and y are the middle of the piece, which
    becomes its pivot. They are saved as name-1, name-2 and so on.
    """
    margin = 40
    save(name, at(0, 0, body, scale=LARGE), (-margin * LARGE, -margin * LARGE, (size[0] + 2 * margin) * LARGE, (size[1] + 2 * margin) * LARGE),
         (root[0] * LARGE, root[1] * LARGE), density=0.7)
    for number, (piece_, x, y) in enumerate(pieces, 1):
        save(f'{name}-{number}', at(0, 0, piece_, scale=LARGE, origin=(x, y)), (-200, -200, 400, 400), (0, 0), density=0.7)


def animal(name, **parts):
    """Saves the parts of an animal for its skeleton. The animal stands at (100, 120) and looks to the right. Each part
    is a pair: its drawing, and the point around which it turns."""
    for part, (body, pivot) in parts.items():
        save(f'{name}-{part}', body, (-120, -80, 380, 260), pivot)
