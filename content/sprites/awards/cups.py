"""The cups of the tournaments, as large as tanks. The back and the front are separate drawings, so that tanks can sit
between them."""
from kit import *

AREA = (-250, -360, 500, 370)
STARS = {('bronze', 'orange'): [(0, 46)],
         ('silver', 'steel'): [(-38, 35), (38, 35)],
         ('gold', 'yellow'): [(-62, 30), (0, 30), (62, 30)]}


def ring(y, width, height):
    return f'M{-width},{y}a{width},{height} 0 1 1 {2 * width},0a{width},{height} 0 1 1 {-2 * width},0z'


def handle(side, metal):
    return tube(f'M{132 * side},-274C{262 * side},-300 {214 * side},-128 {96 * side},-146', 17, metal)


for (name, metal), stars in STARS.items():
    save(f'cup-{name}-back', handle(-1, metal) + handle(1, metal) + outlined(ring(-300, 152, 34), shade(metal), 9)
         + fill(ring(-294, 134, 24), shade('wood')) + fill(ring(-290, 104, 15), '#B5673F'), AREA, (0, 0), density=0.8)
    save(f'cup-{name}-front',
         cel('M-26,-100H26L34,-50L88,-38C98,-34 102,-16 102,-4H-102C-102,-16 -98,-34 -88,-38L-34,-50z', metal, ink=9,
             rim=0, shade=13)
         + cel('M-152,-300C-154,-178 -104,-82 0,-82C104,-82 154,-178 152,-300A152,34 0 0 1 -152,-300z', metal, ink=9,
               rim=9, shade=26,
               over=line('M-118,-236C-112,-190 -98,-158 -80,-136', 12, rim(metal)))
         + ''.join(cel(star(x, -166 if x == 0 and len(stars) == 3 else -176, size, 0.52),
                       'cream', ink=6, rim=3, shade=5)
                   for x, size in stars),
         AREA, (0, 0), density=0.8)

# The towel below a cup that the player has won.
save('tea-towel', outlined('M-150,0H150L178,48H-178z', 'cream')
     + ''.join(line(f'M{x * 0.96},4L{x * 1.12},44', 8, 'red') for x in (-118, -96, 96, 118)), (-190, -8, 380, 64), density=0.8)

# The view behind a cup, and the table below it. Only wide screens show the left and right ends.
WIDTH, HEIGHT, TABLE = 720, 440, 344


def view(name, colors, body):
    sky = new_id()
    steps = ''.join(f'<stop offset="{i / 2}" stop-color="{color}"/>' for i, color in enumerate(colors))
    save(f'cup-view-{name}',
         f'<linearGradient id="{sky}" x2="0" y2="1">{steps}</linearGradient><rect width="{WIDTH}" height="{TABLE}"'
         f' fill="url(#{sky})"/>'
         + body
         + fill(box(0, TABLE, WIDTH, HEIGHT - TABLE, 0), 'wood')
         + fill(box(0, TABLE, WIDTH, 14, 0), rim('wood'))
         + line(f'M-8,{TABLE}H{WIDTH + 8}', 7),
         (0, 0, WIDTH, HEIGHT), density=0.7)


def sun(x, y, radius):
    return dot(x, y, radius * 1.6, '#FFFFFF', opacity=0.35) + dot(x, y, radius, '#FFFCEB')


def moon(x, y):
    """A moon like a biscuit with a bite."""
    return (dot(x, y, 84, '#FFF8D8', opacity=0.16)
            + dot(x, y, 68, '#FFF8D8', opacity=0.2)
            + fill(f'M{x + 20},{y - 46}A50,50 0 1 0 {x + 48},{y + 14}Q{x + 24},{y + 12} {x + 26},{y - 8}'
                   f'Q{x + 6},{y - 20} {x + 20},{y - 46}z',
                   '#FFF0C0')
            + dots([(x - 22, y - 12), (x + 2, y + 26), (x - 6, y - 30), (x - 28, y + 16)], 5, '#E9CF90'))


view('bronze', ('#57BDD8', '#A4DEDD', '#FFF1CF'), sun(190, 292, 58))
view('silver', ('#F58E6E', '#FFC07A', '#FFF0B8'), '')
view('gold', ('#2B2A7E', '#6A4FB8', '#F2A7C4'),
     dots([(110, 60), (168, 130), (216, 40), (262, 96), (330, 52), (352, 150), (404, 84), (446, 34), (130, 212),
           (300, 208), (620, 180), (640, 60), (66, 140)],
          3, '#FFF8D8')
     + dots([(238, 164), (386, 128), (100, 96), (500, 186)], 4.5, '#FFF8D8'))
# The moon in the view. A drawing of its own, because it stays in the corner of a view of any width.
save('cup-moon', moon(84, 84), (0, 0, 168, 168))
# A frame that is drawn over the view and hides its corners.
save('cup-window',
     fill('M0,0V80H80V0z' + box(4, 4, 72, 72, 22), 'cream') + line(box(4, 4, 72, 72, 22), 7),
     (0, 0, 80, 80), borders=(34, 34, 34, 34))
save('cup-shadow', fill(oval(100, 10, 100, 9), shade('wood')), (0, 0, 200, 20), density=0.5)
save('cup-drop',
     at(0, 0, piece('M0,-22C12,-4 15,2 15,9A15,15 0 0 1 -15,9C-15,2 -12,-4 0,-22z', 'blue', ink=6, shade=5)),
     (-22, -30, 44, 60), (0, 0), density=0.8)
