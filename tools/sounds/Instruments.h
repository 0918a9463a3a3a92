#pragma once

#include "tools/sounds/Notes.h"
#include "tools/sounds/Signal.h"

#include <stdexcept>

namespace sounds {

/// The notes that an instrument plays, as a line "inst" of a recipe describes them.
struct Performance {
    const Line& line;
    const Song& song;
    double semitones = 0;  // Semitones that are added to the pitch of all notes.
    double timeFactor = 1;
};

/// Thrown if a recipe needs instruments, but this program was built without them.
struct NoInstruments : std::runtime_error {
    NoInstruments()
        : runtime_error("Install libfluidsynth-dev and fluid-soundfont-gm, and run cmake again") {}
};

std::vector<std::string> GetInstrumentNames();
Stereo PlayInstrument(const Performance& performance, Dice& dice);

}
