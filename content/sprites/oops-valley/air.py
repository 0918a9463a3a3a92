"""The background of Oops Valley: bright noon over a firing range. The holes are all around the huge target, none is in
it."""
from ground import *

horizon = '#FFF7E0'
save_sky('oops-valley-sky', '#5FBBEA', '#BDE6F2', horizon)

far = Layer(horizon, -340, 0.4)
far.fill(wave(-220, 40, 900, phase=1, foot=0), '#EAD9D2')
far.fill(wave(-150, 30, 640, phase=4, foot=0), '#DDC7CB')
far.save('oops-valley-far', density=0.35)

target = Layer(horizon, -470, 0.25)
target.line('M-190,0L-130,-330M190,0L130,-330M-170,-110H170M-150,-220H150M-170,-110L150,-220M170,-110L-150,-220', 20, '#C98F92')
for radius, color in ((196, '#F3BFA2'), (150, '#FFF3E2'), (104, '#F3A58F'), (58, '#FFF3E2'), (22, '#E8857D')):
    target.fill(oval(0, -262, radius), color)
target.fill('M0,-458A196,196 0 0 1 0,-66A240,240 0 0 0 0,-458z', '#DD9F9F')
target.save('oops-valley-target', density=0.6)

# The boards beside the target in the background, full of holes.
boards = Layer(horizon, -470, 0.25)
boards.fill('M-340,-330H-216V-60H-300zM216,-330H340L300,-60H216z', '#EDB79F')
boards.dots([(-290, -290), (-244, -240), (-272, -180), (-236, -120), (-306, -230), (246, -300), (290, -250),
             (238, -190), (280, -140), (306, -300), (232, -90)],
            15, '#B97C8E')
boards.save('oops-valley-landmark')

walls = Layer(horizon, -520, 0.25)
for side in (-1, 1):
    def edge(*points):
        return polygon(*((x * side, y) for x, y in points))

    cliff = edge((1440, 0), (1440, -500), (1260, -484), (1180, -500), (1040, -470), (980, -430), (900, -420),
                 (860, -330), (800, -280), (790, -160), (720, -90), (700, 0))
    walls.fill(cliff, '#F6DDBD')
    walls.fill(edge((1180, -500), (1140, -380), (1060, -300), (1040, -180), (960, -60), (960, 0), (600, 0),
                    (600, -520)),
               '#D9B1A8', inside=cliff)
    walls.fill(edge((1440, -420), (700, -392), (700, -372), (1440, -396))
               + edge((1440, -250), (700, -236), (700, -216), (1440, -228)),
               '#FFEFD4', inside=cliff)
    # A scale of heights, painted on the chalk wall.
    for i in range(8):
        walls.line(f'M{1000 * side},{-60 - 50 * i}H{(1000 + (70 if i % 2 else 40)) * side}', 9, '#E8857D')
walls.fill('M-960,0V-96L-900,-136L-780,-136L-730,-96V0z', '#C98B6E')
walls.fill('M-980,-92L-908,-148H-772L-712,-92z', '#A96A66')
walls.fill('M-880,0V-64H-836V0z', '#7A4A5E')
for x, y in ((-1010, -16), (-964, -16), (-918, -16), (-988, -44), (-942, -44), (-722, -16), (-676, -16), (-700, -44)):
    walls.fill(oval(x, y, 27, 17), '#D9B98A')
walls.save_halves('oops-valley-walls', density=0.45)

low = Layer(horizon, -170, 0.1, below=40)
low.fill(wave(-110, 20, 700), '#C7E6A0')
chance = random.Random(4)
for x in range(LEFT - 100, RIGHT, 120):  # Stripes on the lawn.
    low.fill(f'M{x},-90L{x + 60},-90L{x + 10},200H{x - 90}z', '#B5DB8C', inside=wave(-110, 20, 700))
low.fill(wave(-44, 16, 520, phase=2), '#9ACB80')
low.dots([(chance.randint(LEFT, RIGHT), chance.randint(-30, 0)) for _ in range(70)], 7, '#FFF3B0')
low.save('oops-valley-low', density=0.45)

save_soil('oops-valley-soil', '#A06AD8', '#35207E')
rim_colors = ('#A6E04A', '#4AA84C', '#F2FFA6')
save_cliff('oops-valley-cliff', '#BBA0E0', '#35207E', rim_colors)
save_rim('oops-valley-rim', rim_colors, [(35, 48), (35, 36)] * 6, '#5B3AA0',
         marks=''.join(fill(f'M{60 * i},20h30v60h-30z', '#8BCF3F') for i in range(7)))
