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
sign('check', stroke('M-22,2L-6,18L22,-16', 15))
sign('pause', stroke('M-12,-16V16M12,-16V16', 15))
sign('play', outlined('M-14,-22L20,0L-14,22z', White, 0) + stroke('M-14,-20L18,0L-14,20z', 10))
sign('leave', stroke('M0,-24H-22V24H0', 11) + stroke('M-4,0H24M12,-13L25,0L12,13', 11))
sign('question', stroke('M-12,-12A13,13 0 1 1 6,0Q0,3 0,10', 12) + dot(0, 25, 7.5, White))
sign('gear', fill(cog(0, 0, 32, 8), White) + dot(0, 0, 10, shade('blue')))
sign('video', fill(box(-30, -20, 40, 40, 8), White) + fill('M14,-6L30,-18V18L14,6z', White))
sign('swap', stroke('M-22,-10H16M6,-20L18,-10L6,0M22,12H-16M-6,2L-18,12L-6,22', 8))

cross = 'M0,-64V-28M0,28V64M-64,0H-28M28,0H64'
save('icon-aim', ring(0, 0, 44, 22) + line(cross, 22) + ring(0, 0, 44, 10, White) + line(cross, 10, White)
     + dot(0, 0, 9, White, ink=5), (-75, -75, 150, 150))

# Arrows that point at tanks and other things in the battle.
arrow = 'M-20,-28H20V2H40L0,40L-40,2H-20z'
for name, color in (('here', 'yellow'), ('here-blue', 'blue'), ('here-red', 'red')):
    save(f'icon-{name}', cel(arrow, color, ink=8, rim=4, shade=8), (-50, -40, 100, 90), pivot=(0, 0))
save('pointer-red',
     cel('M-30,-26Q-38,0 -30,26L36,4Q42,0 36,-4z', 'red', ink=8, rim=4, shade=8),
     (-46, -38, 96, 76), pivot=(0, 0))

# A target, which hangs over the opponent while the player aims.
save('icon-target', cel(oval(0, 0, 52), 'red', ink=8, rim=4, shade=8)
     + ring(0, 0, 34, 10, 'cream') + ring(0, 0, 13, 12, 'cream'), (-58, -58, 116, 116))
