#pragma once

#include "tools/sounds/Recipe.h"
#include "tools/sounds/Signal.h"

namespace sounds {

/// What a line's own values are changed by: by "use", by a repetition, by a variant of the sound.
struct Setting {
    double semitones = 0;
    double timeFactor = 1;
    double gain = 1;
    double start = 0;  // Seconds.
    std::uint64_t seed = 0;
    std::size_t loop = 0;  // Samples of a loop, or 0.

    double GetPitch() const { return std::pow(2, semitones / 12); }

    /// In a loop, a rate that fits into it a whole number of times.
    double Fit(double hertz) const;
};

/// Computes a tone, noise, grain, hit or voice. One that goes round fills the whole loop without a seam.
Buffer MakeSource(const Line& line, const Setting& setting, std::size_t size, bool goesRound, Dice dice);

}
