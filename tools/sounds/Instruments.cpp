/*
 * Plays the notes of a recipe line through FluidSynth and returns them as stereo sound.
 * PlayInstrument goes to the Orchestra of the calling thread, which picks a channel and a preset,
 * turns the notes into a sorted list of presses and releases, and renders block by block while it
 * feeds these strokes in. The synthesizer lives on between performances, so each one begins with a
 * reset. GetInstrumentNames uses the same Orchestra and thus loads the soundfont too.
 */
#include "tools/sounds/Instruments.h"

#include <fluidsynth.h>

#include <algorithm>
#include <memory>
#include <stdexcept>

namespace sounds {

namespace {

constexpr const char* SoundFont = "/usr/share/sounds/sf2/FluidR3_GM.sf2";
// FluidSynth keeps drum kits in bank 128 and treats channel 9, counted from 0, as the drum
// channel.
constexpr int DrumBank = 128;
constexpr int DrumChannel = 9;
constexpr int BlockSize = 64;
constexpr int BendRange = 24;  // How far the pitch of a note can be bent, in semitones.

struct Instrument {
    std::string name;
    int bank;
    int program;
};

/// The press or the release of an instrument's key.
struct Stroke {
    double time;
    bool isDown;
    int key;
    int strength;
};

std::string ToLower(std::string text) {
    for (char& letter : text)
        letter = char(std::tolower(letter));
    return text;
}

/// Plays the instruments of a soundfont, which is a file with recorded notes.
class Orchestra {
public:
    Orchestra() {
        for (const int level : {FLUID_WARN, FLUID_INFO, FLUID_DBG})
            fluid_set_log_function(level, nullptr, nullptr);
        // The settings have to be filled in before the synth is made from them. Without reverb and
        // chorus there are no effect tails, which would put off the quiet end that Play waits for.
        fluid_settings_setnum(_settings.get(), "synth.sample-rate", Rate);
        fluid_settings_setnum(_settings.get(), "synth.gain", 0.6);
        fluid_settings_setint(_settings.get(), "synth.polyphony", 512);
        fluid_settings_setint(_settings.get(), "synth.reverb.active", 0);
        fluid_settings_setint(_settings.get(), "synth.chorus.active", 0);
        // Samples are read when a preset is selected, not all at once with the soundfont.
        fluid_settings_setint(_settings.get(), "synth.dynamic-sample-loading", 1);
        _synth.reset(new_fluid_synth(_settings.get()));
        fluid_synth_set_interp_method(_synth.get(), -1, FLUID_INTERP_HIGHEST);
        if (fluid_synth_sfload(_synth.get(), SoundFont, 1) < 0)
            throw std::runtime_error(std::string("install fluid-soundfont-gm: there is no ") + SoundFont);
        fluid_sfont_t* font = fluid_synth_get_sfont(_synth.get(), 0);
        fluid_sfont_iteration_start(font);
        while (fluid_preset_t* preset = fluid_sfont_iteration_next(font))
            _instruments.push_back({fluid_preset_get_name(preset), fluid_preset_get_banknum(preset),
                                    fluid_preset_get_num(preset)});
    }

    const std::vector<Instrument>& GetInstruments() const { return _instruments; }

    // Renders until the notes have died away. The result is a whole number of blocks long, and
    // without any notes it is a short silence.
    Stereo Play(const Performance& performance, Dice& dice) {
        const int channel = Choose(performance.line);
        const std::vector<Stroke> strokes = GetStrokes(performance, dice);
        const Curve bend(performance.line, "bend", "0", 1, performance.timeFactor);
        // The last stroke gets up to 8 seconds to fade, which also bounds the loop if a sound
        // never becomes quiet.
        const double end = (strokes.empty() ? 0 : strokes.back().time) + 8;
        Stereo output;
        std::size_t next = 0;
        int quietBlocks = 0;
        for (std::size_t i = 0; i < std::size_t(end * Rate); i += BlockSize) {
            const double time = double(i) / Rate;
            // Strokes take effect at the start of a block, so one that falls inside a block waits
            // for the next, less than 64 samples later.
            for (; next < strokes.size() && strokes[next].time <= time; ++next)
                Strike(channel, strokes[next]);
            const double semitones = bend.At(time) + performance.semitones;
            // The wheel rests at 8192 and has 14 bits. With a range of 24 semitones, 12 semitones
            // give 8192 + 4095 = 12287, and anything beyond the range is cut off at its end.
            const int wheel = std::clamp(8192 + int(semitones / BendRange * 8191), 0, 16383);
            fluid_synth_pitch_bend(_synth.get(), channel, wheel);
            // The buffers must grow before their addresses are taken, as growing may move them.
            output.Resize(i + BlockSize);
            fluid_synth_write_float(_synth.get(), BlockSize, &output.left[i], 0, 1, &output.right[i], 0, 1);
            const auto isQuiet = [](float value) { return std::fabs(value) < 1.5e-5f; };
            const bool isSilent = std::all_of(output.left.end() - BlockSize, output.left.end(), isQuiet) &&
                                  std::all_of(output.right.end() - BlockSize, output.right.end(), isQuiet);
            quietBlocks = isSilent ? quietBlocks + 1 : 0;
            // Silence counts as the end once no strokes are left, so a long rest between notes
            // does not cut the performance short.
            if (next == strokes.size() && quietBlocks > 100)
                break;
        }
        return output;
    }

private:
    int Choose(const Line& line) {
        // The reset ends notes that still sound from the previous performance. It also puts the
        // channels back to their defaults, so it has to come before the bank, the program and the
        // bend range are set.
        fluid_synth_system_reset(_synth.get());
        const bool isDrum = FindDrum(line.name) || line.name == "drums";
        const int channel = isDrum ? DrumChannel : 0;
        const Instrument instrument =
            isDrum ? Instrument{"", DrumBank, int(line.GetNumber("kit", 0))} : Find(line);
        fluid_synth_bank_select(_synth.get(), channel, instrument.bank);
        fluid_synth_program_change(_synth.get(), channel, instrument.program);
        fluid_synth_pitch_wheel_sens(_synth.get(), channel, BendRange);
        return channel;
    }

