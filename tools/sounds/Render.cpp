/*
 * Turns a recipe into a finished sound. Mixer creates the layers one by one, follows "use" into
 * other recipes, and adds them up in a dry signal and in a wet one that feeds the echoes. Surround
 * then adds the room and the effects of the whole sound, Trim cuts silence off sounds that aren't
 * loops, and Master brings the result to its loudness. A Setting carries start, gain, pitch, time
 * factor, seed and loop length down through nested recipes, and each level changes its own copy.
 * Loops keep their exact length throughout, so that the end fits to the start.
 */
#include "tools/sounds/Render.h"

#include "tools/sounds/Instruments.h"
#include "tools/sounds/Sources.h"

#include <algorithm>

namespace sounds {

namespace {

/// Adds up all layers of a sound, and separately the part of each layer that gets the echoes of a room.
class Mixer {
public:
    // The song comes from the head of the sound being rendered, so the instruments of used presets
    // follow its tempo and chords and not their own. The book is kept by reference and must
    // outlive the mixer.
    Mixer(const Book& book, const Line& head) : _book(book), _song(head) {}

    Stereo dry;
    Stereo wet;

    const Song& GetSong() const { return _song; }

    void AddAll(const Recipe& recipe, const Setting& setting, const std::string& onlyTag) {
        int index = 0;
        // The index also counts layers that the tag leaves out. It goes into the seeds, so a layer
        // keeps its random values whichever others are selected.
        for (const Line& layer : recipe.layers)
            if (++index; onlyTag.empty() || layer.GetText("tag") == onlyTag)
                Add(layer, setting, index);
    }

private:
    void Add(const Line& line, const Setting& setting, int index) {
        // Comes before "at" is applied, because Repeat calls Add again for each copy, and "at"
        // would count twice.
        if (line.Has("rep"))
            return Repeat(line, setting, index);
        Setting own = setting;
        // The start is stretched by the time factor from outside. The "t" of this line only
        // affects what is inside the used recipe.
        own.start += line.GetNumber("at", 0) * setting.timeFactor;
        if (line.kind == "use") {
            own.gain *= FromDecibels(line.GetNumber("g", 0));
            own.semitones += line.GetNumber("p", 0);
            own.timeFactor *= line.GetNumber("t", 1);
            // Two uses of one preset in a recipe get different seeds, so they don't have to sound
            // identical.
            own.seed += std::uint64_t(index) * 7919;
            return AddAll(_book.Get(line.name, line), own, line.GetText("only"));
        }
        Mix(line, own, Shape(line, own, Dice(setting.seed + std::uint64_t(index) * 104729)));
    }

    // Repeats a layer as "rep" says: COUNT,GAP,GAP FACTOR,dB STEP,SEMITONE STEP.
    void Repeat(const Line& line, const Setting& setting, int index) {
        // Missing numbers become 0, and a gap factor of 0 counts as 1 below. So "3,.1" plays at 0,
        // 0.1 and 0.2 seconds, and "3,.1,.5" at 0, 0.1 and 0.15.
        std::vector<double> plan = line.GetNumbers("rep");
        plan.resize(5);
        Line once = line;
        // Without this, Add would call Repeat for each copy without end.
        once.values.erase("rep");
        Dice dice(setting.seed + std::uint64_t(index) * 77);
        double start = 0;
        double gap = plan[1] * setting.timeFactor;
        for (int k = 0; k < int(plan[0]); ++k) {
            Setting own = setting;
            own.start += start;
            own.gain *= FromDecibels(plan[3] * k);
            // Each copy is slightly out of tune by chance, even without "jit"; jit=0 turns that
            // off.
            own.semitones += plan[4] * k + line.GetNumber("jit", 0.3) * dice.Swing();
            own.seed += std::uint64_t(k) * 1000003;
            Add(once, own, index);
            start += gap;
            gap *= plan[2] > 0 ? plan[2] : 1;
        }
    }

    // Whether a layer lasts for the whole loop. Layers with a start, an end or an envelope don't.
    static bool GoesRound(const Line& line, const Setting& setting) {
        const bool hasCourse = line.Has("a") || line.Has("h") || line.Has("d") || line.Has("env") ||
                               line.Has("len") || line.kind == "grain" || line.kind == "hit" ||
                               line.kind == "inst";
        return setting.loop && !hasCourse;
    }

