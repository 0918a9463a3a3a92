"""Turns drawings into PNG pictures."""
import shutil
import subprocess
import sys
import tempfile
from pathlib import Path


def save(png, svg, folder=None):
    """Saves an SVG text as a PNG file. If the SVG contains pictures, they have to be in the folder."""
    if not shutil.which('rsvg-convert'):
        sys.exit('rsvg-convert is missing. Install it with tools/build/install.sh')
    with tempfile.NamedTemporaryFile('w', suffix='.svg', dir=folder) as file:
        file.write(svg)
        file.flush()
        subprocess.run(['rsvg-convert', '--unlimited', '-o', png, file.name], check=True)
    print(png)
