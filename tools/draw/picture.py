"""Turns drawings into pictures to look at."""
import shutil
import subprocess
import sys
import tempfile
from pathlib import Path


def save(png, svg, folder=None):
    """Pictures that the drawing shows must lie in the folder."""
    if not shutil.which('rsvg-convert'):
        sys.exit('This takes rsvg-convert: tools/build/install.sh installs it')
    with tempfile.NamedTemporaryFile('w', suffix='.svg', dir=folder) as file:
        file.write(svg)
        file.flush()
        subprocess.run(['rsvg-convert', '--unlimited', '-o', png, file.name], check=True)
    print(png)
