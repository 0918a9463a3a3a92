#pragma once

#include "tools/sounds/Recipe.h"
#include "tools/sounds/Signal.h"

#include <string>

namespace sounds {

/// What can be said about a sound without hearing it.
struct Measurement {
    double seconds = 0;
    double peak = 0;           // dB
    double loudness = 0;       // LUFS
    double attack = 0;         // Milliseconds until it is half as loud as it gets.
    double lowShare = 0;       // Percent below 200 Hz.
    double highShare = 0;      // Percent above 3000 Hz.
    double smallSpeaker = 0;   // dB lost without all that is below 250 Hz.
    double seam = -99;         // dB: the jump from the end of a loop to its start, against those around it.
    std::vector<float> print;  // To compare it with others.
};

Measurement Measure(const Sound& sound);
double GetSeam(const Sound& loop);

/// How much two sounds differ, in dB. Below 6 they are hard to tell apart.
double GetDistance(const Measurement& a, const Measurement& b);

/// What is wrong with a sound by the limits of its class; empty if nothing is.
std::string FindFault(const Measurement& measurement, const Line& limits, double kilobytes);

/// The strength of each frequency around a moment, from 0 up to half the rate.
std::vector<double> GetSpectrum(const Buffer& buffer, double seconds, std::size_t size);

Buffer ToMono(const Stereo& signal);

}
