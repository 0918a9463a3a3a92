"""Masterpiece: a pot of paint with two huge brushes."""
from tank import *

hull = ('M36,236C18,226 18,196 26,172C36,146 60,138 96,136L330,128C384,126 416,150 424,182C430,210 420,234 396,238'
        'C380,196 330,186 296,206C280,216 270,236 256,240H204C190,236 180,210 156,200C116,186 74,206 62,240z')
spots = (dot(70, 172, 13, 'teal')
         + dot(118, 162, 10, 'yellow')
         + dot(226, 176, 16, 'cream')
         + dot(262, 156, 9, 'teal')
         + dot(300, 166, 12, 'yellow')
         + dot(190, 156, 8, 'blue'))


def brush(bristles, color, band):
    """A brush that stands upside down in the pot, with wet paint on its bristles."""
    return (cel('M-11,10L-9,-70H9L11,10z', 'wood', ink=9, shade=0, aside=-5)
            + cel(box(-19, -102, 38, 38, 5), 'steel', ink=9, shade=8)
            + cel(bristles, 'cream', ink=9, rim=4, shade=0, aside=-7,
                  over=fill('M-60,-220H60V-136Q40,-124 24,-138T-8,-134T-60,-140z', color)
                       + fill('M10,-220H60V-150H10z', shade(color))))


tank('masterpiece', 'pink', trunnion=(222, 100),
     belly=belly('M50,192H394V262Q220,276 64,262z'),
     hull=cel(hull, 'pink', shade=24, over=spots) + rivets((48, 206), (344, 160)),
     tower=cel('M82,48H238L232,146H88z', 'teal', shade=20,
               over=fill('M82,40H238V62Q226,86 214,62Q204,112 190,66Q180,84 168,64Q160,96 146,66Q130,80 120,62'
                         'Q108,104 98,62H82z',
                         'yellow'))
           + cel(box(70, 36, 180, 20, 9), 'steel', ink=9, shade=6),
     mantlet=cel(oval(0, 0, 31), 'teal', ink=9) + dot(0, 0, 9),
     round_brush=brush('M-19,-100C-44,-130 -26,-176 0,-196C26,-176 44,-130 19,-100z', 'pink', 'steel'),
     flat_brush=brush('M-19,-100L-36,-178Q-18,-190 0,-182T36,-180L19,-100z', 'blue', 'steel'),
     # The barrel is a paint roller.
     barrel=cel('M214,86H288V114H214z', 'steel', shade=10)
            + cel(box(278, 44, 68, 112, 16), 'cream', shade=26,
                  over=fill('M276,40H350V78Q336,96 324,78T300,80T276,76z', 'yellow'))
            + cel(oval(344, 100, 14, 50), 'yellow', ink=9, shade=10)
            + muzzle(345, 100, 30),
     blob=cel('M-30,4C-34,-20 -8,-30 4,-18C22,-28 36,-6 28,10C16,28 -24,26 -30,4z', 'teal', ink=8, rim=4, shade=8),
     frame=cel('M-250,-250H250V190H-250zM-206,-206V146H206V-206z', 'yellow', ink=12, shade=0,
               rim=0).replace('<path id', '<path clip-rule="evenodd" fill-rule="evenodd" id'),
     wheel=wheel('teal', bolts=6), small_wheel=wheel('yellow', bolts=4))
