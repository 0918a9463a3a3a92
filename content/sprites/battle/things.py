"""Crates and tombstones, which fall from the sky in a battle. Drawn to the scale of tanks, which are 440 wide."""
from kit import *


def tombstone(number, body, height):
    """A tombstone that stands at 0, 0."""
    save(f'grave-{number}', body, (-170, -height - 20, 340, height + 60), (0, 0), density=0.8)


def flowers(x, y):
    return ''.join(line(f'M{x},{y}L{a},{b}', 11)
                   + line(f'M{x},{y}L{a},{b}', 4, 'green')
                   + dot(a, b, 15, color, ink=7)
                   + dot(a, b, 5, 'yellow')
                   for a, b, color in ((x - 22, y - 40, 'pink'), (x + 4, y - 56, 'white'), (x + 26, y - 36, 'red')))


# The higher the tank's level, the grander. First a lolly stick, a cardboard sign, and a slab with flowers in a can.
tombstone(1,
          cel('M-15,10V-150Q-15,-166 0,-166T15,-150V10z', 'wood', shade=0, aside=-8)
          + at(0, -40,
               cel('M-6,-120C-56,-160 -80,-120 -50,-104L-6,-100zM6,-120C56,-160 80,-120 50,-104L6,-100z', 'red',
                   ink=8, shade=8)
               + cel('M-8,-106L-36,-50L-14,-44L2,-96zM8,-106L34,-46L12,-44L-2,-96z', 'red', ink=8, shade=6)
               + cel(oval(0, -110, 15), 'red', ink=8, shade=6)),
          210)
tombstone(2,
          cel('M-14,10V-110H14V10z', 'wood', ink=9, shade=0, aside=-8)
          + cel('M-92,-210L90,-220L96,-96L-86,-88z', 'wood', shade=16)
          + cel('M-100,-196L-60,-214L-52,-196L-92,-178z', 'steel', ink=6, shade=3)
          + cel('M64,-222L102,-200L92,-184L54,-206z', 'steel', ink=6, shade=3)
          + cel('M-30,-100L36,-104L38,-84L-28,-80z', 'steel', ink=6, shade=3),
          230)
tombstone(3,
          cel('M-86,10V-180Q-86,-200 -66,-200H66Q86,-200 86,-180V10z', 'rock', shade=20,
              over=line('M-60,-26H60', 6, shade('rock')))
          + flowers(112, -44)
          + cel('M84,-50H140L134,10H90z', 'orange', ink=9, shade=10),
          210)
# Then an arch with a wreath of nuts, a broad stone with two lamps, and a statue with a pigeon.
nuts = ''.join(at(*around(0, -110, 66, 36 * i),
                  outlined(cog(0, 0, 18, 6, 0.15), 'steel' if i % 2 else 'yellow', 7) + dot(0, 0, 7))
               for i in range(10))
tombstone(4,
          cel('M-100,10V-130C-100,-250 100,-250 100,-130V10z', 'steel', shade=22)
          + nuts
          + cel(box(-116, -14, 232, 30, 8), 'steel', shade=10),
          240)
tombstone(5,
          cel('M-130,10V-150Q-130,-176 -104,-176H104Q130,-176 130,-150V10z', 'purple', shade=22,
              over=line('M-106,-150H106', 7, rim('purple')))
          + cel(box(-146, -20, 292, 36, 9), 'steel', shade=12)
          + ''.join(at(x, -196, cel(box(-16, 10, 32, 20, 5), 'steel', ink=8, shade=6) + glass(26))
                    for x in (-92, 92)),
          240)
statue = (cel('M-54,-150C-60,-200 -30,-224 0,-226C36,-226 58,-198 54,-150z', 'yellow', shade=14)
          + cel('M40,-206L96,-226L104,-196L50,-176z', 'yellow', shade=8)
          + cel(box(-78, -160, 156, 42, 20), 'yellow', shade=12))
pigeon = (cel('M-28,0C-30,-18 -6,-24 6,-22C8,-40 34,-38 32,-20C34,4 10,10 -6,8C-18,8 -26,6 -28,0z', 'steel', ink=7,
              rim=4, shade=6)
          + outlined('M32,-24L44,-18L32,-14z', 'orange', 5)
          + dot(22, -24, 4)
          + line('M-2,8V18M8,8V18', 5)
          + cel('M-24,-2L-48,4L-28,10z', 'steel', ink=7, rim=3, shade=3))
tombstone(6,
          cel('M-84,10L-74,-104H74L84,10z', 'cream', shade=18, over=line('M-54,-84H54', 6, shade('cream')))
          + cel(box(-92, -124, 184, 28, 8), 'cream', shade=8)
          + statue
          + at(0, -244, pigeon)
          + cel(box(-110, -12, 220, 28, 8), 'cream', shade=10),
          300)

# A stone that falls from a hill. The battle shows it four times as large, so its outline is thin here.
save('boulder',
     cel('M-34,10L-26,-18L2,-28L30,-14L36,10L10,24L-20,22z', 'rock', ink=2.6, rim=2, shade=8,
         over=fill('M2,-28L10,-6L0,24H40V-30z', shade('rock'))),
     (-40, -32, 80, 60), (0, 0), density=2.5)

