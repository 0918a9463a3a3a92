"""A large and a small picture of each tank, put together from its parts."""
import skeleton
from kit import *

for file in sorted(skeleton.FOLDER.glob('*.yaml')):
    if 'base: tank\n' in file.read_text():
        name = file.stem
        save(f'tank-{name}', skeleton.pose(name), (-30, -110, 500, 464), (220, 340), density=0.72)
        # Fewer and thicker lines for a portrait of 100 pixels.
        save(f'tank-{name}-small', bold(skeleton.pose(name)), (-30, -110, 500, 464), (220, 130), density=0.256)
