"""Puppet Show: a tall puppet theatre with two curtains, between which the barrel comes out."""
from tank import *

hull = 'M24,170Q24,146 48,144L372,136Q412,136 424,168L428,216Q424,240 396,240L60,246Q28,244 24,214z'
zigzag = 'M64,-52L88,-88L112,-56L136,-92L160,-60L184,-92L208,-56L232,-88L256,-52V-20H64z'


def spoked(radius, spokes, color):
    return (dot(0, 0, radius - 5, 'wood', ink=10)
            + dot(0, 0, radius - 22, shade('rubber'), ink=6)
            + ''.join(at(0, 0, outlined(box(-6, -radius + 14, 12, 2 * radius - 28, 4), color, 5), 180 * i / spokes)
                      for i in range(spokes))
            + dot(0, 0, radius * 0.28, 'red', ink=7)
            + dot(0, 0, radius * 0.1))


def puppet(color, hair):
    return (cel('M-22,60L-16,0H16L22,60z', color, ink=8, shade=8)
            + cel(oval(0, -20, 24), '#FFD3B0', ink=8, rim=0, shade=0)
            + cel('M-24,-24C-26,-54 26,-54 24,-24C10,-32 -10,-32 -24,-24z', hair, ink=7, rim=3, shade=4)
            + dots([(-8, -18), (8, -18)], 4)
            + dot(0, -10, 6, 'red', ink=4)
            + line('M-8,-2Q0,5 8,-2', 4))


tank('puppet-show', 'yellow', trunnion=(224, 96),
     belly=belly('M44,214H406V268Q220,280 60,268z'),
     hull=cel(hull, 'yellow', shade=18, stripes=[('M0,166H440V180H0z', 'red')])
          + ''.join(fill(star(x, 210, 15), 'red') for x in (70, 124, 178, 232, 286, 340)),
     tower=cel('M72,-30H248V146H72z', 'yellow', shade=14)
           + outlined('M92,-8H228V104H92z', '#241343', 8)
           + ''.join(dot(x, 110, 8, rim('yellow'), ink=5) for x in (112, 142, 172, 202))
           + cel(zigzag, 'red', ink=9, shade=10)
           + dots([(88, -66), (136, -70), (184, -70), (232, -66)], 7, 'yellow'),
     curtain1=(cel('M92,-8H162V104Q140,96 126,106T92,104z', 'red', ink=8, shade=0, aside=-6,
                   over=line('M108,-10V110M124,-10V110M142,-10V110', 5, shade('red'))),
               (92, 40)),
     curtain2=(cel('M228,-8H158V104Q180,96 194,106T228,104z', 'red', ink=8, shade=0, aside=-6,
                   over=line('M212,-10V110M196,-10V110M178,-10V110', 5, shade('red'))),
               (228, 40)),
     puppet1=puppet('blue', 'yellow'), puppet2=puppet('green', 'purple'),
     mantlet=cel(oval(0, 0, 30), 'yellow', ink=9) + dot(0, 0, 9),
     barrel=cel('M216,72H300V120H216z', 'wood', shade=16)
            + cel(box(246, 62, 20, 68, 9), 'wood', ink=8, shade=16)
            + cel(box(276, 62, 20, 68, 9), 'wood', ink=8, shade=16)
            + cel('M304,58L338,50Q350,50 350,96T338,142L304,134z', 'red', shade=20)
            + muzzle(342, 96, 36),
     wheel=spoked(78, 6, 'yellow'), small_wheel=spoked(50, 4, 'yellow'))
