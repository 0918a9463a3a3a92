"""The star between the names of two opponents."""
from kit import *

save('versus-star',
     cel(star(0, 0, 150, 0.74, 12, -80), 'yellow', ink=11, rim=8, shade=20)
     + fill(star(0, 0, 104, 0.8, 12, -80), '#FFF8B8', 0.8),
     (-170, -170, 340, 340), pivot=(0, 0))
