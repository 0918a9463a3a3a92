#pragma once

#include "tools/sounds/Recipe.h"
#include "tools/sounds/Signal.h"

#include <string>

namespace sounds {

struct Measurement {
    double seconds = 0;
    double peak = 0;       // The highest level in dB.
    double loudness = 0;   // The loudness in LUFS, as ears hear it.
    double attack = 0;     // Milliseconds until the sound has half of its highest loudness.
    double lowShare = 0;   // Percent of the sound that is below 200 Hz.
    double highShare = 0;  // Percent of the sound that is above 3000 Hz.
    // How many dB quieter the sound is on a small speaker, which plays nothing below 250 Hz.
    double smallSpeaker = 0;
    // The jump from the end of a loop to its start, compared with other jumps nearby, in dB.
    double seam = -99;
    std::vector<float> print;  // The loudness of all bands, to compare the sound with others.
};

Measurement Measure(const Sound& sound);
double GetSeam(const Sound& loop);

/// Returns how much two sounds differ, in dB. Sounds are hard to tell apart below 6.
double GetDistance(const Measurement& a, const Measurement& b);

/// Lists the limits of its class that a sound breaks. Empty if there are none.
std::string FindFault(const Measurement& measurement, const Line& limits, double kilobytes);

/// Returns the strength of each frequency around a moment, from 0 up to half the sample rate.
std::vector<double> GetSpectrum(const Buffer& buffer, double seconds, std::size_t size);

Buffer ToMono(const Stereo& signal);

}