    // The first rule that fits decides. Without any of the special cases, a layer with only d=.5
    // lasts 0.501 seconds, because the attack has a default. The end of the envelope isn't
    // multiplied here, since the curve was built with the time factor.
    static double GetSeconds(const Line& line, const Setting& setting, const Curve& envelope) {
        const double decay = line.GetNumber("d", 0.3);
        if (line.Has("len"))
            return line.GetNumber("len", 1) * setting.timeFactor;
        if (line.Has("env") && !envelope.IsFlat())
            return envelope.GetEnd();
        if (line.kind == "hit")
            return decay * 1.2 * setting.timeFactor;
        if (line.kind == "grain" && setting.loop && !line.Has("d"))
            return double(setting.loop) / Rate;
        return (line.GetNumber("a", 0.001) + line.GetNumber("h", 0) + decay) * setting.timeFactor;
    }

    Stereo Shape(const Line& line, const Setting& setting, Dice dice) const {
        const bool goesRound = GoesRound(line, setting);
        const Curve envelope(line, "env", "1", 1, setting.timeFactor);
        // A layer that goes round is made two loops long, and the first of them is thrown away
        // below.
        const std::size_t size =
            goesRound ? setting.loop * 2 : std::size_t(GetSeconds(line, setting, envelope) * Rate);
        Stereo signal;
        if (line.kind == "inst") {
            // If the song has bars, the time factor of a preset is ignored, so that its
            // instruments stay in step with the others.
            signal =
                PlayInstrument({line, _song, setting.semitones, _song.bars ? 1 : setting.timeFactor}, dice);
            // For an instrument, "len" can only shorten what the notes need.
            if (line.Has("len"))
                signal.Resize(std::min(signal.GetSize(), size));
        } else {
            signal.left = MakeSource(line, setting, size, goesRound, dice);
            dice.Share();
            // With "w" the right side is a source of its own with another seed, which makes the
            // layer wide. Otherwise both sides are equal.
            signal.right =
                line.Has("w") ? MakeSource(line, setting, size, goesRound, Dice(~setting.seed)) : signal.left;
        }
        for (Buffer* buffer : {&signal.left, &signal.right}) {
            if (!goesRound)
                ApplyCourse(*buffer, line, setting, envelope);
            ApplyEffects(*buffer, line, setting, goesRound);
            // By the second round the filters have settled, so the end fits to the start.
            if (goesRound)
                buffer->erase(buffer->begin(), buffer->begin() + long(setting.loop));
        }
        return signal;
    }

    // Multiplies the buffer by attack, hold and decay, and by "env" if there is one. Without "d",
    // grains don't die away; instruments, hits and layers with "env" don't do so here in any case,
    // but a given "a" still fades them in.
    static void ApplyCourse(Buffer& buffer, const Line& line, const Setting& setting, const Curve& envelope) {
        const double attack = line.GetNumber("a", 0.001) * setting.timeFactor;
        const double hold = line.GetNumber("h", 0) * setting.timeFactor;
        const double decay = line.GetNumber("d", 0.3) * setting.timeFactor;
        const bool dies = line.kind == "grain"
                              ? line.Has("d")
                              : line.kind != "inst" && line.kind != "hit" && !line.Has("env");
        const std::size_t size = buffer.size();
        for (std::size_t i = 0; i < size; ++i) {
            const double time = double(i) / Rate;
            double level = 1;
            // An attack of 0 never gets here, so nothing is divided by zero.
            if (time < attack && (dies || line.Has("a")))
                level = time / attack;
            else if (dies && time > attack + hold)
                level = std::exp(-6.9 * (time - attack - hold) / decay);
            if (line.Has("env"))
                level *= envelope.At(time);
            // The last 220 samples fall in a straight line, so that a layer which is still loud at
            // its end doesn't click.
            buffer[i] *= float(level * std::min(1.0, double(size - i) / 220));
        }
        // Adds some silence at the end, in which the filters can fade out.
        buffer.resize(size + std::size_t(0.08 * Rate));
    }

