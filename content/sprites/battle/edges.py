"""Strips at the edges of the screen. They show what the player's tank stands in, and what protects it."""
from kit import *

import re


def strip(name, crest, color, over=''):
    """A strip along the lower edge of the screen. It repeats every 480, so both ends of its crest are equally high."""
    height = re.match(r'[^,]*,([0-9.]+)', crest)[1]
    waves = ''.join(re.sub(r'(-?[0-9.]+),', lambda x: f'{float(x[1]) + shift:g},', crest) for shift in (-480, 0, 480))
    wave = cel(f'M-490,150V{height}{waves}H970V150z', color, ink=9, rim=8, shade=20,
               over=''.join(at(x, 0, over) for x in (-480, 0, 480)))
    # The lowest rows are off the screen, and empty: a strip that repeats would show them at its upper edge.
    clip = new_id()
    save(name, f'<clipPath id="{clip}"><path d="M-9,-14H489V124H-9z"/></clipPath><g clip-path="url(#{clip})">{wave}</g>',
         (0, -14, 480, 144), (240, 130), repeats=True)


def stripes(color):
    return ''.join(fill(f'M{x},0h40l-75,150h-40z', color) for x in range(0, 480, 80))


strip('edge-ice', 'L0,92L24,64L48,88L86,18L118,84L150,56L186,96L226,40L250,78L276,66L318,4L352,82L384,60L420,92L446,70L480,92',
      'blue', fill('M86,18L70,150H96zM318,4L298,150H332zM226,40L214,150H236z', '#FFFFFF', 0.55))
strip('edge-acid',
      'L0,84C30,60 60,64 92,84C110,96 130,94 150,74C180,42 226,44 250,76C266,96 292,98 314,84C346,62 384,58 410,76'
      'C436,94 456,98 480,84',
      'green',
      dots([(60, 104), (196, 84), (212, 112), (352, 100), (440, 112)], 9, rim('green')))
strip('edge-flame',
      'L0,96C14,94 22,82 22,62C44,72 54,90 66,94C76,74 78,44 62,18C108,36 126,70 130,96C146,92 152,76 148,56'
      'C178,68 190,88 204,96'
      'C220,80 226,54 214,30C252,46 268,74 274,98C290,94 296,82 292,66C314,74 324,90 338,94C350,70 350,36 334,8'
      'C380,32 398,66 404,96C420,92 428,80 424,62C446,70 462,88 480,96',
      'orange',
      fill('M0,150V116C40,104 80,128 130,116C180,104 220,130 274,116C330,104 370,128 404,116'
           'C430,108 456,112 480,116V150z',
           lit('yellow')))
strip('edge-radiation', 'L0,90C40,66 80,66 120,90C160,114 200,114 240,90C280,66 320,66 360,90C400,114 440,114 480,90',
      'yellow', stripes('#2E1A52'))
strip('edge-repair',
      'L0,104L30,104L30,84L70,84L70,104L190,104L190,88L230,88L230,104L350,104L350,80L390,80L390,104L480,104', 'cream',
      stripes(lit('red')))

# A sheet of ice, which covers the stick for driving while the tank is frozen.
sheet = box(4, 4, 352, 156, 78)
save('stick-frozen',
     fill(sheet, '#B9F1FF', 0.72)
     + line('M96,14L130,62L104,92L140,150M130,62L184,70L212,40M184,70L200,118L252,140M252,20L270,70L320,84', 6,
            '#FFFFFF', 0.95)
     + ''.join(cel(f'M{x},{150}L{x + 12},{150 + drop}L{x + 26},{150}z', 'blue', ink=7, rim=4, shade=6)
               for x, drop in ((70, 34), (104, 52), (200, 40), (248, 28))),
     (0, 0, 360, 210), (180, 82))

# A shield over the upper left corner of the screen. The right corner shows it mirrored.
bow = 'M0,{0}A{0},{0} 0 0 0 {0},0'
save('corner-shield',
     line(bow.format(190), 50, '#2FA4FF', 0.35)
     + line(bow.format(226), 24, INK)
     + line(bow.format(226), 13, '#B9F1FF')
     + line('M150,196A242,242 0 0 0 196,150', 8, '#FFFFFF'),
     (0, 0, 260, 260), (0, 0))
