#pragma once

#include "tools/sounds/Notes.h"
#include "tools/sounds/Signal.h"

namespace sounds {

/// What an "inst" line asks for.
struct Performance {
    const Line& line;
    const Song& song;
    double semitones = 0;  // Added to all keys.
    double timeFactor = 1;
};

/// Whether this program was built with the instruments, and can make sounds and not only check them.
bool HasInstruments();

std::vector<std::string> GetInstrumentNames();
Stereo PlayInstrument(const Performance& performance, Dice& dice);

}
