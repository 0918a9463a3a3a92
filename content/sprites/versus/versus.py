"""Two banners that crash into each other before a match, and the star between them."""
from kit import *

def stripes(color, flip=False):
    lines = ''.join(line(f'M{x},{y}h{length}', width, rim(color), opacity=0.35)
                    for x, y, length, width in ((-40, 62, 380, 10), (20, 104, 260, 7), (-40, 214, 310, 10), (80, 176, 200, 7)))
    return at(380, 0, lines, flip=True) if flip else lines


save('versus-blue', cel('M-30,10H380L300,270H-30z', 'blue', ink=11, rim=8, shade=24, over=stripes('blue')),
     (0, 0, 396, 286), borders=(30, 0, 200, 0))
save('versus-red', cel('M410,10H80L0,270H410z', 'red', ink=11, rim=8, shade=24, over=stripes('red', flip=True)),
     (-16, 0, 396, 286), borders=(200, 0, 30, 0))
save('versus-star',
     cel(star(0, 0, 150, 0.74, 12, -80), 'yellow', ink=11, rim=8, shade=20)
     + fill(star(0, 0, 104, 0.8, 12, -80), '#FFF8B8', 0.8),
     (-170, -170, 340, 340), pivot=(0, 0))
