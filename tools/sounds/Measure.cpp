/*
 * Turns a finished sound into numbers and judges it by them. Measure mixes the sound to mono and
 * gathers its level, loudness, attack, shares of low and high tones, loop seam and a coarse print
 * of its spectrum. The spectral values rest on GetSpectrum, which cuts out a window around a
 * moment and transforms it. FindFault then holds a Measurement against the limits of a recipe
 * line, while GetDistance compares the prints of two sounds. The functions share no state.
 */
#include "tools/sounds/Measure.h"

#include <algorithm>
#include <array>
#include <complex>

namespace sounds {

namespace {

// This has to be a power of two for Transform. GetFrequency assumes it as well, so it fits just
// those spectra that were made with this size.
constexpr std::size_t Window = 4096;

using Complex = std::complex<double>;

// A fast Fourier transform in place, for sizes that are powers of two. The result is not scaled by
// the size.
void Transform(std::vector<Complex>& values) {
    const std::size_t size = values.size();
    // This puts the values in the order of their reversed index bits, which the passes below need.
    // With 8 values, index 1 (001) trades places with 4 (100), and 3 with 6. The test i < j keeps
    // a pair from being swapped back.
    for (std::size_t i = 1, j = 0; i < size; ++i) {
        std::size_t bit = size / 2;
        for (; j & bit; bit /= 2)
            j ^= bit;
        j ^= bit;
        if (i < j)
            std::swap(values[i], values[j]);
    }
    // Each pass joins neighbouring transforms of half the length into one, until a single one
    // covers all values.
    for (std::size_t length = 2; length <= size; length *= 2) {
        const Complex turn = std::polar(1.0, -2 * Pi / double(length));
        for (std::size_t start = 0; start < size; start += length) {
            Complex factor = 1;
            for (std::size_t k = 0; k < length / 2; ++k, factor *= turn) {
                const Complex even = values[start + k];
                const Complex odd = values[start + k + length / 2] * factor;
                values[start + k] = even + odd;
                values[start + k + length / 2] = even - odd;
            }
        }
    }
}

double GetFrequency(std::size_t index) {
    return double(index) * Rate / Window;
}

double GetAttack(const Buffer& mono) {
    constexpr std::size_t Millisecond = Rate / 1000;
    // The extra entry holds the last, incomplete millisecond, and gives an empty sound one entry
    // to take the maximum of.
    std::vector<float> envelope(mono.size() / Millisecond + 1);
    for (std::size_t i = 0; i < mono.size(); ++i)
        envelope[i / Millisecond] = std::max(envelope[i / Millisecond], std::fabs(mono[i]));
    const float top = *std::ranges::max_element(envelope);
    const auto reaches = [&](float share) {
        return std::ranges::find_if(envelope, [&](float value) { return value >= top * share; });
    };
    // The time runs from 1% to 50% of the top, so silence before the sound does not count. A sound
    // that is silent throughout gives 0.
    return double(reaches(0.5f) - reaches(0.01f));
}

// Adds up the power at moments 80 ms apart, so loud moments weigh more than quiet ones. It reads
// result.seconds, which must be set before the call.
void MeasureShares(const Buffer& mono, Measurement& result) {
    // The tiny start value avoids a division by zero, and silence gets shares of 0.
    double all = 1e-12;
    double low = 0;
    double high = 0;
    for (double time = 0.02; time < result.seconds + 0.02; time += 0.08) {
        const std::vector<double> spectrum = GetSpectrum(mono, time, Window);
        // The lowest two entries hold the constant offset and what leaks from it, not tones.
        for (std::size_t i = 2; i < spectrum.size(); ++i) {
            all += spectrum[i];
            low += GetFrequency(i) < 200 ? spectrum[i] : 0;
            high += GetFrequency(i) > 3000 ? spectrum[i] : 0;
        }
    }
    result.lowShare = 100 * low / all;
    result.highShare = 100 * high / all;
}

// Returns the loudness in 24 bands at 8 moments, in dB below the loudest value.
std::vector<float> GetPrint(const Buffer& mono) {
    constexpr std::size_t Bands = 24;
    std::vector<float> print;
    for (const double time : {0.02, 0.07, 0.15, 0.3, 0.5, 0.8, 1.2, 1.8}) {
        const std::vector<double> spectrum = GetSpectrum(mono, time, Window);
        std::array<double, Bands> bands = {};
        for (std::size_t i = 4; i < spectrum.size(); ++i) {
            // The bands are equally wide on a logarithmic scale from 43 to 14000 Hz, each reaching
            // about 1.27 times as high as the one before. For example, 800 Hz gives 24 * 2.92 /
            // 5.79 = 12.1 and so falls into band 12.
            const double band = Bands * std::log(GetFrequency(i) / 43) / std::log(14000 / 43.0);
            if (band >= 0 && band < Bands)
                bands[std::size_t(band)] += spectrum[i];
        }
        for (const double power : bands)
            print.push_back(float(10 * std::log10(power + 1e-12)));
    }
    // Values relative to the top make the print independent of the volume. The floor of -50 keeps
    // differences between nearly silent bands from counting.
    const float top = *std::ranges::max_element(print);
    for (float& value : print)
        value = std::max(value - top, -50.0f);
    return print;
}

// Whether a value is within limits such as "LOW..HIGH". Either number may be missing.
bool IsWithin(const Line& limits, const std::string& key, double value) {
    // A missing key reads as "..", which has no bounds and lets any value pass. Both bounds belong
    // to the range, so "2..5" accepts 2 and 5.
    const std::string range = limits.GetText(key, "..");
    const std::size_t dots = range.find("..");
    if (dots == std::string::npos)
        limits.Fail("'" + key + "' wants LOW..HIGH");
    const std::string low = range.substr(0, dots);
    const std::string high = range.substr(dots + 2);
    return (low.empty() || value >= std::stod(low)) && (high.empty() || value <= std::stod(high));
}

}

Buffer ToMono(const Stereo& signal) {
    Buffer mono(signal.GetSize());
    for (std::size_t i = 0; i < mono.size(); ++i)
        mono[i] = (signal.left[i] + signal.right[i]) / 2;
    return mono;
}

// The moment lies in the middle of the window, and the size must be a power of two. The result
// holds power, the square of the amplitude.
std::vector<double> GetSpectrum(const Buffer& buffer, double seconds, std::size_t size) {
    std::vector<Complex> values(size);
    const long first = long(seconds * Rate) - long(size / 2);
    for (std::size_t i = 0; i < size; ++i) {
        const long from = first + long(i);
        // Samples before the start or after the end count as zero. The cosine fades the window out
        // at both edges, because a hard cut would spread each tone over many frequencies.
        if (from >= 0 && from < long(buffer.size()))
            values[i] = buffer[std::size_t(from)] * (0.5 - 0.5 * std::cos(2 * Pi * double(i) / double(size)));
    }
    Transform(values);
    std::vector<double> power(size / 2);
    for (std::size_t i = 0; i < power.size(); ++i)
        power[i] = std::norm(values[i]);
    return power;
}

// A click is a single jump, so the seam is compared with the largest jump within 20 ms around it.
double GetSeam(const Sound& loop) {
    const Buffer mono = ToMono(loop.signal);
    const long size = long(mono.size());
    // The index wraps around, so -1 is the last sample of the loop. As the size is added just
    // once, the loop must be longer than 20 ms.
    const auto at = [&](long i) { return mono[std::size_t((i + size) % size)]; };
    float seam = 0;
    float around = 1e-6f;
    for (long i = -Rate / 50; i < Rate / 50; ++i) {
        // This is how sharply the signal bends at a sample: a steady slope such as 1, 2, 3 gives
        // 0, but 1, 2, 9 gives 6. The five samples around the seam count for the seam, the rest
        // for its surroundings.
        const float bend = std::fabs(at(i - 1) - 2 * at(i) + at(i + 1));
        float& largest = std::abs(i) <= 2 ? seam : around;
        largest = std::max(largest, bend);
    }
    return ToDecibels(seam / around);
}

Measurement Measure(const Sound& sound) {
    const Buffer mono = ToMono(sound.signal);
    Measurement result;
    result.seconds = double(mono.size()) / Rate;
    result.peak = ToDecibels(sound.signal.GetPeak());
    result.loudness = GetLoudness(sound.signal, sound.channels, sound.isLoop);
    result.attack = GetAttack(mono);
    Stereo withoutBass = sound.signal;
    // Filtering twice makes the cut below 250 Hz steeper. It works on a copy, so the sound itself
    // stays as it is.
    for (Buffer* buffer : {&withoutBass.left, &withoutBass.right})
        for (int time = 0; time < 2; ++time)
            ApplyFilter(*buffer, Pass::High, 250);
    // The result is negative if the sound loses loudness: -4 means 4 dB quieter without its bass.
    result.smallSpeaker = GetLoudness(withoutBass, sound.channels, sound.isLoop) - result.loudness;
    MeasureShares(mono, result);
    if (sound.isLoop)
        result.seam = GetSeam(sound);
    result.print = GetPrint(mono);
    return result;
}

// The root of the mean squared difference, so differences of 6 and 8 dB give about 7.1. Both
// prints must have the same length.
double GetDistance(const Measurement& a, const Measurement& b) {
    double sum = 0;
    double count = 0;
    for (std::size_t i = 0; i < a.print.size(); ++i) {
        // Places where both sounds are at the floor are left out, or shared silence would make
        // different sounds look alike.
        if (a.print[i] <= -50 && b.print[i] <= -50)
            continue;
        const double difference = a.print[i] - b.print[i];
        sum += difference * difference;
        ++count;
    }
    return std::sqrt(sum / std::max(1.0, count));
}

std::string FindFault(const Measurement& measurement, const Line& limits, double kilobytes) {
    std::string faults;
    const auto expect = [&](bool isGood, const std::string& name) {
        if (!isGood)
            faults += (faults.empty() ? "" : ", ") + name;
    };
    const auto expectWithin = [&](const std::string& key, double value, const std::string& name) {
        expect(IsWithin(limits, key, value), name + " should be " + limits.GetText(key, ".."));
    };
    expectWithin("dur", measurement.seconds, "seconds");
    expectWithin("atk", measurement.attack, "milliseconds until it is loud");
    expectWithin("low", measurement.lowShare, "percent of low tones");
    expectWithin("high", measurement.highShare, "percent of high tones");
    expectWithin("small", measurement.smallSpeaker, "dB that a small speaker changes");
    expectWithin("kb", kilobytes, "kilobytes");
    expect(measurement.peak < -0.2, "it clips");
    const double loudness = limits.GetNumber("lufs", -18);
    // The loudness may be off by less than 1.5 either way, so a target of -18 accepts -19.4 but
    // not -19.5. The message shows the target rounded, while the test uses it as written.
    expect(std::fabs(measurement.loudness - loudness) < 1.5,
           "LUFS should be " + std::to_string(std::lround(loudness)));
    // Sounds that are not loops keep the default of -99 and pass.
    expect(measurement.seam < 3, "a click at the seam");
    return faults;
}

}
