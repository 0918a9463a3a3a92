"""The arrow that points at the toy tank on the story map."""
from kit import *

save('map-arrow', cel('M-20,-28L20,-28L20,2L40,2L0,40L-40,2L-20,2z', 'yellow', ink=8, rim=4, shade=8), (-50, -38, 100, 86))
