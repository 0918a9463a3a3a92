"""False Alarm: a fire engine with a ladder and a siren. Its hose sprays fire."""
from tank import *

hull = 'M16,244L14,150Q16,134 34,133L352,126Q390,126 408,160L428,206L424,244Q220,252 16,244z'


def locker(x):
    return (outlined(box(x, 176, 66, 48, 6), 'steel', 7)
            + line(f'M{x + 10},188h46M{x + 10},200h46M{x + 10},212h46', 4, shade('steel')))


def rungs(first, last):
    return (cel(f'M{first},-12H{last}V-2H{first}zM{first},16H{last}V26H{first}z', 'steel', ink=7, rim=2, shade=3)
            + ''.join(line(f'M{x},0V16', 9) + line(f'M{x},0V16', 3, 'steel') for x in range(first + 18, last, 34)))


tank('false-alarm', 'red', trunnion=(224, 92),
     belly=belly('M30,214H412V284Q220,296 40,284z'),
     hull=cel(hull, 'red', shade=16, stripes=[('M0,148H440V162H0z', 'yellow')])
          + locker(44)
          + locker(120)
          + locker(196)
          + rivets((290, 190), (290, 216)),
     tower=cel('M70,146V52Q70,34 90,34H214Q236,34 242,52L256,146z', 'red', shade=22,
               stripes=[('M50,112H280V126H50z', 'yellow')])
           + outlined('M176,52H214L226,84H176z', '#CDEBEF', 7)
           + cel(oval(222, 96, 32), 'yellow', ink=9)
           + dot(222, 96, 9),
     # The brass nozzle of the hose.
     barrel=cel('M214,66L300,72V120L214,126z', 'yellow', shade=18)
            + cel(box(240, 56, 18, 80, 7), 'red', ink=8, shade=16)
            + cel('M296,50L342,40Q352,40 352,96T342,152L296,142z', 'yellow', shade=22)
            + muzzle(344, 96, 40),
     siren=(cel('M180,36V12Q180,-6 200,-6T220,12V36z', 'blue', ink=9, rim=4, shade=8)
            + cel(box(170, 28, 60, 14, 6), 'steel', ink=7, rim=3, shade=4),
            (200, 34)),
     siren_on=(dot(200, 12, 70, rim('blue'), opacity=0.45)
               + cel('M180,36V12Q180,-6 200,-6T220,12V36z', 'white', ink=9, rim=4, shade=8)
               + cel(box(170, 28, 60, 14, 6), 'steel', ink=7, rim=3, shade=4),
               (200, 34)),
     ladder=rungs(-230, 16),
     extension=at(0, 0, rungs(-120, 10), scale=(1, 0.8)),
     water=''.join(dot(x, y, r, 'blue', ink=7) for x, y, r in ((10, 0, 10), (34, 8, 13), (62, 26, 11), (84, 52, 9))),
     tyre=tyre('yellow', radius=88, knobs=12, hub='red'))