# Crates. The sign shows what is inside.
arrows = (line('M-15,-4A16,16 0 0 1 12,-10M15,4A16,16 0 0 1 -12,10', 13)
          + line('M-15,-4A16,16 0 0 1 12,-10M15,4A16,16 0 0 1 -12,10', 5, 'yellow')
          + outlined('M4,-18L20,-12L8,0zM-4,18L-20,12L-8,0z', 'yellow', 4))
for name, symbol in (('crate', piece(star(0, 0, 24), 'yellow', rim=2, shade=5)), ('refill', arrows)):
    save(name,
         cel(box(-60, -112, 120, 114, 12), 'wood', shade=18, over=line('M-60,-84H60M-60,-26H60', 6))
         + at(0, -55, symbol, scale=1.4),
         (-74, -126, 148, 142), (0, 0), density=0.8)
save('crate-parachute',
     line('M-148,-168L-40,0M-76,-150L-24,0M0,-148V0M76,-150L24,0M148,-168L40,0', 7)
     + cel('M-160,-166C-160,-330 160,-330 160,-166C142,-184 106,-184 84,-158C60,-182 24,-182 0,-152'
           'C-24,-182 -60,-182 -84,-158C-106,-184 -142,-184 -160,-166z',
           'red', shade=26,
           stripes=[('M-84,-130C-90,-220 -52,-280 -16,-300H16C52,-280 90,-220 84,-130C60,-182 24,-182 0,-152'
                     'C-24,-182 -60,-182 -84,-130z',
                     'cream')],
           over=line('M-84,-158C-90,-216 -60,-266 -24,-290M84,-158C90,-216 60,-266 24,-290', 7)),
     (-176, -310, 352, 326), (0, 0), density=0.8)
save('crate-folded',
     line('M-10,-120L-30,0M10,-120L30,0', 7)
     + cel('M-8,-300L34,-130L16,-110L0,-128L-16,-110L-34,-130z', 'red', shade=12,
           stripes=[('M-8,-300L10,-130L0,-110L-10,-130z', 'cream')]),
     (-60, -316, 120, 330), (0, 0), density=0.8)
save('cloud',
     fill('M-90,60C-122,60 -124,20 -90,18C-90,-14 -46,-24 -26,-2C-6,-40 60,-36 70,4C106,-8 132,16 120,40'
          'C132,50 122,62 108,62z',
          '#FFFFFF')
     + fill('M-118,38C-60,52 60,30 122,36Q128,62 108,62H-90Q-118,58 -118,38z', '#C6CCF0', 0.6),
     (-130, -44, 264, 110), (0, 0))
# A sheep travels in a teapot. Only steep shots come as high as this.
save('tea-balloon',
     line('M-52,10L-26,66M52,10L26,66M0,20V66', 3, '#A58BB8')
     + line('M84,-94Q140,-96 130,-54Q120,-22 76,-34', 15, '#E8808C')
     + fill('M-80,-40Q-128,-58 -136,-116L-114,-122Q-104,-92 -76,-88z', '#E8808C')
     + fill(oval(0, -60, 96, 82), '#FFA59B') + fill(oval(0, -60, 54, 82), '#FFF0D3') + fill(oval(0, -60, 20, 82), '#FFA59B')
     + fill('M-44,-132Q0,-168 44,-132z', '#E8808C') + dot(0, -156, 13, '#FFD27A')
     + dots([(-13, 58), (13, 58), (0, 48)], 14, '#FFFFFF') + fill(oval(0, 62, 10, 12), '#7B6A94')
     + line('M32,78Q56,76 50,92Q44,102 28,98', 7, '#FFFFFF')
     + fill('M-36,68H36Q36,108 14,114H-14Q-36,108 -36,68z', '#FFFFFF') + fill('M-35,80H35L33,90H-33z', '#8FCBE8'),
     (-144, -176, 290, 296), (0, 0), density=0.8)
# What floats on the lake under the hills. The tea hides all below 0.
save('tea-boat',
     cel('M-6,-214H6V-40H-6z', 'wood', ink=8, shade=0)
     + cel('M16,-204Q122,-160 104,-66L16,-72z', 'white', ink=10, shade=12)
     + cel('M-16,-194L-86,-72H-16z', 'red', ink=10, shade=10)
     + cel('M-128,-52H136L100,44H-92z', 'yellow', ink=11, shade=24),
     (-140, -226, 286, 276), (0, 0), density=0.7)
save('sugar-island',
     at(-68, -30, cel(box(-60, -60, 120, 120, 14), 'white', ink=11, shade=20), -8)
     + at(66, -24, cel(box(-56, -56, 112, 112, 14), 'white', ink=11, shade=20), 9)
     + at(0, -122, cel(box(-50, -50, 100, 100, 14), 'white', ink=11, shade=20), 5),
     (-150, -190, 300, 240), (0, 0), density=0.7)
save('sun',
     dot(0, 0, 230, '#FFFFFF', opacity=0.18) + dot(0, 0, 160, '#FFFFFF', opacity=0.25) + dot(0, 0, 96, '#FFFCEB'),
     (-230, -230, 460, 460), (0, 0), density=0.5)
