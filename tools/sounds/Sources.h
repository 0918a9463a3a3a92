#pragma once

#include "tools/sounds/Recipe.h"
#include "tools/sounds/Signal.h"

namespace sounds {

/// Changes to the values of one line of a recipe, from "use", from a repetition or from a variant.
struct Setting {
    double semitones = 0;
    double timeFactor = 1;
    double gain = 1;
    double start = 0;  // Seconds from the beginning of the whole sound.
    std::uint64_t seed = 0;
    std::size_t loop = 0;  // The number of samples in a loop, or 0 if the sound is no loop.

    double GetPitch() const { return std::pow(2, semitones / 12); }

    /// Returns the nearest frequency that fits into the loop a whole number of times.
    double Fit(double hertz) const;
};

/// Computes the sound of a line: a tone, noise, grain, hit or voice. If goesRound is true, the sound fills
/// the whole loop without a seam.
Buffer MakeSource(const Line& line, const Setting& setting, std::size_t size, bool goesRound, Dice dice);

}
