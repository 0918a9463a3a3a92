"""Granny Bass: a gramophone. Its horn is the barrel, with the widest mouth of all tanks."""
from tank import *

hull = 'M20,212L26,172Q30,152 54,152L360,144Q404,144 418,172L428,204Q430,226 404,228L48,236Q20,236 20,212z'
lace = ''.join(oval(x, 236, 17, 15) for x in range(40, 420, 30))


def record(radius, color):
    return (dot(0, 0, radius, 'rubber', ink=10)
            + ring(0, 0, radius * 0.8, 3, rim('rubber'))
            + ring(0, 0, radius * 0.64, 3, rim('rubber'))
            + dot(0, 0, radius * 0.42, color, ink=6)
            + dot(0, 0, radius * 0.1)
            + line(f'M{radius * 0.22:g},{-radius * 0.12:g}L{radius * 0.34:g},{-radius * 0.2:g}', 5, '#FFFFFF'))


tank('granny-bass', 'teal', trunnion=(208, 60),
     belly=belly('M44,214H398V270Q220,282 60,270z'),
     hull=outlined(lace, 'cream', 8)
          + fill(lace, 'cream')
          + dots([(x, 238) for x in range(40, 420, 30)], 4)
          + cel(hull, 'teal', shade=18, over=line('M40,182Q220,168 410,180', 6, rim('teal'))),
     tower=cel(box(66, 84, 196, 66, 8), 'wood', shade=16, over=line('M84,104H244', 5, shade('wood')))
           + cel(box(54, 70, 220, 22, 8), 'wood', ink=9, shade=7)
           + cel(oval(126, 118, 14), 'yellow', ink=7, rim=3, shade=5)
           + line('M66,120H36V98', 15)
           + line('M66,120H36V98', 6, 'steel')
           + dot(36, 94, 10, 'red', ink=7),
     record=at(0, 0, record(74, 'red'), scale=(1, 0.3)),
     arm=line('M0,0V-34Q0,-44 -12,-44H-58', 19)
         + line('M0,0V-34Q0,-44 -12,-44H-58', 8, 'yellow')
         + dot(0, 0, 11, 'yellow', ink=7),
     # The barrel is a horn, 150 wide at its mouth.
     barrel=cel('M196,44C240,46 262,38 284,10C300,-12 322,-22 344,-22V142C322,142 300,132 284,110'
                'C262,82 240,74 196,76z',
                'yellow', shade=30,
                over=line('M250,38Q262,60 250,82M290,0Q316,60 290,120', 6, shade('yellow')))
            + cel('M336,-26Q360,-26 360,60T336,146Q326,146 326,60T336,-26z', 'yellow', ink=9, shade=20)
            + muzzle(342, 60, 72),
     wheel=record(58, 'yellow'), small_wheel=record(58, 'red'))