    // The filters come after drive and crush, so they also shape the overtones that those add.
    static void ApplyEffects(Buffer& buffer, const Line& line, const Setting& setting, bool goesRound) {
        if (line.Has("drive"))
            ApplyDrive(buffer, line.GetNumber("drive", 0));
        if (line.Has("crush")) {
            // Each group of samples takes the value of its first one: with a hold of 4, samples 4
            // to 7 all get sample 4. The hold is at least 1, because it is used as a divisor.
            // Working in place is fine, as the first sample of a group doesn't change.
            const std::size_t hold = std::size_t(std::max(1.0, Rate / line.GetNumber("crush", 8000)));
            for (std::size_t i = 0; i < buffer.size(); ++i)
                buffer[i] = buffer[i - i % hold];
        }
        for (const auto& [key, pass] : {std::pair{"hp", Pass::High}, {"bp", Pass::Band}, {"lp", Pass::Low}}) {
            if (!line.Has(key))
                continue;
            // The frequency moves with the pitch, so a transposed layer keeps its colour. A layer
            // that goes round uses only the start of the curve, since a moving filter would not
            // fit at the seam.
            const Curve frequency(line, key, "1000", setting.GetPitch(), setting.timeFactor);
            ApplyFilter(
                buffer, pass, [&](double time) { return frequency.AtRatio(goesRound ? 0 : time); },
                line.GetNumber("q", pass == Pass::Band ? 2 : 0.707));
        }
        // Two numbers, the rate in hertz and the depth. A depth of 0.4 moves the level between 0.6
        // and 1, beginning at 0.6. Without "am" the list is empty and nothing happens.
        const std::vector<double> tremolo = line.GetNumbers("am");
        if (tremolo.size() == 2) {
            const double hertz = goesRound ? setting.Fit(tremolo[0]) : tremolo[0] / setting.timeFactor;
            for (std::size_t i = 0; i < buffer.size(); ++i)
                buffer[i] *=
                    float(1 - tremolo[1] * (0.5 + 0.5 * std::cos(2 * Pi * hertz * double(i) / Rate)));
        }
    }

    // Adds a layer. The key "mix" sets how loud the layer is in the end, however loud its instrument is.
    void Mix(const Line& line, const Setting& setting, const Stereo& signal) {
        double gain = setting.gain * FromDecibels(line.GetNumber("g", 0));
        // Cancels the measured loudness, so that mix=0 means -20. A signal at -26 with mix=3 gets
        // 3 - 20 + 26 = 9 dB. The gain of the setting and "g" still come on top.
        if (line.Has("mix"))
            gain *= FromDecibels(line.GetNumber("mix", 0) - 20 - GetLoudness(signal, 2, false));
        const double pan = line.GetNumber("pan", 0);
        // In the middle both sides have full level, and panning only lowers the far one: 0.5 gives
        // 0.5 on the left and 1 on the right. Beyond -1 or 1 a side would turn negative.
        const double left = gain * std::min(1.0, 1 - pan);
        const double right = gain * std::min(1.0, 1 + pan);
        const double share = line.GetNumber("rv", 0);
        const std::size_t start = std::size_t(setting.start * Rate);
        dry.Grow(setting.loop ? setting.loop : start + signal.GetSize());
        // Space goes through both signals with the size of the dry one, so they must have the same
        // length.
        wet.Grow(dry.GetSize());
        for (std::size_t i = 0; i < signal.GetSize(); ++i) {
            // In a loop, what would sound after the end is added to the start.
            const std::size_t to = setting.loop ? (start + i) % setting.loop : start + i;
            dry.left[to] += float(signal.left[i] * left);
            dry.right[to] += float(signal.right[i] * right);
            wet.left[to] += float(signal.left[i] * left * share);
            wet.right[to] += float(signal.right[i] * right * share);
        }
    }

    const Book& _book;
    Song _song;
};

/// The room around a sound, described by echo=TIME,FEEDBACK,dB and room=SECONDS,dB,DAMPING.
class Space {
public:
    // The damping may be left out. An empty list means that the effect is off; other counts fail,
    // so that the methods below can index without checks.
    explicit Space(const Line& head) : _echo(head.GetNumbers("echo")), _room(head.GetNumbers("room")) {
        if (_room.size() == 2)
            _room.push_back(0.35);
        if ((!_echo.empty() && _echo.size() != 3) || (!_room.empty() && _room.size() != 3))
            head.Fail("echo=TIME,FEEDBACK,dB and room=SECONDS,dB,DAMPING");
    }

