"""Countdown: a thick toy rocket that stands upright and never starts."""
from tank import *

hull = 'M18,214L24,160Q28,146 44,146L398,138Q416,138 418,154L426,208Q426,224 410,226L34,232Q18,232 18,214z'
body = 'M92,140C70,60 90,-40 160,-106C230,-40 250,60 228,140z'


tank('countdown', 'orange', trunnion=(224, 92),
     # The tank drives on two short tracks, one in front of the other.
     track='M58,226H166A46,46 0 0 1 166,322H58A46,46 0 0 1 58,226zM286,226H388A46,46 0 0 1 388,322H286'
           'A46,46 0 0 1 286,226z',
     hull=under('M30,224H412L400,250H44z')
          + cel(hull, 'steel', shade=16,
                over=''.join(fill(f'M{x},206H{x + 26}L{x + 10},236H{x - 16}z', 'yellow')
                             for x in range(200, 460, 52)))
          + outlined(box(58, 166, 124, 40, 8), '#241343', 7),
     tower=cel('M96,60L40,112V150H104zM224,60L280,112V150H216z', 'orange', shade=12)
           + cel(body, 'cream', shade=0, aside=-26, rim=6,
                 over=fill('M0,-140H300V-34Q160,-54 0,-34z', 'orange')
                      + fill('M168,-140H300V-30L190,-46z', shade('orange'))
                      + line('M60,-34Q160,-54 260,-34', 7)
                      + line('M60,112Q160,94 260,112', 7))
           + cel(oval(224, 92, 34), 'steel', ink=9)
           + dot(224, 92, 23, shade('blue'), ink=6),
     light=dot(0, 0, 13, 'yellow', ink=7) + dot(-4, -4, 4, '#FFFFFF'),
     barrel=cel('M214,64L302,60V124H214z', 'steel', shade=18)
            + cel('M292,46L330,44Q346,44 346,92T330,140L292,138z', 'orange', shade=22)
            + muzzle(334, 92, 34),
     fire=cel('M-44,-6C-40,30 -20,40 -14,84C-2,70 0,60 2,54C8,64 12,72 18,88C24,46 42,30 44,-6z', 'orange', ink=9,
              rim=0, shade=0,
              over=fill('M-26,-10C-22,20 -8,30 0,52C10,30 24,20 26,-10z', 'yellow')),
     wheel=wheel('orange', bolts=4))
