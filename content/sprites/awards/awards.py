"""Medals for the levels of tanks, cups of the tournaments, and cards for weapons and tanks."""
from kit import *

METALS = {'bronze': 'orange', 'silver': 'steel', 'gold': 'yellow'}


def save_icon(name, *parts):
    save(name, '\n'.join(parts), (-8, -8, 144, 144), pivot=(64, 64))


def ribbon(left, right):
    return piece('M34,4H62L76,52L50,60z', left, shade=0) + piece('M94,4H66L52,52L78,60z', right, shade=0)


def medal(metal, bolts):
    """A bottle top on a ribbon, with one or two bolts."""
    places = ((64, 82),) if bolts == 1 else ((49, 82), (79, 82))
    return (piece(cog(64, 82, 40, 14, 0.12), metal, shade=9) + ring(64, 82, 26, 5, shade(metal))
            + ''.join(outlined(cog(x, y, 15 if bolts == 1 else 12, 6, 0.15), rim(metal), 5) + dot(x, y, 5) for x, y in places))


for name, metal in METALS.items():
    for bolts in (1, 2):
        save_icon(f'medal-{name}-{bolts}', ribbon('red', 'blue'), medal(metal, bolts))
save_icon('medal-grand',
          piece('M64,26C40,2 8,8 2,30C14,30 16,36 16,40C26,38 30,44 30,50L64,58z', 'cream', shade=6),
          piece('M64,26C88,2 120,8 126,30C114,30 112,36 112,40C102,38 98,44 98,50L64,58z', 'cream', shade=6),
          medal('purple', 1),
          piece(star(64, 82, 22), 'yellow', ink=6, rim=2, shade=4),
          piece('M42,30L50,10L64,24L78,10L86,30L80,40H48z', 'yellow', ink=6, shade=5))

# The tournament's trophies are tea cups. The gold one is the largest.
for (name, metal), size, extra in zip(METALS.items(), (0.82, 0.92, 1.0),
                                      ('',
                                       piece(star(24, 106, 13), 'cream', ink=5, rim=2, shade=3),
                                       piece(star(20, 104, 13), 'cream', ink=5, rim=2, shade=3)
                                       + piece(star(108, 104, 13), 'cream', ink=5, rim=2, shade=3))):
    cup = (line('M28,36C2,34 8,74 38,74M100,36C126,34 120,74 90,74', 19)
           + line('M28,36C2,34 8,74 38,74M100,36C126,34 120,74 90,74', 7, metal)
           + piece('M54,82H74L78,100L92,104L94,116H34L36,104L50,100z', metal, shade=6)
           + piece('M22,24H106C106,66 90,90 64,90C38,90 22,66 22,24z', metal, shade=12, rim=0)
           + outlined(oval(64, 24, 42, 11), shade('wood'), 7)
           + fill(star(64, 58, 17), '#FFFFFF'))
    save_icon(f'tournament-{name}', at(64, 116, cup, scale=size, origin=(64, 116)), extra)

# Cards. The colour of the frame says what a card is for. card-ring is drawn over the picture and hides its corners. The
# back shows two headlights, which open before the card turns.
def save_card(name, body):
    save(name, body, (0, 0, 200, 272), pivot=(100, 136), borders=(50, 60, 50, 70))


face = box(24, 24, 152, 208, 16)
for name, color, paper in (('blue', 'blue', 'cream'), ('purple', 'purple', 'cream'), ('yellow', 'yellow', 'cream'),
                           ('green', 'green', 'cream'), ('dark', 'purple', '#43297A')):
    save_card(f'card-{name}', cel(box(6, 6, 188, 258, 26), color, ink=9, rim=6, shade=14) + outlined(face, paper, 6))
save_card('card-ring', line(face, 6))


def save_rays(name, width, height, y):
    """Light behind the picture of a card. Only as large as the paper: cards lean, and the light must not stick out."""
    frame, reach = new_id(), width + height
    wedges = ''.join(fill(polygon((width / 2, y), around(width / 2, y, reach, turn),
                                  around(width / 2, y, reach, turn + 18)),
                          'yellow')
                     for turn in range(9, 369, 36))
    save(name,
         f'<clipPath id="{frame}"><path d="M0,0H{width}V{height}H0z"/></clipPath><g clip-path="url(#{frame})"'
         f' opacity="0.45">{wedges}</g>',
         (0, 0, width, height))


save_rays('card-rays', 214, 270, 119)
save_rays('card-rays-tall', 250, 434, 207)
back = (cel(box(6, 6, 188, 258, 26), 'rubber', ink=9, rim=6, shade=14)
        + line(box(26, 26, 148, 210, 16), 5, rim('rubber'), dash='14 10'))
save('card-back',
     back + at(68, 132, shut_lamp(27, 'purple')) + at(132, 132, shut_lamp(27, 'purple')),
     (0, 0, 200, 272), pivot=(100, 136))
save('card-back-awake',
     back + lamp(68, 132, 27, 'purple', -16) + lamp(132, 132, 27, 'purple', -16),
     (0, 0, 200, 272), pivot=(100, 136))