    // Echo and room sound at the same time, so the longer one counts. A room of 2 seconds and an
    // echo of 0.3 need 2.2 and 1.8 seconds, which gives 2.2.
    double GetTail() const {
        return std::max(_room.empty() ? 0 : _room[0] * 1.1, _echo.empty() ? 0 : _echo[0] * 6);
    }

    // Both effects start from the wet signal, so the echo doesn't pass through the room, and
    // layers without "rv" get neither.
    void Apply(Stereo& dry, Stereo& wet) const {
        if (!_echo.empty())
            AddEcho(dry, wet);
        if (_room.empty())
            return;
        const Stereo around = MakeRoom(wet, _room[0], _room[2]);
        const float gain = float(FromDecibels(_room[1]));
        for (std::size_t i = 0; i < dry.GetSize(); ++i) {
            dry.left[i] += around.left[i] * gain;
            dry.right[i] += around.right[i] * gain;
        }
    }

private:
    // Adds an echo that moves from side to side.
    void AddEcho(Stereo& dry, const Stereo& wet) const {
        // The copy feeds back into itself with the sides swapped. A click on the left returns on
        // the left after one delay, on the right after two with the feedback applied once, and on
        // the left again after three. The index must rise, because each sample needs the finished
        // one from a delay before. A feedback of 1 or more would not fade.
        Stereo echo = wet;
        const std::size_t delay = std::size_t(_echo[0] * Rate);
        const float gain = float(FromDecibels(_echo[2]));
        for (std::size_t i = delay; i < dry.GetSize(); ++i) {
            echo.left[i] += echo.right[i - delay] * float(_echo[1]);
            echo.right[i] += echo.left[i - delay] * float(_echo[1]);
            dry.left[i] += echo.left[i - delay] * gain;
            dry.right[i] += echo.right[i - delay] * gain;
        }
    }

