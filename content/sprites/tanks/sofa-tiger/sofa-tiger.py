"""Sofa Tiger: a cat with two pointed ears and a long raised tail. It has no face except the lamps."""
from tank import *

hull = 'M22,218C4,176 30,138 92,134L330,126C392,124 432,158 428,200C424,236 396,248 360,246H84C50,248 32,240 22,218z'


def stripe(x, y, size=1.0):
    return at(x, y, fill('M-12,-6C-10,30 -2,56 2,62C8,50 14,24 14,-6z', 'rubber'), scale=size)


tank('sofa-tiger', 'orange', trunnion=(222, 106),
     belly=belly('M60,210H392V270Q220,284 70,270z'),
     hull=cel(hull, 'orange', shade=24,
              over=stripe(70, 134)
                   + stripe(112, 130, 0.8)
                   + stripe(154, 128)
                   + stripe(270, 124, 0.9)
                   + stripe(312, 122, 0.7)
                   + fill('M100,232Q220,196 340,232V260H100z', 'cream')),
     tower=cel('M78,146C60,80 104,44 164,42C226,42 262,84 252,146z', 'orange', shade=22,
               over=stripe(132, 40, 0.7) + stripe(164, 36, 0.9) + stripe(196, 40, 0.7))
           + cel(oval(222, 106, 32), 'cream', ink=9)
           + dot(222, 106, 9),
     ear1=(cel('M84,88L74,0Q76,-12 90,-4L150,46z', 'orange', ink=9, shade=0,
               over=fill('M94,66L88,18L126,44z', 'pink')),
           (112, 70)),
     ear2=(cel('M246,84L250,-4Q248,-16 234,-6L178,44z', 'orange', ink=9, shade=0,
               over=fill('M236,60L236,14L202,42z', 'pink')),
           (212, 66)),
     tail=line('M0,0C-60,-10 -64,-90 -34,-138C-20,-160 4,-164 8,-184', 44)
          + line('M0,0C-60,-10 -64,-90 -34,-138C-20,-160 4,-164 8,-184', 26, 'orange')
          + line('M0,0C-60,-10 -64,-90 -34,-138C-20,-160 4,-164 8,-184', 26, 'rubber', dash='14 26')
          + line('M4,-164Q6,-172 8,-184', 26, 'rubber'),
     fat_tail=line('M0,0C-60,-10 -64,-90 -34,-138C-20,-160 4,-164 8,-184', 72)
              + line('M0,0C-60,-10 -64,-90 -34,-138C-20,-160 4,-164 8,-184', 52, 'orange')
              + line('M0,0C-60,-10 -64,-90 -34,-138C-20,-160 4,-164 8,-184', 52, 'rubber', dash='14 26'),
     barrel=cel('M216,76H306V136H216z', 'orange', shade=18,
                over=fill('M236,60H250V150H236zM268,60H282V150H268z', 'rubber'))
            + cel('M296,62L328,60Q342,60 342,106T328,152L296,150z', 'cream', shade=22)
            + muzzle(332, 106, 34)
            + cel(box(292, 136, 40, 14, 7), 'red', ink=7, rim=3, shade=4)
            + cel(oval(312, 160, 14), 'yellow', ink=7, rim=3, shade=5)
            + line('M304,162H320', 4),
     paw=dot(0, 0, 56, 'orange', ink=10)
         + ring(0, 0, 43, 6, rim('orange'))
         + dot(0, 10, 16, 'pink', ink=7)
         + ''.join(dot(*around(0, 10, 32, turn), 8, 'pink', ink=6) for turn in (-150, -105, -75, -30)))
