"""The shapes of which all drawings of the game consist. README.md in this folder explains how to use them."""
import functools
import itertools
import re
import runpy
from math import cos, pi, sin
from pathlib import Path
from typing import NamedTuple

INK = '#2E1A52'


class Tones(NamedTuple):
    """The tones of a material: the light along its upper edge, its lit side and its shaded side."""
    rim: str
    lit: str
    shade: str


COLORS = {
    'blue': Tones('#B9F1FF', '#2FA4FF', '#2563D9'),
    'red': Tones('#FFC2A3', '#FF4B45', '#C2264F'),
    'yellow': Tones('#FFF8B8', '#FFC928', '#F08B1D'),
    'green': Tones('#EDFF9E', '#7ED63A', '#2C9E4C'),
    'purple': Tones('#EBC4FF', '#A45CF0', '#6630BD'),
    'orange': Tones('#FFE3A0', '#FF8F2E', '#DB522B'),
    'pink': Tones('#FFE0F0', '#FF78B7', '#CF3C98'),
    'teal': Tones('#CBFFF0', '#24CDB6', '#13899C'),
    'cream': Tones('#FFFFFF', '#FFF0D3', '#E5BE98'),
    'white': Tones('#FFFFFF', '#FFFFFF', '#C9D3F2'),
    'steel': Tones('#F4F8FF', '#AEBBDA', '#7079AE'),
    'rubber': Tones('#9B86CC', '#54407F', '#3B2A63'),
    'wood': Tones('#FFDCA0', '#D08A45', '#944D38'),
    'rock': Tones('#FFE2C0', '#D98E6A', '#9E5560'),
    'leaf': Tones('#E9F98F', '#6CC93A', '#2A8F55'),
    'off': Tones('#D9D2E8', '#B4AACB', '#8A7FA8'),
}


def tones(color):
    """Returns the tones of a material. A plain colour is used for all three; Tones are returned as they are."""
    return color if isinstance(color, Tones) else COLORS.get(color) or Tones(color, color, color)


def lit(color):
    return tones(color).lit


def shade(color):
    return tones(color).shade


def rim(color):
    return tones(color).rim


# ---------- shapes ----------

_numbers = itertools.count(1)


def new_id():
    """Returns a new id for a shape, a gradient or a clip path."""
    return f'shape{next(_numbers)}-'


def cel(path, color, ink=10, rim=5, shade=14, aside=0, stripes=(), over=''):
    """A solid thing: light along the upper edge, the lit side, the shaded side, and the outline.

    rim and shade say how wide the light and the shade are. aside moves the lit side to the right, or to the left if
    it is negative. stripes are pairs (path, colour) with tones of their own. over is drawn on top, inside the outline.
    """
    name = new_id()
    rim, shade = rim + ink / 2, shade + ink / 2  # Adds the part that the inner half of the outline covers.

    def fill_all(tone):
        return f'<use href="#{name}" fill="{tones(color)[tone]}"/>' + ''.join(
            fill(stripe, tones(stripe_color)[tone]) for stripe, stripe_color in stripes)

    move = f' x="{aside:g}"' if aside else ''
    return '\n'.join(line for line in [
        f'<defs><path id="{name}" d="{path}"/>'
        f'<clipPath id="{name}all"><use href="#{name}"/></clipPath>'
        f'<clipPath id="{name}rim"><use href="#{name}" y="{rim:g}"/></clipPath>'
        f'<clipPath id="{name}lit"><use href="#{name}"{move} y="{-shade:g}"/></clipPath></defs>',
        f'<g clip-path="url(#{name}all)"><use href="#{name}" fill="{tones(color).rim}"/>',
        f'<g clip-path="url(#{name}rim)">{fill_all(2)}',
        f'<g clip-path="url(#{name}lit)">{fill_all(1)}</g></g>',
        f'{over}</g>',
        f'<use href="#{name}" fill="none" stroke="{INK}" stroke-width="{ink:g}"'
        ' stroke-linejoin="round" stroke-linecap="round"/>' if ink else ''] if line)


def fill(path, color, opacity=1):
    """A flat shape without an outline."""
    return f'<path d="{path}" fill="{lit(color)}"{_opacity(opacity)}/>'


