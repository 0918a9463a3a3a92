"""Flags for matches in which two tanks of the same type meet, in the colours of their health bars: one ball for the
player, two for the opponent."""
from kit import *

for color, balls in (('blue', [(-84, -268)]), ('red', [(-110, -268), (-58, -268)])):
    pole = line('M0,6V-316', 24) + line('M0,6V-316', 9, lit('steel'))
    cloth = cel('M-4,-322L-172,-312Q-148,-268 -172,-224L-4,-214z', color, ink=10, rim=5, shade=9)
    save(f'side-flag-{color}', pole + cloth + dots(balls, 17, '#FFFFFF'), (-186, -334, 202, 350), (0, 0))
