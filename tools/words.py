"""What all our scripts do with their command line."""
import sys


def read_words(help_text, least=0):
    """Ends with the help if it is asked for, or if there are too few words."""
    words = sys.argv[1:]
    if '--help' in words:
        print(help_text.strip())
        sys.exit()
    if len(words) < least:
        sys.exit(help_text.strip())
    return words