def line(path, width=6, color=INK, opacity=1, dash=''):
    dashes = f' stroke-dasharray="{dash}"' if dash else ''
    return (f'<path d="{path}" fill="none" stroke="{lit(color)}" stroke-width="{width:g}"'
            f' stroke-linecap="{"butt" if dash else "round"}" stroke-linejoin="round"{dashes}{_opacity(opacity)}/>')


def outlined(path, color, ink=7):
    """A flat shape with an outline."""
    return (f'<path d="{path}" fill="{lit(color)}" stroke="{INK}" stroke-width="{ink:g}"'
            ' stroke-linejoin="round"/>')


def tube(path, width, color, ink=9):
    """A bent pipe, rope or handle with an outline on both sides."""
    return (line(path, width + 2 * ink) + line(path, width, tones(color).shade)
            + f'<g transform="translate(0 {-width * 0.16:.3g})">' + line(path, width * 0.62, tones(color).lit) + '</g>')


def dot(x, y, radius, color=INK, ink=0, opacity=1):
    border = f' stroke="{INK}" stroke-width="{ink:g}"' if ink else ''
    return f'<circle cx="{x:g}" cy="{y:g}" r="{radius:g}" fill="{lit(color)}"{border}{_opacity(opacity)}/>'


def dots(places, radius, color=INK):
    return ''.join(dot(x, y, radius, color) for x, y in places)


def ring(x, y, radius, width, color=INK, opacity=1):
    return (f'<circle cx="{x:g}" cy="{y:g}" r="{radius:g}" fill="none" stroke="{lit(color)}"'
            f' stroke-width="{width:g}"{_opacity(opacity)}/>')


def sparkle(x, y, radius, color='#FFFFFF', ink=4):
    """A small star of light with four thin points."""
    k = radius * 0.2
    path = (f'M{x:g},{y - radius:g}Q{x + k:g},{y - k:g} {x + radius:g},{y:g}Q{x + k:g},{y + k:g} {x:g},{y + radius:g}'
            f'Q{x - k:g},{y + k:g} {x - radius:g},{y:g}Q{x - k:g},{y - k:g} {x:g},{y - radius:g}z')
    return outlined(path, color, ink) if ink else fill(path, color)


def piece(path, color, ink=7, rim=3, shade=8, **more):
    """A solid thing for an icon. Icons are 128 wide, so its outline is thinner than that of cel."""
    return cel(path, color, ink, rim, shade, **more)


def lamp(x, y, radius, lid, tilt=18, flip=False):
    """A headlight that looks like an eye. The tilt of its lid shows the mood: 30 is angry, 10 sly, -4 tired."""
    return at(x, y, glass(radius) + at(0, 0, cover(radius, lid), tilt), flip=flip)


def glass(radius):
    """The glass of a headlight, without its lid."""
    r = radius
    return (dot(0, 0, r, 'yellow', ink=max(6, r * 0.27))
            + fill(f'M{4.5 - r:g},0a{r - 4.5:g},{r - 4.5:g} 0 0 0 {2 * r - 9:g},0'
                   f'a{r * 1.15:.4g},{r * 0.75:.4g} 0 0 1 {9 - 2 * r:g},0z', shade('yellow'))
            + dot(r * 0.28, r * 0.12, r * 0.34, '#FFFFFF'))


def cover(radius, color):
    """The armoured lid over a headlight."""
    r = radius
    return (outlined(f'M{-r - 4:g},{-r * 0.05:.4g}A{r + 4:g},{r + 4:g} 0 0 1 {r + 4:g},{-r * 0.05:.4g}'
                     f'Q0,{-r * 0.42:.4g} {-r - 4:g},{-r * 0.05:.4g}z', color, max(5.5, r * 0.24))
            + line(f'M{-r * 0.62:.4g},{-r * 0.68:.4g}Q0,{-r * 1.1:.4g} {r * 0.58:.4g},{-r * 0.7:.4g}', max(3, r * 0.15), rim(color)))


