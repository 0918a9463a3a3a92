"""The line between the two halves of the window in which two players choose their tanks."""
from kit import *

# So long that it also reaches the upper edge of a nearly square screen.
seam = 'M375,-20L110,1220'
save('duel-seam', fill('M200,0H371L200,801z', 'blue') + fill('M200,1200H114L200,799z', 'red')
     + line(seam, 24) + line(seam, 12, 'yellow'), (102, 0, 281, 1200), pivot=(200, 1200))
