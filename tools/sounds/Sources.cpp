/*
 * Turns one line of a sound recipe into a buffer of samples. MakeSource picks the generator by the
 * kind of the line; a voice takes the saw of MakeTone and filters it, while noise, grains and hits
 * are built on their own. The generators get one Dice by reference, so the order and number of
 * draws shape the result, and an added draw changes what follows it. For a seamless loop,
 * Setting::Fit rounds steady frequencies to whole cycles, and noise repeats with the length of the
 * loop.
 */
#include "tools/sounds/Sources.h"

#include <algorithm>
#include <array>

namespace sounds {

namespace {

// Returns the correction that rounds the edges of saw and square waves, against unwanted high tones.
double Smooth(double phase, double step) {
    // The result climbs from -1 to 0 just after the jump and from 0 to 1 just before it. A saw at
    // phase 0.005 with step 0.01 has x = 0.5 and a correction of -0.25, so it gives -0.99 + 0.25 =
    // -0.74.
    if (phase < step) {
        const double x = phase / step;
        return x + x - x * x - 1;
    }
    if (phase > 1 - step) {
        const double x = (phase - 1) / step;
        return x * x + x + x + 1;
    }
    return 0;
}

enum class Wave { Sine, Triangle, Saw, Square };

double GetWave(Wave wave, double phase, double step, double pulseWidth) {
    phase -= std::floor(phase);
    switch (wave) {
        case Wave::Sine:
            return std::sin(2 * Pi * phase);
        case Wave::Triangle:
            return 1 - 4 * std::fabs(std::fmod(phase + 0.25, 1.0) - 0.5);
        case Wave::Saw:
            return 2 * phase - 1 - Smooth(phase, step);
        case Wave::Square:
            // A square jumps up at phase 0 and down at pulseWidth. The second correction is moved
            // to that point and subtracted, because the jump goes down.
            return (phase < pulseWidth ? 1 : -1) + Smooth(phase, step) -
                   Smooth(std::fmod(phase + 1 - pulseWidth, 1.0), step);
    }
    return 0;
}

Wave FindWave(const Line& line) {
    static const std::map<std::string, Wave> waves = {
        {"sine", Wave::Sine}, {"tri", Wave::Triangle}, {"saw", Wave::Saw}, {"square", Wave::Square}};
    const auto found = waves.find(line.name);
    if (found == waves.end())
        line.Fail("a tone is sine, tri, saw or square");
    return found->second;
}

/// Makes a tone: several voices, slightly out of tune, with vibrato and frequency modulation.
Buffer MakeTone(const Line& line, Wave wave, const char* missingPitch, const Setting& setting,
                std::size_t size, bool goesRound, Dice& dice) {
    const Curve pitch(line, "f", missingPitch, setting.GetPitch(), setting.timeFactor);
    const std::vector<double> vibrato = line.GetNumbers("vib");
    const double vibratoRate = vibrato.size() > 1 ? setting.Fit(vibrato[0]) : 0;
    const std::vector<std::string> modulation = Split(line.GetText("fm"), ',');
    // A Curve reads its text from a line by key, so this copy carries the second part of fm under
    // that key.
    Line index = line;
    if (modulation.size() > 1)
        index.values["fm"] = modulation[1];
    else if (!modulation.empty())
        line.Fail("fm=RATIO,INDEX");
    const Curve modulationIndex(index, "fm", "0", 1, setting.timeFactor);
    const double ratio = modulation.empty() ? 0 : std::stod(modulation[0]);
    const double pulseWidth = line.GetNumber("pw", 0.5);
    // A gliding pitch is not fitted to the loop, since rounding to whole cycles would turn the
    // glide into steps.
    const bool isSteady = goesRound && pitch.IsFlat();
    const int voices = int(line.GetNumber("n", 1));

    Buffer output(size);
    for (int voice = 0; voice < voices; ++voice) {
        // Spreads the voices evenly from -1 to 1. With n=3 and det=12 they lie 12 cents below, on
        // and above the pitch: about 437, 440 and 443 Hz.
        const double place = voices > 1 ? 2.0 * voice / (voices - 1) - 1 : 0;
        const double detune = std::pow(2, line.GetNumber("det", 12) / 1200 * place);
        double phase = voices > 1 ? dice.Share() : 0;
        double modulationPhase = 0;
        double hertz = 0;
        for (std::size_t i = 0; i < size; ++i) {
            const double time = double(i) / Rate;
            if (i % 8 == 0) {
                hertz = pitch.AtRatio(time) * detune;
                if (isSteady)
                    hertz = setting.Fit(hertz);
                if (vibratoRate > 0)
                    hertz *= std::pow(2, vibrato[1] / 12 * std::sin(2 * Pi * vibratoRate * time));
            }
            const double step = hertz / Rate;
            double shift = 0;
            if (ratio > 0) {
                // Adding up steps avoids jumps when the pitch moves. A steady tone without vibrato
                // rounds the modulator too, since a fitted pitch times a broken ratio need not fit
                // the loop.
                modulationPhase +=
                    isSteady && vibratoRate == 0 ? setting.Fit(hertz * ratio) / Rate : step * ratio;
                // The index is in radians and the phase in cycles, hence the division: an index of
                // 2 shifts the phase by up to 0.32.
                shift = modulationIndex.At(time) * std::sin(2 * Pi * modulationPhase) / (2 * Pi);
            }
            output[i] += float(GetWave(wave, phase + shift, step, pulseWidth) / std::sqrt(voices));
            phase += step;
        }
    }
    return output;
}

using Formants = std::array<double, 4>;

/// Reads the vowels of a voice and their times, such as "a>o:.2".
std::vector<std::pair<double, Formants>> ReadVowels(const Line& line, double timeFactor) {
    static const std::map<char, Formants> vowels = {
        {'a', {730, 1090, 2440, 3400}}, {'e', {530, 1840, 2480, 3500}}, {'i', {270, 2290, 3010, 3700}},
        {'o', {570, 840, 2410, 3300}},  {'u', {300, 870, 2240, 3200}},  {'m', {250, 1000, 2200, 3000}}};
    std::vector<std::pair<double, Formants>> way;
    for (const std::string& part : Split(line.GetText("v", "a"), '>')) {
        const auto vowel = vowels.find(part.empty() ? ' ' : part[0]);
        if (vowel == vowels.end())
            line.Fail("v= wants vowels, like a>o:.2");
        // The time begins after the letter and one separator: "o:.2" gives 0.2 seconds times
        // timeFactor, and a lone "a" gives 0. GetFormant needs rising times.
        way.push_back({part.size() > 2 ? std::stod(part.substr(2)) * timeFactor : 0, vowel->second});
    }
    return way;
}

// Slides in a straight line between neighbouring vowels and holds the first and the last outside
// them. For a>o:.2 at 0.05 seconds the share is 0.25, and the lowest resonance is 730 * 0.75 + 570
// * 0.25 = 690 Hz. The way must not be empty.
double GetFormant(const std::vector<std::pair<double, Formants>>& way, double time, std::size_t index) {
    std::size_t next = 0;
    while (next < way.size() && way[next].first <= time)
        ++next;
    if (next == 0 || next == way.size())
        return way[next ? next - 1 : 0].second[index];
    const auto& [start, from] = way[next - 1];
    const double share = (time - start) / (way[next].first - start);
    return from[index] * (1 - share) + way[next].second[index] * share;
}

// Makes a voice: a buzz with some breath, filtered by the resonances of a moving mouth.
Buffer MakeVoice(const Line& line, const Setting& setting, std::size_t size, bool goesRound, Dice& dice) {
    Buffer throat = MakeTone(line, Wave::Saw, "140", setting, size, goesRound, dice);
    const double breath = line.GetNumber("br", 0.1);
    for (float& value : throat)
        value = float(value * 0.7 + breath * dice.Swing());
    const auto way = ReadVowels(line, setting.timeFactor);
    // Scales the resonances and leaves the pitch alone, so a larger sz sounds like a smaller
    // mouth.
    const double mouth = line.GetNumber("sz", 1);
    constexpr std::array levels = {2.0, 1.2, 0.7, 0.4};
    Buffer output(size);
    for (std::size_t k = 0; k < levels.size(); ++k) {
        Buffer part = throat;
        ApplyFilter(
            part, Pass::Band, [&](double time) { return GetFormant(way, time, k) * mouth; },
            5 + 2 * double(k));
        for (std::size_t i = 0; i < size; ++i)
            output[i] += float(part[i] * levels[k]);
    }
    return output;
}

// Makes noise. In a loop the noise repeats, so that its end fits to its start.
Buffer MakeNoise(const Line& line, std::size_t size, std::size_t period, Dice& dice) {
    // The period must be above 0, as it divides the index below. With a period of 4 the samples
    // read are 0, 1, 2, 3, 0, 1.
    Buffer white(period);
    for (float& value : white)
        value = float(dice.Swing());
    Buffer output(size);
    std::array<double, 3> pink = {};
    double brown = 0;
    for (std::size_t i = 0; i < size; ++i) {
        const double value = white[i % period];
        if (line.name == "pink") {
            pink = {0.99765 * pink[0] + value * 0.0990460, 0.96300 * pink[1] + value * 0.2965164,
                    0.57000 * pink[2] + value * 1.0526913};
            output[i] = float((pink[0] + pink[1] + pink[2] + value * 0.1848) * 0.25);
        } else if (line.name == "brown") {
            brown = 0.995 * brown + 0.1 * value;
            output[i] = float(brown);
        } else {
            output[i] = float(value * 0.6);
        }
    }
    return output;
}

// Makes many short sounds at random times: pings (sine), ticks (click) or puffs (noise).
Buffer MakeGrains(const Line& line, const Setting& setting, std::size_t size, Dice& dice) {
    const Curve rate(line, "rate", "30", 1 / setting.timeFactor, setting.timeFactor);
    const std::vector<double> range = line.GetNumbers("f");
    if (range.size() != 2)
        line.Fail("grain wants f=LOW,HIGH");
    const std::size_t length = std::size_t(line.GetNumber("gd", 0.03) * Rate);
    const double glide = line.GetNumber("gl", 0) / 12;
    // Grains start inside the loop, yet their tails may ring on beyond it, up to size.
    const std::size_t span = setting.loop ? std::min(size, setting.loop) : size;
    Buffer output(size);
    for (double time = 0;;) {
        // At rate 30 a share of 0.5 makes a gap of 0.69 / 30 = 0.023 seconds. The lower limit of
        // 0.1 keeps a rate of 0 from dividing by zero.
        time -= std::log(1 - dice.Share()) / std::max(0.1, rate.At(time));
        const std::size_t start = std::size_t(time * Rate);
        if (start >= span)
            return output;
        const double hertz = range[0] * std::pow(range[1] / range[0], dice.Share()) * setting.GetPitch();
        const double loudness = FromDecibels(-18 * dice.Share());
        Filter filter;
        filter.Set(hertz, 3);
        double phase = 0;
        for (std::size_t i = 0; i < length && start + i < size; ++i) {
            const double age = double(i) / double(length);
            // The level falls to about a thousandth, or -60 dB, by the end of the grain, and the
            // ramp over the first 20 samples prevents a click.
            const double level = loudness * std::exp(-6.9 * age) * std::min(1.0, double(i) / 20);
            phase += hertz * std::pow(2, glide * age) / Rate;
            output[start + i] += float(level * (line.name == "noise" ? filter.Run(dice.Swing() * 2).band
                                                                     : std::sin(2 * Pi * phase)));
        }
    }
}

/// How a struck object rings: its partial tones, and how much faster and quieter the high ones are.
struct Body {
    std::vector<double> ratios;
    // At 0 the partials would ring equally long; higher values shorten those far from ratio 1.
    double damping;
    double tilt;
};

const Body& FindBody(const Line& line) {
    static const std::map<std::string, Body> bodies = {
        {"metal", {{1, 2.76, 5.40, 8.93, 13.34}, 0.25, 0.6}},
        {"plate", {{1, 1.41, 1.58, 2.24, 2.55, 2.92, 3.16, 3.65, 4.3, 5.1, 5.9, 7.2}, 0.15, 0.5}},
        {"bell", {{0.5, 1, 1.183, 1.506, 2, 2.514, 2.662, 3.011, 4.166, 5.433}, 0.35, 0.7}},
        {"coin", {{1, 1.37, 2.32, 2.71, 3.9, 4.6}, 0.12, 0.3}},
        {"glass", {{1, 2.32, 4.25, 6.63, 9.38}, 0.4, 0.5}},
        {"wood", {{1, 2.1, 3.93, 6.2}, 1.2, 0.8}},
        {"drum", {{1, 1.593, 2.135, 2.295, 2.653, 2.917, 3.5}, 0.9, 0.9}}};
    const auto found = bodies.find(line.name);
    if (found == bodies.end())
        line.Fail("a hit is on metal, plate, bell, coin, glass, wood or drum");
    return found->second;
}

Buffer MakeHit(const Line& line, const Setting& setting, std::size_t size, Dice& dice) {
    const Body& body = FindBody(line);
    const Curve pitch(line, "f", "400", setting.GetPitch(), setting.timeFactor);
    const double decay = line.GetNumber("d", 0.5) * setting.timeFactor;
    Buffer output(size);
    for (const double ratio : body.ratios) {
        // Before the dice, the partial of metal at 2.76 gets 2.76 ^ -0.6 = 0.54 of the loudness of
        // the first. With d=0.5 it decays in 0.5 / 1.44 = 0.35 seconds.
        const double loudness = std::pow(ratio, -body.tilt) * (0.35 + 0.15 * dice.Share());
        const double partialDecay = decay / (1 + body.damping * std::fabs(ratio - 1));
        const double detune = 1 + 0.004 * dice.Swing();
        double phase = 0;
        for (std::size_t i = 0; i < size; ++i) {
            const double time = double(i) / Rate;
            const double hertz = pitch.AtRatio(time) * ratio * detune;
            // A partial too high for the sample rate would fold back as a false tone, and past 1.2
            // times its decay it is below -70 dB. Either ends it for good, even if the pitch falls
            // later.
            if (hertz > Rate * 0.45 || time > partialDecay * 1.2)
                break;
            phase += hertz / Rate;
            output[i] += float(loudness * std::exp(-6.9 * time / partialDecay) * std::sin(2 * Pi * phase));
        }
    }
    return output;
}

}

// Counts the cycles in the loop, rounds them and turns them back into hertz. In a loop of half a
// second 440.6 Hz makes 220.3 cycles, so it becomes 440 Hz. At least one cycle is kept, so a very
// low tone does not become 0 Hz.
double Setting::Fit(double hertz) const {
    return loop ? std::max(1.0, std::round(hertz * double(loop) / Rate)) * Rate / double(loop) : hertz;
}

Buffer MakeSource(const Line& line, const Setting& setting, std::size_t size, bool goesRound, Dice dice) {
    Setting own = setting;
    // With loop at 0, Fit leaves frequencies alone. Grains keep their loop, because MakeGrains
    // uses it to limit where they start.
    if (!goesRound && line.kind != "grain")
        own.loop = 0;
    if (line.kind == "tone")
        return MakeTone(line, FindWave(line), "440", own, size, goesRound, dice);
    if (line.kind == "voice")
        return MakeVoice(line, own, size, goesRound, dice);
    if (line.kind == "noise")
        return MakeNoise(line, size, goesRound ? own.loop : size, dice);
    if (line.kind == "grain")
        return MakeGrains(line, own, size, dice);
    return MakeHit(line, own, size, dice);
}

}