def shut_lamp(radius, color, laughing=False):
    """A lid that covers the whole headlight, for a lamp that sleeps, blinks or laughs."""
    r = radius
    slit = f'M{-r * 0.6:.4g},{r * 0.42:.4g}Q0,{-r * 0.62:.4g} {r * 0.66:.4g},{r * 0.38:.4g}' if laughing \
        else f'M{-r:g},{r * 0.24:.4g}Q0,{r * 0.72:.4g} {r:g},{r * 0.24:.4g}'
    return (dot(0, 0, r + 2, color, ink=max(6, r * 0.27))
            + line(f'M{-r * 0.58:.4g},{-r * 0.55:.4g}Q0,{-r:g} {r * 0.58:.4g},{-r * 0.55:.4g}', max(3, r * 0.15), rim(color))
            + line(slit, max(5, r * 0.24)))


def eye(x, y, radius=9, look=(2, 1)):
    return dot(x, y, radius, '#FFFFFF', ink=5) + dot(x + look[0], y + look[1], radius * 0.5)


def eyes(x, y, gap=22, radius=9, look=(2, 1)):
    return eye(x - gap / 2, y, radius, look) + eye(x + gap / 2, y, radius, look)


def shut_eyes(x, y, gap=22, width=8):
    return line(f'M{x - gap / 2 - width},{y}q{width},7 {2 * width},0M{x + gap / 2 - width},{y}q{width},7 {2 * width},0', 5)


def brows(x, y, gap=22, tilt=4, width=9):
    """Eyebrows: angry if tilt is above 0, worried if it is below."""
    return line(f'M{x - gap / 2 - width},{y - tilt}L{x - gap / 2 + width},{y + tilt}M{x + gap / 2 - width},{y + tilt}L{x + gap / 2 + width},{y - tilt}', 6)


def plaster(x, y, turn=0, scale=1):
    return at(x, y, cel(box(-34, -13, 68, 26, 13), 'cream', ink=7, shade=3, rim=2, over=fill('M-14,-20h28v40h-28z', '#FFD3B0'))
              + dots([(-6, -5), (6, -5), (-6, 5), (6, 5)], 2.6, '#D99A7A'), turn, scale)


def at(x, y, body, turn=0, scale=1, flip=False, origin=(0, 0)):
    """Moves, turns (clockwise) and scales a drawing. Its point "origin" comes to x, y. flip mirrors it."""
    steps = [f'translate({x:g} {y:g})']
    if turn:
        steps.append(f'rotate({turn:g})')
    if scale != 1 or flip:
        wide, high = scale if isinstance(scale, tuple) else (scale, scale)
        steps.append(f'scale({-wide if flip else wide:g} {high:g})')
    if origin != (0, 0):
        steps.append(f'translate({-origin[0]:g} {-origin[1]:g})')
    return f'<g transform="{" ".join(steps)}">{body}</g>'


def bold(body, share=1.5):
    """Makes the outlines of a drawing thicker, so that they are still visible when it is shown small."""
    return re.sub(f'(stroke="{INK}" stroke-width=")([0-9.]+)', lambda match: f'{match[1]}{float(match[2]) * share:g}', body)


def _opacity(opacity):
    return '' if opacity == 1 else f' opacity="{opacity:g}"'


# ---------- outlines, as paths of an SVG drawing ----------

def box(x, y, width, height, radius):
    """A rectangle with round corners."""
    r = min(radius, width / 2, height / 2)
    across, down = f'{width - 2 * r:g}', f'{height - 2 * r:g}'
    return (f'M{x + r:g},{y:g}h{across}a{r:g},{r:g} 0 0 1 {r:g},{r:g}v{down}a{r:g},{r:g} 0 0 1 {-r:g},{r:g}'
            f'h-{across}a{r:g},{r:g} 0 0 1 {-r:g},{-r:g}v-{down}a{r:g},{r:g} 0 0 1 {r:g},{-r:g}z')


def oval(x, y, radius, height=None):
    """A circle, or an ellipse if half of its height is given, too."""
    high = height or radius
    return (f'M{x - radius:g},{y:g}a{radius:g},{high:g} 0 1 1 {2 * radius:g},0'
            f'a{radius:g},{high:g} 0 1 1 {-2 * radius:g},0z')


def polygon(*points):
    return 'M' + 'L'.join(f'{x:.4g},{y:.4g}' for x, y in points) + 'z'


def around(x, y, radius, degrees):
    """Returns the point on a circle at an angle in degrees: 0 is on the right, 90 below."""
    return x + radius * cos(degrees * pi / 180), y + radius * sin(degrees * pi / 180)


