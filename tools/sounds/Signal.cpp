/*
 * Holds the signal processing that the other sound code builds on: random numbers, decibels,
 * filters, distortion, a room, a loudness meter and a limiter. Most functions work on whole
 * buffers at the fixed Rate, and carry the state of their filters or delays from sample to sample,
 * so samples have to be processed in order. Each call starts with fresh state. GetLoudness only
 * measures, and ApplyLimiter changes the signal in place with one gain for both channels.
 */
#include "tools/sounds/Signal.h"

#include <algorithm>
#include <array>
#include <deque>
#include <utility>

namespace sounds {

namespace {

/// A filter with two poles and two zeros, in the notation of the loudness standard.
struct Biquad {
    double b0, b1, b2, a1, a2;
    double x1 = 0, x2 = 0, y1 = 0, y2 = 0;

    // The coefficients are already divided by a0, so it doesn't appear here. Each exchange stores
    // the new value and hands the previous one on to the older place.
    double Run(double x) {
        const double y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
        x2 = std::exchange(x1, x);
        y2 = std::exchange(y1, y);
        return y;
    }
};

// Returns a filter that imitates how the head of a listener changes a sound.
Biquad MakeShelf() {
    // The coefficients are calculated for Rate, so they follow if it changes. The filter leaves
    // the lowest tones as they are and raises the highest by about 4 dB, a factor of 1.58.
    const double k = std::tan(Pi * 1681.974450955533 / Rate);
    const double q = 0.7071752369554196;
    const double high = std::pow(10, 3.999843853973347 / 20);
    const double band = std::pow(high, 0.4996667741545416);
    const double a0 = 1 + k / q + k * k;
    return {(high + band * k / q + k * k) / a0, 2 * (k * k - high) / a0, (high - band * k / q + k * k) / a0,
            2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0};
}

// Returns a filter that makes low frequencies quieter, as ears hear them.
Biquad MakeHighPass() {
    const double k = std::tan(Pi * 38.13547087602444 / Rate);
    const double q = 0.5003270373238773;
    const double a0 = 1 + k / q + k * k;
    return {1, -2, 1, 2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0};
}

}

// Both channels have to stay equally long, because GetSize looks only at the left one. New samples
// are silent.
void Stereo::Resize(std::size_t size) {
    left.resize(size);
    right.resize(size);
}

void Stereo::Grow(std::size_t size) {
    if (size > GetSize())
        Resize(size);
}

double Stereo::GetPeak() const {
    double peak = 0;
    for (const Buffer* buffer : {&left, &right})
        for (const float value : *buffer)
            peak = std::max(peak, double(std::fabs(value)));
    return peak;
}

// The state moves by a fixed odd step, and the rest only mixes its bits. Unsigned numbers wrap on
// overflow, so the same seed gives the same sequence everywhere.
std::uint64_t Dice::Next() {
    std::uint64_t mixed = (_state += 0x9E3779B97F4A7C15ull);
    mixed = (mixed ^ (mixed >> 30)) * 0xBF58476D1CE4E5B9ull;
    mixed = (mixed ^ (mixed >> 27)) * 0x94D049BB133111EBull;
    return mixed ^ (mixed >> 31);
}

double FromDecibels(double decibels) {
    return std::pow(10, decibels / 20);
}

double ToDecibels(double factor) {
    // The limit turns silence into -180 dB instead of minus infinity.
    return 20 * std::log10(std::max(factor, 1e-9));
}

void Filter::Set(double frequency, double q) {
    // Skips the costly tangent while the frequency stays the same. A new q takes effect only
    // together with a new frequency.
    if (frequency == _frequency)
        return;
    _frequency = frequency;
    // The tangent grows without bound towards half the Rate, so the frequency is kept from 10 to
    // 19845 Hz.
    _gain = std::tan(Pi * std::clamp(frequency, 10.0, Rate * 0.45) / Rate);
    _damping = 1 / q;
}

Filter::Output Filter::Run(double input) {
    // Solves for the band output directly, though it depends on the low output of the same sample.
    // That keeps the filter stable while its frequency moves. The three outputs add up to the
    // input.
    const double band = (_first + _gain * (input - _second)) / (1 + _gain * (_gain + _damping));
    const double low = _second + _gain * band;
    _first = 2 * band - _first;
    _second = 2 * low - _second;
    return {low, _damping * band, input - _damping * band - low};
}

void ApplyFilter(Buffer& buffer, Pass pass, const std::function<double(double)>& frequency, double q) {
    Filter filter;
    for (std::size_t i = 0; i < buffer.size(); ++i) {
        // The frequency is updated every 16 samples, or 0.36 ms, beginning with the first, so the
        // filter is set before it runs.
        if (i % 16 == 0)
            filter.Set(frequency(double(i) / Rate), q);
        const Filter::Output output = filter.Run(buffer[i]);
        buffer[i] = float(pass == Pass::Low ? output.low : pass == Pass::Band ? output.band : output.high);
    }
}

void ApplyFilter(Buffer& buffer, Pass pass, double frequency, double q) {
    ApplyFilter(
        buffer, pass, [frequency](double) { return frequency; }, q);
}

void ApplyDrive(Buffer& buffer, double decibels) {
    const double gain = FromDecibels(decibels);
    double peak = 1e-9;
    for (const float value : buffer)
        peak = std::max(peak, double(std::fabs(value)));
    // Dividing by tanh(gain) maps the peak to itself. With a gain of 2, a value at half the peak
    // rises to tanh(1) / tanh(2) = 0.79 of it.
    for (float& value : buffer)
        value = float(peak * std::tanh(gain * value / peak) / std::tanh(gain));
}

// Simulates a room with eight delay lines that feed each other.
Stereo MakeRoom(const Stereo& input, double seconds, double damping) {
    constexpr std::array lengths = {1153, 1327, 1559, 1801, 2053, 2311, 2677, 2999};
    const double size = std::clamp(seconds / 1.2, 0.35, 1.6);
    std::array<Buffer, 8> lines;
    std::array<std::size_t, 8> places = {};
    std::array<double, 8> gains;
    std::array<double, 8> dampened = {};
    for (std::size_t k = 0; k < 8; ++k) {
        lines[k].resize(std::size_t(lengths[k] * size) | 1);
        // A round trip through a longer line loses more, so all lines fade by 60 dB in the same
        // time. For 1.2 seconds, the line of 1153 samples keeps 0.86 on each trip.
        gains[k] = std::pow(10, -3.0 * double(lines[k].size()) / (seconds * Rate));
    }
    Stereo output;
    output.Resize(input.GetSize());
    for (std::size_t i = 0; i < input.GetSize(); ++i) {
        std::array<double, 8> heard;
        double sum = 0;
        for (std::size_t k = 0; k < 8; ++k) {
            // A simple low-pass in each line. With a damping of 0 it changes nothing.
            dampened[k] += (1 - damping) * (lines[k][places[k]] - dampened[k]);
            sum += heard[k] = dampened[k] * gains[k];
        }
        for (std::size_t k = 0; k < 8; ++k) {
            const float fresh = k % 2 ? input.right[i] : input.left[i];
            // Subtracting a quarter of the sum mixes the eight lines without changing their total
            // energy, so only the gains and the damping make the room fade. The sum needs all
            // lines, hence the two loops. The tiny constant keeps fading echoes from becoming
            // denormal numbers, which can be slow.
            lines[k][places[k]] = float(fresh + heard[k] - sum / 4 + 1e-20);
            places[k] = (places[k] + 1) % lines[k].size();
        }
        output.left[i] = float((heard[0] - heard[2] + heard[4] - heard[6]) / 2);
        output.right[i] = float((heard[1] - heard[3] + heard[5] - heard[7]) / 2);
    }
    return output;
}

double GetLoudness(const Stereo& signal, int channels, bool isMean) {
    const std::size_t size = signal.GetSize();
    const std::size_t window = std::size_t(0.4 * Rate);
    std::vector<double> power(size + 1);  // The sum of the power up to each sample.
    for (int channel = 0; channel < channels; ++channel) {
        Biquad shelf = MakeShelf();
        Biquad highPass = MakeHighPass();
        const Buffer& buffer = channel ? signal.right : signal.left;
        for (std::size_t i = 0; i < size; ++i) {
            const double value = highPass.Run(shelf.Run(buffer[i]));
            power[i + 1] += value * value;
        }
    }
    for (std::size_t i = 0; i < size; ++i)
        power[i + 1] += power[i];
    double best = isMean ? power[size] / double(size) : 0;
    // Moves the window in steps of 10 ms. It is always divided by its full length, so a sound of
    // 200 ms counts as if silence followed, 3 dB below its own mean.
    for (std::size_t i = 0; i <= size && !isMean; i += 441)
        best = std::max(best, (power[std::min(size, i + window)] - power[i]) / double(window));
    return -0.691 + 10 * std::log10(std::max(best, 1e-12));
}

// Needs at least one sample, and a loop at least as many as "ahead", which is 88.
double ApplyLimiter(Stereo& signal, double ceiling, bool isLoop) {
    const long size = long(signal.GetSize());
    const long ahead = Rate / 500;
    const auto index = [&](long i) {
        return std::size_t(isLoop ? ((i % size) + size) % size : std::clamp(i, 0L, size - 1));
    };
    std::vector<double> needed(signal.GetSize());
    for (std::size_t i = 0; i < needed.size(); ++i) {
        const double loudest = std::max(std::fabs(signal.left[i]), std::fabs(signal.right[i]));
        // With a ceiling of 0.9, a peak of 1.2 needs a gain of 0.75.
        needed[i] = std::min(1.0, ceiling / std::max(1e-9, loudest));
    }

    // The gain of the limiter for each sample. It is reduced before each peak, and returns slowly to normal.
    // A loop is processed twice, so that its end fits to its start.
    std::vector<double> held(std::size_t(size + ahead));
    const double release = 1 - std::exp(-1.0 / (0.06 * Rate));
    double gain = 1;
    for (int lap = isLoop ? 0 : 1; lap < 2; ++lap) {
        // Holds the candidates for the smallest gain from sample i to i + ahead, rising from front
        // to back. A value that is followed by a smaller one can never be the minimum again, so it
        // is dropped.
        std::deque<std::pair<double, long>> window;
        for (long i = -ahead; i < size + ahead; ++i) {
            const double next = needed[index(i + ahead)];
            while (!window.empty() && window.back().first >= next)
                window.pop_back();
            window.push_back({next, i + ahead});
            while (window.front().second < i)
                window.pop_front();
            // Falls at once, but recovers with a time constant of 60 ms.
            gain = std::min(window.front().first, gain + (1 - gain) * release);
            if (i >= 0)
                held[std::size_t(i)] = gain;
        }
    }

    const auto heldAt = [&](long i) { return held[std::size_t(i >= 0 ? i : isLoop ? size + i : 0)]; };
    double sum = 0;
    double least = 1;
    for (long i = -ahead; i < 0; ++i)
        sum += heldAt(i);
    for (long i = 0; i < size; ++i) {
        // The mean of the last 88 gains turns sudden drops into ramps. The gain is held low from
        // 88 samples before a peak, so the mean has come down far enough when the peak arrives.
        sum += heldAt(i) - heldAt(i - ahead);
        const double smooth = std::min(sum / double(ahead), 1.0);
        least = std::min(least, smooth);
        for (Buffer* buffer : {&signal.left, &signal.right}) {
            float& value = (*buffer)[std::size_t(i)];
            value = float(std::clamp(value * smooth, -ceiling, ceiling));
        }
    }
    return ToDecibels(least);
}

}
