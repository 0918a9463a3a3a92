#pragma once

#include "tools/sounds/Notes.h"
#include "tools/sounds/Signal.h"

#include <stdexcept>

namespace sounds {

/// What an "inst" line asks for.
struct Performance {
    const Line& line;
    const Song& song;
    double semitones = 0;  // Added to all keys.
    double timeFactor = 1;
};

/// A recipe asks for them, and this program was built without.
struct NoInstruments : std::runtime_error {
    NoInstruments()
        : runtime_error("Install libfluidsynth-dev and fluid-soundfont-gm, and run cmake again") {}
};

std::vector<std::string> GetInstrumentNames();
Stereo PlayInstrument(const Performance& performance, Dice& dice);

}