def star(x, y, radius, inner=0.5, points=5, turn=-90):
    return polygon(*(around(x, y, radius if i % 2 == 0 else radius * inner, turn + 180 * i / points)
                     for i in range(2 * points)))


def cog(x, y, radius, teeth, depth=0.25, turn=0):
    """A wheel with teeth, such as a gear, a tyre with a deep tread or a bottle top."""
    step = 360 / teeth
    shares = ((-0.3, 1 - depth), (-0.2, 1), (0.2, 1), (0.3, 1 - depth))
    return polygon(*(around(x, y, radius * far, turn + step * (i + share))
                     for i in range(teeth) for share, far in shares))


# ---------- saving and reusing drawings ----------

class Drawing(NamedTuple):
    script: Path
    svg: str


SPRITES = Path(__file__).parents[2] / 'content/sprites'
drawings = {}  # All drawings of this run, by their names.
_scripts = []  # The scripts that are running. The last one is drawing at the moment.


def run(script):
    """Runs a script that makes drawings, unless it has run already."""
    if script not in _done:
        _done.add(script)
        _scripts.append(script)
        runpy.run_path(str(script))
        _scripts.pop()


_done = set()


def save(name, body, area, pivot=None, borders=None, repeats=False, density=1):
    """Saves a drawing as name.svg beside the script that is running.

    area is x, y, width, height. pivot is the point by which the game places the drawing and around which it turns;
    without it, the middle. borders (left, top, right, bottom) keep their size when the drawing is stretched. If repeats
    is true, the drawing is laid side by side instead. density is the number of pixels for one unit.
    """
    x, y, width, height = area
    notes = ''
    if borders:
        notes += f' data-slice="{" ".join(f"{border:g}" for border in borders)}"'
    if repeats:
        notes += ' data-repeat="true"'
    if pivot:
        notes += f' data-pivot="{pivot[0]:g} {pivot[1]:g}"'
    assert name not in drawings, f'{name} is drawn twice, first by {drawings[name].script}'
    drawings[name] = Drawing(_scripts[-1], (
        f'<svg xmlns="http://www.w3.org/2000/svg" width="{width * density:g}" height="{height * density:g}"'
        f' viewBox="{x:g} {y:g} {width:g} {height:g}"{notes}>\n<!-- Drawn by {_scripts[-1].name} -->\n'
        f'{_number_shapes(body)}\n</svg>\n'))


def _number_shapes(body):
    """Numbers the shapes of each drawing from 1, so that a change to one drawing doesn't change the others."""
    order = {}
    return re.sub(r'shape(\d+)-', lambda match: f's{order.setdefault(match[1], len(order) + 1)}-', body)


@functools.cache
def _files():
    return {file.stem: file for file in SPRITES.rglob('*.svg')}


def read(name):
    """Returns the SVG text of a drawing. Runs the script that makes it first."""
    if name in drawings:
        return drawings[name].svg
    file = _files().get(name)
    text = file.read_text() if file else ''
    drawn_by = re.search('<!-- Drawn by (.*?) -->', text)
    scripts = [file.with_name(drawn_by[1])] if drawn_by else [] if file else sorted(SPRITES.rglob('*.py'))
    for script in scripts:
        assert script.exists(), f'Delete {file}: it was drawn by {script.name}, which is not beside it any more'
        if name not in drawings:
            run(script)
    return drawings[name].svg if name in drawings else text


def inside(name):
    """Returns a drawing without its <svg> element, to be used in another drawing."""
    number = next(_numbers)
    body = re.sub(r'\bs(\d+)-', lambda match: f'shape{number}{int(match[1]):04}-',
                  read(name).partition('>')[2].rpartition('</svg>')[0])
    return re.sub('<!--.*?-->', '', body).strip()


def area_of(name):
    """Returns x, y, width and height of a drawing."""
    return [float(number) for number in re.search('viewBox="(.*?)"', read(name))[1].split()]


def pivot_of(name):
    pivot = re.search(r'data-pivot="(\S+) (\S+)"', read(name))
    x, y, width, height = area_of(name)
    return (float(pivot[1]), float(pivot[2])) if pivot else (x + width / 2, y + height / 2)


def place(name, x=0, y=0, turn=0, scale=1, flip=False):
    """Returns a drawing for use in another one, with its pivot at x, y."""
    return at(x, y, inside(name), turn, scale, flip, origin=pivot_of(name))
