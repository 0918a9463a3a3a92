"""Reads the command line for all scripts."""
import sys


def read_words(help_text, least=0):
    """Returns the words of the command line. Prints the help and ends the script if somebody asks for the help, or if
    there are too few words."""
    words = sys.argv[1:]
    if '--help' in words:
        print(help_text.strip())
        sys.exit()
    if len(words) < least:
        sys.exit(help_text.strip())
    return words
