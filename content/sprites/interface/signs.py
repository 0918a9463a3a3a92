"""White signs for buttons without a word."""
from kit import *

White = '#FFFFFF'


def sign(name, body, size=72):
    save(f'icon-{name}', body, (-size / 2, -size / 2, size, size))


def stroke(path, width=13):
    return line(path, width, White)


sign('back', stroke('M8,-22L-18,0L8,22M-16,0H20', 14))
sign('next', stroke('M-12,-24L12,0L-12,24', 16))
sign('previous', stroke('M12,-24L-12,0L12,24', 16))
sign('up', stroke('M-22,10L0,-12L22,10', 16))
sign('down', stroke('M-22,-10L0,12L22,-10', 16))
sign('close', stroke('M-18,-18L18,18M18,-18L-18,18', 16))
sign('plus', stroke('M0,-20V20M-20,0H20', 14))
sign('minus', stroke('M-20,0H20', 14))
sign('check', stroke('M-22,2L-6,18L22,-16', 15))
sign('pause', stroke('M-12,-16V16M12,-16V16', 15))
sign('play', outlined('M-14,-22L20,0L-14,22z', White, 0) + stroke('M-14,-20L18,0L-14,20z', 10))
sign('restart', stroke('M20,-12A24,24 0 1 0 24,6', 12) + fill('M30,-30L28,0L2,-10z', White))
sign('home', stroke('M-26,0L0,-24L26,0', 12) + fill('M-19,2L0,-16L19,2V26H7V10H-7V26H-19z', White))
sign('leave', stroke('M0,-24H-22V24H0', 11) + stroke('M-4,0H24M12,-13L25,0L12,13', 11))
sign('menu', stroke('M-22,-16H22M-22,0H22M-22,16H22', 11))
sign('question', stroke('M-12,-12A13,13 0 1 1 6,0Q0,3 0,10', 12) + dot(0, 25, 7.5, White))
sign('information', stroke('M0,-4V22', 13) + dot(0, -23, 8, White))
sign('exclamation', stroke('M0,-22V4', 14) + dot(0, 22, 8, White))
sign('gear', fill(cog(0, 0, 32, 8), White) + dot(0, 0, 10, shade('blue')))
sign('video', fill(box(-30, -20, 40, 40, 8), White) + fill('M14,-6L30,-18V18L14,6z', White))
sign('share', stroke('M-14,0L14,-17M-14,0L14,17', 7) + dot(-16, 0, 10, White) + dot(16, -18, 10, White) + dot(16, 18, 10, White))
sign('edit', at(0, 0, fill('M-7,-28H7V14L0,28L-7,14z', White) + line('M-7,-17H7', 4, shade('blue')), 40))
sign('wind', line('M-24,-4h34a8,8 0 1 0 -8,-8M-30,8h54a8,8 0 1 1 -8,8', 6, '#CDBBF5'))
sign('wind-arrow', stroke('M4,-11L-8,0L4,11', 9))
sign('swap', stroke('M-22,-10H16M6,-20L18,-10L6,0M22,12H-16M-6,2L-18,12L-6,22', 8))
sign('speaker', fill('M-28,-9H-16L0,-24V24L-16,9H-28z', White) + stroke('M12,-12Q20,0 12,12M21,-21Q35,0 21,21', 7))
sign('speaker-off', fill('M-28,-9H-16L0,-24V24L-16,9H-28z', White) + stroke('M13,-10L31,10M31,-10L13,10', 8))
sign('note', stroke('M-8,18V-20L20,-26V12', 8) + dot(-15, 19, 10, White) + dot(13, 13, 10, White))
sign('shake', stroke('M-27,-9V9M27,-9V9', 7) + fill(box(-14, -25, 28, 50, 7), White) + line('M-4,17H4', 5, shade('blue')))
sign('bell', fill('M-23,15Q-15,7 -15,-6A15,16 0 0 1 15,-6Q15,7 23,15z', White) + dot(0, 20, 7, White) + stroke('M0,-25V-20', 7))

cross = 'M0,-64V-28M0,28V64M-64,0H-28M28,0H64'
save('icon-aim', ring(0, 0, 44, 22) + line(cross, 22) + ring(0, 0, 44, 10, White) + line(cross, 10, White)
     + dot(0, 0, 9, White, ink=5), (-75, -75, 150, 150))

# Arrows that point at tanks and other things in the battle.
arrow = 'M-20,-28H20V2H40L0,40L-40,2H-20z'
for name, color in (('here', 'yellow'), ('here-blue', 'blue'), ('here-red', 'red')):
    save(f'icon-{name}', cel(arrow, color, ink=8, rim=4, shade=8), (-50, -40, 100, 90), pivot=(0, 0))
for color in ('blue', 'red', 'yellow'):
    save(f'pointer-{color}',
         cel('M-30,-26Q-38,0 -30,26L36,4Q42,0 36,-4z', color, ink=8, rim=4, shade=8),
         (-46, -38, 96, 76), pivot=(0, 0))
