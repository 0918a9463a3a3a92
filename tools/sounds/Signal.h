#pragma once

#include <cmath>
#include <cstdint>
#include <functional>
#include <numbers>
#include <vector>

namespace sounds {

constexpr int Rate = 44100;
constexpr double Pi = std::numbers::pi;

using Buffer = std::vector<float>;

struct Stereo {
    Buffer left;
    Buffer right;

    std::size_t GetSize() const { return left.size(); }
    void Resize(std::size_t size);
    void Grow(std::size_t size);  ///< Makes the signal at least this number of samples long.
    double GetPeak() const;
};

/// A finished sound, of one or two channels.
struct Sound {
    Stereo signal;
    int channels = 1;
    bool isLoop = false;
    double reduction = 0;  // The largest reduction by the limiter, in dB.
};

/// Random numbers that are the same on every computer.
class Dice {
public:
    explicit Dice(std::uint64_t seed) : _state(seed) {}
    double Share() { return double(Next() >> 11) * 0x1p-53; }  ///< Returns a random number from 0 to 1.
    double Swing() { return Share() * 2 - 1; }                 ///< Returns a random number from -1 to 1.

private:
    std::uint64_t Next();
    std::uint64_t _state;
};

double FromDecibels(double decibels);
double ToDecibels(double factor);

/// A filter whose frequency can change while it runs.
class Filter {
public:
    struct Output {
        double low, band, high;
    };
    void Set(double frequency, double q);
    Output Run(double input);

private:
    double _first = 0;
    double _second = 0;
    double _gain = 0;
    double _damping = 1;
    double _frequency = -1;
};

enum class Pass { Low, Band, High };
void ApplyFilter(Buffer& buffer, Pass pass, double frequency, double q = 0.707);
void ApplyFilter(Buffer& buffer, Pass pass, const std::function<double(double seconds)>& frequency, double q);

/// Distorts a sound softly, as if it were this much too loud for an amplifier. Doesn't change its peak.
void ApplyDrive(Buffer& buffer, double decibels);

/// Adds the echoes of a room. "seconds" is the time in which they lose 60 dB. The damping, from 0 to 1, makes
/// high tones fade faster. Nothing in the room changes with time, so loops stay exact.
Stereo MakeRoom(const Stereo& input, double seconds, double damping);

/// Returns the loudness in LUFS: the mean if isMean is true, and otherwise that of the loudest 400 ms.
double GetLoudness(const Stereo& signal, int channels, bool isMean);

/// Reduces peaks above a ceiling (1 is full scale), beginning 2 ms before each. Returns the largest reduction
/// in dB.
double ApplyLimiter(Stereo& signal, double ceiling, bool isLoop);

}
