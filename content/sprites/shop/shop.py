"""Drawings on the cards of the shop and of chests, and the rail of the shop's awning."""
from kit import *

# A white square and a white disc, to which the game gives a colour.
save('flat', fill('M0,0H16V16H0z', '#FFFFFF'), (0, 0, 16, 16), borders=(4, 4, 4, 4))
save('disc', dot(128, 128, 126, '#FFFFFF'), (0, 0, 256, 256), density=1.4)

save('shop-rail', fill('M0,0H32V9H0z', INK) + fill('M0,11H32V17H0z', '#FFFFFF', 0.6), (0, 0, 32, 17), repeats=True)
save('shop-shadow', fill(oval(110, 10, 110, 9), INK, 0.35), (0, 0, 220, 20), density=0.5)

# What remains of the cards of a chest when they rush by.
save('reel-blur',
     fill('M0,3H32V333H0z', INK)
     + fill('M0,13H32V21H0z', '#9C93D6')      # The upper edge of the cards.
     + fill('M0,28H32V294H0z', '#8069A6')
     + fill('M0,28H32V62H0z', '#9480B4')
     + fill('M0,84H32V96H0z', '#9480B4')
     + fill('M0,124H32V150H0z', '#7468B4')
     + fill('M0,172H32V184H0z', '#A07CA6')
     + fill('M0,204H32V214H0z', '#7468B4')
     + fill('M0,230H32V252H0z', '#B091A2')    # Mostly names and numbers.
     + fill('M0,270H32V294H0z', '#9480B4')
     + fill('M0,301H32V310H0z', '#8A81CC')    # The lower edge.
     + fill('M0,310H32V323H0z', '#6A50A6'),
     (0, 0, 32, 336), repeats=True)
