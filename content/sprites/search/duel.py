"""The line between the two halves of the window in which two players choose their tanks."""
from kit import *

# So long that it also reaches the upper edge of a nearly square screen. The triangles overlap the halves, because a thin
# line would otherwise show between them.
seam = 'M375,-20L110,1220'
save('duel-seam', fill('M196,0H371L200,801H196z', 'blue') + fill('M204,1200H114L200,799H204z', 'red')
     + line(seam, 24) + line(seam, 12, 'yellow'), (101, 0, 282, 1200), pivot=(200, 1200))
