"""The line between the two halves of the window in which two players choose their tanks."""
from kit import *

seam = 'M190,-20L10,820'
save('duel-seam', fill('M100,0H186L100,401z', 'blue') + fill('M100,800H14L100,399z', 'red')
     + line(seam, 24) + line(seam, 12, 'yellow'), (0, 0, 200, 800), pivot=(100, 800))