    // Finds an instrument by its whole name, or else by a part of its name.
    const Instrument& Find(const Line& line) const {
        // Whole names are tried on all instruments first. If "Pan Flute" came before "Flute" in
        // the list, "flute" would still find the second. Among partial matches the first in the
        // soundfont's order wins.
        const std::string wanted = ToLower(line.name);
        for (const Instrument& instrument : _instruments)
            if (ToLower(instrument.name) == wanted)
                return instrument;
        for (const Instrument& instrument : _instruments)
            if (ToLower(instrument.name).find(wanted) != std::string::npos)
                return instrument;
        line.Fail("no instrument '" + line.name + "'; 'sounds instruments' lists them");
    }

    // Returns the strokes in order. Their times vary a little, as those of a musician.
    static std::vector<Stroke> GetStrokes(const Performance& performance, Dice& dice) {
        std::vector<Stroke> strokes;
        for (const Note& note : ReadNotes(performance.line, performance.song)) {
            const double start = performance.song.GetSeconds(note.start) * performance.timeFactor + 0.002 +
                                 dice.Share() * 0.004;
            // The end is converted as a position of its own, not as a duration, because swing
            // makes equal lengths last differently.
            const double end = performance.song.GetSeconds(note.start + note.length) * performance.timeFactor;
            // The strength stays at 1 or more, since MIDI takes a press with strength 0 for a
            // release.
            strokes.push_back(
                {start, true, note.key, std::clamp(note.strength + int(dice.Swing() * 5), 1, 127)});
            // A key stays down for at least 30 ms, however short the note is.
            strokes.push_back({std::max(end, start + 0.03), false, note.key, 0});
        }
        // At equal times a release sorts before a press, as false is less than true. Otherwise the
        // release of a note could end the next note on the same key.
        std::ranges::stable_sort(strokes, [](const Stroke& a, const Stroke& b) {
            return std::pair(a.time, a.isDown) < std::pair(b.time, b.isDown);
        });
        return strokes;
    }

    void Strike(int channel, const Stroke& stroke) {
        if (stroke.isDown)
            fluid_synth_noteon(_synth.get(), channel, stroke.key, stroke.strength);
        else
            fluid_synth_noteoff(_synth.get(), channel, stroke.key);
    }

    // The settings are declared before the synth so that they are destroyed after it, because the
    // synth uses them.
    std::unique_ptr<fluid_settings_t, void (*)(fluid_settings_t*)> _settings{new_fluid_settings(),
                                                                             delete_fluid_settings};
    std::unique_ptr<fluid_synth_t, void (*)(fluid_synth_t*)> _synth{nullptr, delete_fluid_synth};
    std::vector<Instrument> _instruments;
};

// Returns the instruments of the calling thread, which are loaded at its first call.
Orchestra& GetOrchestra() {
    // Each thread has its own synth, so threads can play at once without a lock. If loading
    // throws, the next call tries again.
    thread_local Orchestra orchestra;
    return orchestra;
}

}

std::vector<std::string> GetInstrumentNames() {
    std::vector<std::string> names;
    for (const Instrument& instrument : GetOrchestra().GetInstruments())
        names.push_back(instrument.name);
    return names;
}

Stereo PlayInstrument(const Performance& performance, Dice& dice) {
    return GetOrchestra().Play(performance, dice);
}

}
