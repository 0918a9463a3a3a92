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
    void Grow(std::size_t size);  ///< Makes it at least that long.
    double GetPeak() const;
};

/// A sound that is ready to be written.
struct Sound {
    Stereo signal;
    int channels = 1;
    bool isLoop = false;
    double reduction = 0;  // The most that the limiter took away, in dB.
};

/// The same numbers on every machine.
class Dice {
public:
    explicit Dice(std::uint64_t seed) : _state(seed) {}
    double Share() { return double(Next() >> 11) * 0x1p-53; }  ///< From 0 to 1.
    double Swing() { return Share() * 2 - 1; }                 ///< From -1 to 1.

private:
    std::uint64_t Next();
    std::uint64_t _state;
};

double FromDecibels(double decibels);
double ToDecibels(double factor);

/// A filter that stays stable while its frequency moves.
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

/// Soft clipping that keeps the peak.
void ApplyDrive(Buffer& buffer, double decibels);

/// A room without moving parts, so that loops stay exact. Seconds until an echo has lost 60 dB.
Stereo MakeRoom(const Stereo& input, double seconds, double damping);

/// The loudest 400 ms as ears judge them (ITU-R BS.1770), or the mean of all.
double GetLoudness(const Stereo& signal, int channels, bool isMean);

/// Holds peaks down 2 ms before they come. Returns the largest reduction in dB.
double ApplyLimiter(Stereo& signal, double ceiling, bool isLoop);

}
