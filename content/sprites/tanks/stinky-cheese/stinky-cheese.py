"""Stinky Cheese: a tall wedge of cheese with mice inside. The sky is visible through its holes."""
from tank import *

hull = 'M16,196Q14,152 60,148L352,142Q406,142 424,178Q432,206 410,226Q220,246 40,232Q18,226 16,196z'
holes = [(196, 40, 25), (130, 92, 20), (96, 128, 12), (226, 106, 15)]
cut = ''.join(oval(x, y, r) for x, y, r in holes)
wedge = 'M44,146L60,120L214,-96Q232,-108 248,-92Q258,-80 258,-60V146z'


def mouse():
    return (cel(oval(-13, -14, 11), 'steel', ink=6, rim=2, shade=0)
            + cel(oval(13, -14, 11), 'steel', ink=6, rim=2, shade=0)
            + cel('M-18,2C-20,-18 20,-18 18,2C14,16 6,20 0,20C-6,20 -14,16 -18,2z', 'steel', ink=6, rim=2, shade=4)
            + dots([(-7, -2), (7, -2)], 3)
            + dot(0, 12, 4, 'pink', ink=3))


def solid(path, over=''):
    """A wedge with real holes, through which the sky is visible."""
    shape, edge = new_id(), new_id()
    tone = tones('yellow')
    return (f'<defs><path id="{shape}" d="{path}" fill-rule="evenodd" clip-rule="evenodd"/><clipPath id="{edge}"><use'
            f' href="#{shape}" clip-rule="evenodd"/></clipPath></defs><g clip-path="url(#{edge})">'
            + fill('M0,-140H300V160H0z', 'yellow')
            + fill('M0,118H300V160H0z', tone.shade)
            + line('M60,116L218,-102', 20, tone.rim)
            + fill('M236,-120H300V160H236z', tone.shade)
            + over
            + f'</g><use href="#{shape}" fill="none" stroke="{INK}" stroke-width="10" stroke-linejoin="round"/>')


tank('stinky-cheese', 'purple', trunnion=(232, 104),
     track='M76,222L346,222A50,50 0 0 1 346,322L76,322A50,50 0 0 1 76,222z',
     hull=under('M40,230H400L384,262Q210,248 60,262z')
          + cel(hull, 'purple', shade=20, over=line('M20,186Q220,168 420,182', 6, rim('purple')))
          + rivets((70, 210), (130, 214), (190, 216), (250, 216), (310, 212)),
     tower=solid(wedge + cut, dots([(214, 4), (80, 136), (168, 128)], 7, shade('yellow'))),
     mantlet=cel(oval(0, 0, 28), 'green', ink=9) + dot(0, 0, 9),
     # The barrel is a round cheese grater.
     barrel=cel('M222,66L322,60V148L222,142z', 'green', shade=20,
                over=''.join(line(f'M{x},{y}l9,5', 6) for x in (250, 274, 298) for y in (82, 102, 122)))
            + cel(box(312, 50, 26, 108, 9), 'steel', ink=9, shade=20)
            + muzzle(337, 104, 40),
     mouse=mouse(),
     stink=line('M0,0q-16,-16 0,-32t0,-32', 17) + line('M0,0q-16,-16 0,-32t0,-32', 7, 'green'),
     wheel=wheel('yellow', bolts=4, hub='green'))
