"""Drawings on the cards of the shop and of chests, and the rail of the shop's awning."""
from kit import *

# A white square and a white disc, to which the game gives a colour.
save('flat', fill('M0,0H16V16H0z', '#FFFFFF'), (0, 0, 16, 16), borders=(4, 4, 4, 4))
save('disc', dot(128, 128, 126, '#FFFFFF'), (0, 0, 256, 256), density=1.4)

save('shop-rail', fill('M0,0H32V9H0z', INK) + fill('M0,11H32V17H0z', '#FFFFFF', 0.6), (0, 0, 32, 17), repeats=True)
save('shop-shadow', fill(oval(110, 10, 110, 9), INK, 0.35), (0, 0, 220, 20), density=0.5)