    std::vector<double> _echo;
    std::vector<double> _room;
};

// Fills the buffer with copies of its first period. Later rounds copy from the ones just written,
// so the index must rise.
void RepeatTo(Buffer& buffer, std::size_t size, std::size_t period) {
    buffer.resize(size);
    for (std::size_t i = period; i < size; ++i)
        buffer[i] = buffer[i - period];
}

// Adds the room's echoes. A loop is repeated until they have settled, and only its last round is kept.
void Surround(Stereo& raw, Stereo& wet, const Line& head, bool isLoop) {
    const Space space(head);
    const std::size_t size = raw.GetSize();
    const std::size_t tail = std::size_t(space.GetTail() * Rate);
    // The last round has to start after the tail and a third of a second more. With a loop of 1
    // second and a tail of 2.2 that is 2 + 2 = 4 rounds, and the last starts at 3 seconds. The
    // maximum avoids a division by zero for an empty signal.
    const std::size_t laps = 2 + (tail + Rate / 3) / std::max<std::size_t>(size, 1);
    for (Buffer* buffer : {&raw.left, &raw.right, &wet.left, &wet.right})
        if (isLoop)
            RepeatTo(*buffer, size * laps, size);
        else
            buffer->resize(size + tail);
    space.Apply(raw, wet);
    // The effects of the head come after the room, so they act on the echoes too. The high-pass
    // runs even without "hp", at 25 Hz.
    for (Buffer* buffer : {&raw.left, &raw.right}) {
        if (head.Has("drive"))
            ApplyDrive(*buffer, head.GetNumber("drive", 0));
        if (head.Has("lp"))
            ApplyFilter(*buffer, Pass::Low, head.GetNumber("lp", 8000));
        ApplyFilter(*buffer, Pass::High, head.GetNumber("hp", 25));
        if (isLoop)
            buffer->erase(buffer->begin(), buffer->end() - long(size));
    }
}

// Removes silence at the start and the end, and fades the end out.
void Trim(Stereo& signal, const Line& head) {
    // Silence is judged relative to the peak: about -54 dB at the start and -58 dB at the end, so
    // that a quiet tail is kept a little longer.
    const double peak = signal.GetPeak();
    const auto isLoud = [&](std::size_t i, double share) {
        return std::max(std::fabs(signal.left[i]), std::fabs(signal.right[i])) > peak * share;
    };
    std::size_t first = 0;
    std::size_t last = signal.GetSize();
    while (first < last && !isLoud(first, 0.002))
        ++first;
    while (last > first && !isLoud(last - 1, 0.0012))
        --last;
    const std::size_t wanted = std::size_t(head.GetNumber("len", 1e6) * Rate);
    const bool isCut = last - first > wanted;
    if (isCut)
        last = first + wanted;
    constexpr std::size_t Rise = 20;
    // Steps back a few samples, so that the short fade-in below falls on the near silence before
    // the sound and not on its attack. Closer to the start there is less room, and the fade
    // touches the sound itself.
    first = first > Rise ? first - Rise : 0;
    for (Buffer* buffer : {&signal.left, &signal.right}) {
        *buffer = Buffer(buffer->begin() + long(first), buffer->begin() + long(last));
        const std::size_t size = buffer->size();
        // A sound that "len" cuts off is still loud there, so it fades over its last quarter.
        // Otherwise 0.03 seconds are enough.
        const std::size_t fade = isCut ? size / 4 : std::min(size / 4, std::size_t(0.03 * Rate));
        for (std::size_t i = 0; i < fade; ++i)
            (*buffer)[size - 1 - i] *= float(0.5 - 0.5 * std::cos(Pi * double(i) / double(fade)));
        for (std::size_t i = 0; i < std::min(Rise, size); ++i)
            (*buffer)[i] *= float(i) / Rise;
    }
}

// Sets the loudness. Repeats that a few times, because the limiter makes the sound quieter.
void Master(Sound& sound, const Stereo& raw, double loudness, double peak) {
    // The channels and the loop flag of the sound must be set before, because the measurement
    // depends on them.
    double gain = FromDecibels(loudness - GetLoudness(raw, sound.channels, sound.isLoop));
    for (int round = 0; round < 4; ++round) {
        // Each round starts again from the raw signal, so the limiter never works on its own
        // output. Only the gain is carried over: if the result is at -20 and -18 is wanted, the
        // next round is 2 dB louder.
        sound.signal = raw;
        for (Buffer* buffer : {&sound.signal.left, &sound.signal.right})
            for (float& value : *buffer)
                value *= float(gain);
        sound.reduction = ApplyLimiter(sound.signal, FromDecibels(peak), sound.isLoop);
        gain *= FromDecibels(loudness - GetLoudness(sound.signal, sound.channels, sound.isLoop));
    }
}

}

Sound Render(const Book& book, const Recipe& recipe, int variant) {
    const Line& head = recipe.head;
    const Line limits = book.GetClass(recipe);
    Mixer mixer(book, head);
    Setting setting;
    // The seed depends only on a text and the variant, so renaming a sound without "seed" changes
    // its random values.
    setting.seed = Hash(head.GetText("seed", head.name)) + std::uint64_t(variant) * 15485863;
    // The first variant keeps the written pitch, and the others are shifted by chance.
    setting.semitones = variant ? Dice(setting.seed).Swing() * 1.2 : 0;
    Sound sound;
    sound.isLoop = recipe.IsLoop();
    sound.channels = int(limits.GetNumber("ch", 1));
    if (sound.isLoop) {
        const Song& song = mixer.GetSong();
        // A bar has four beats, so it lasts 240 / bpm seconds: 4 bars at 120 are 8 seconds. With
        // bars the value of "loop" doesn't matter; without them it is the length in seconds.
        const double seconds = song.bars ? song.bars * 240 / song.bpm : head.GetNumber("loop", 1);
        setting.loop = std::size_t(std::llround(seconds * Rate));
    }
    mixer.AddAll(recipe, setting, "");

    Stereo& raw = mixer.dry;
    Surround(raw, mixer.wet, head, sound.isLoop);
    // Happens before the check for silence and the measurement, so sides that cancel each other
    // out are reported as silent.
    if (sound.channels == 1)
        for (std::size_t i = 0; i < raw.GetSize(); ++i)
            raw.left[i] = raw.right[i] = (raw.left[i] + raw.right[i]) / 2;
    if (raw.GetPeak() < 1e-6)
        head.Fail("'" + head.name + "' is silent");
    // A loop isn't trimmed, because another length or a fade would break the seam.
    if (!sound.isLoop)
        Trim(raw, head);
    Master(sound, raw, limits.GetNumber("lufs", -18), limits.GetNumber("peak", -1.5));
    return sound;
}

}
