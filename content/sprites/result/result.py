"""The garage after a match: the door, and the light behind the winner. The blocks on which the tanks stand are in
menu/buttons.py."""
from kit import *

ARCH = 'M-390,0V-330C-390,-520 -210,-640 0,-640C210,-640 390,-520 390,-330V0'

save('result-door', fill(f'{ARCH}z', '#9EDCE0') + line(ARCH, 44) + line(ARCH, 26, 'yellow') + line(ARCH, 30, dash='34 34'),
     (-420, -670, 840, 680), pivot=(0, 0))

# The rays of light behind the tank. They turn, so they have to stay inside the frame of the door at any angle.
RAYS = range(0, 360, 24)
save('result-rays',
     ''.join(fill(polygon(around(0, 0, 180, turn - 3), around(0, 0, 352, turn + 6), around(0, 0, 180, turn + 15)),
                  '#FFF8D8', 0.6)
             for turn in RAYS)
     + dot(0, 0, 250, '#FFF8D8', opacity=0.55)
     + dot(0, 0, 190, '#FFFCEB', opacity=0.8),
     (-360, -360, 720, 720), pivot=(0, 0), density=0.7)

# The tank's shadow, which stays on the block while the tank hops.
save('result-shadow', fill(oval(0, 0, 150, 10), INK, 0.4), (-154, -14, 308, 28), pivot=(0, 0))

# The hole in the floor through which the coin thief comes.
save('result-hole', fill(oval(0, 0, 66, 17), INK), (-70, -20, 140, 40), pivot=(0, 0))
save('result-hole-rim',
     fill('M-66,0A66,17 0 0 0 66,0L66,26H-66z', '#E88A4C')
     + line('M-66,0A66,17 0 0 0 66,0', 9)
     + ''.join(cel(polygon(*(around(x, y, size, turn + 72 * i) for i in range(5))), 'orange', ink=6, shade=6, rim=3)
               for x, y, size, turn in ((-72, 10, 16, 10), (-40, 24, 12, 50), (74, 14, 14, 80))),
     (-100, -10, 200, 56), pivot=(0, 0))
