/*
 * Reads the notes of a recipe line, written either as a rhythm with one letter per sixteenth or as
 * a melody of note names. ReadNotes picks the reader, and both first write out repeated brackets
 * with Unfold and then produce notes whose start and length are counted in sixteenths. The Song
 * supplies the number of bars and the chords that pitched rhythms follow, and its GetSeconds later
 * turns sixteenths into time with tempo and swing. Drum names become fixed keys through FindDrum.
 */
#include "tools/sounds/Notes.h"

#include <algorithm>
#include <cmath>
#include <cstring>
#include <sstream>

namespace sounds {

namespace {

// Turns a name into a MIDI key. "C4" is 0 + 12 * 5 = 60, and "Bb3" is 11 - 1 + 12 * 4 = 58.
int ToKey(const std::string& text, const Line& line) {
    // The position of a letter is its distance from C in semitones. The spaces stand for the black
    // keys, which is why a space has to be refused below.
    static const std::string names = "C D EF G A B";
    const std::size_t name = text.empty() ? std::string::npos : names.find(text[0]);
    if (name == std::string::npos || text[0] == ' ')
        line.Fail("no note: '" + text + "'");
    int key = int(name);
    std::size_t i = 1;
    for (; i < text.size() && (text[i] == '#' || text[i] == 'b'); ++i)
        key += text[i] == '#' ? 1 : -1;
    if (i >= text.size() || !std::isdigit(text[i]))
        line.Fail("a note without its octave: '" + text + "'");
    return key + 12 * (std::stoi(text.substr(i)) + 1);
}

Chord ToChord(const std::string& text, const Line& line) {
    static const std::map<std::string, std::vector<int>> kinds = {
        {"", {0, 4, 7}},       {"m", {0, 3, 7}},    {"7", {0, 4, 7, 10}}, {"m7", {0, 3, 7, 10}},
        {"M7", {0, 4, 7, 11}}, {"6", {0, 4, 7, 9}}, {"m6", {0, 3, 7, 9}}, {"o", {0, 3, 6}},
        {"o7", {0, 3, 6, 9}},  {"+", {0, 4, 8}},    {"sus", {0, 5, 7}}};
    // A sharp or flat belongs to the root and the rest names the kind: "Bbm7" splits into "Bb" and
    // "m7".
    const std::size_t rootLength = text.size() > 1 && (text[1] == '#' || text[1] == 'b') ? 2 : 1;
    const auto kind = kinds.find(text.substr(rootLength));
    if (kind == kinds.end())
        line.Fail("unknown chord '" + text + "'");
    // ToKey demands an octave, so one is added and then removed again by the remainder. The root
    // ends up in 0..11, and the tones are semitones above it.
    return {ToKey(text.substr(0, rootLength) + "4", line) % 12, kind->second};
}

// Replaces "(a b)x3" by "a b a b a b".
std::string Unfold(const std::string& text, const Line& line) {
    // The first closing bracket and the last opening one before it form an innermost pair. Each
    // call replaces one such pair and hands the rest to the next call, so nested brackets work. A
    // count of 0 removes the group.
    const std::size_t close = text.find(')');
    if (close == std::string::npos)
        return text;
    const std::size_t open = text.rfind('(', close);
    if (open == std::string::npos || close + 2 >= text.size() || text[close + 1] != 'x')
        line.Fail("brackets are written (...)x2");
    std::size_t end = close + 2;
    while (end < text.size() && std::isdigit(text[end]))
        ++end;
    std::string repeated;
    for (int count = std::stoi(text.substr(close + 2, end - close - 2)); count > 0; --count)
        repeated += text.substr(open + 1, close - open - 1) + " ";
    return Unfold(text.substr(0, open) + repeated + text.substr(end), line);
}

/// Reads a rhythm with one letter for each sixteenth, and repeats it from the bar "from" to the bar "to".
class Pattern {
public:
    Pattern(const Line& line, const Song& song)
        : _line(line),
          _song(song),
          _drum(FindDrum(line.name)),
          _strength(int(line.GetNumber("vel", 90))),
          _gate(line.GetNumber("gate", 0.9)),
          _center(ToKey(line.GetText("c", "C4"), line)) {
        // Spaces and bar lines are not stored, so an index in the letters is a number of
        // sixteenths. A bar line is accepted just where a multiple of 16 letters has been read.
        for (const char letter : Unfold(line.GetText("pat"), line))
            if (letter == '|' && _letters.size() % 16)
                line.Fail("a bar line after " + std::to_string(_letters.size()) + " sixteenths");
            else if (letter != ' ' && letter != '|')
                _letters += letter;
        // In a song with bars the pattern repeats, and a partial bar would shift each repetition
        // against the bars.
        if (song.bars && _letters.size() % 16)
            line.Fail("the pattern does not fill its bars");
        if (!_drum && !song.HasChords())
            line.Fail("a pitched pattern needs chords= in the line of the sound");
    }

    std::vector<Note> Read() {
        // Bars count from 1 and "to" is included: from=3 and to=4 cover the sixteenths 32 up to
        // 64. Without bars in the song, the pattern plays once.
        const double from = (_line.GetNumber("from", 1) - 1) * 16;
        const double end =
            _song.bars ? _line.GetNumber("to", _song.bars) * 16 : from + double(_letters.size());
        for (double start = from; start < end; ++start) {
            const auto letterAt = [&](double at) {
                return _letters[std::size_t(at - from) % _letters.size()];
            };
            double length = 1;
            // Dashes prolong the letter before them, so "X--." is a note of 3 sixteenths. This
            // also reaches into the next repetition, but not past the end.
            while (start + length < end && letterAt(start + length) == '-')
                ++length;
            // The loop visits the dashes too, and Add ignores them.
            Add(letterAt(start), start, length);
        }
        return _notes;
    }

private:
    void Add(char letter, double start, double length) {
        if (letter == '.' || letter == '-')
            return;
        const int strength = _strength + (letter == 'X' ? 22 : letter == 'o' ? -35 : 0);
        // A roll spreads four strokes over the length and lets them grow: with a strength of 90
        // they get 65, 71, 77 and 83.
        if (_drum && letter == 'r')
            for (int stroke = 0; stroke < 4; ++stroke)
                _notes.push_back({start + stroke * length / 4, 0.25, *_drum, strength - 25 + 6 * stroke});
        else if (_drum)
            _notes.push_back({start, length, *_drum, strength});
        else if (std::isdigit(letter))
            _notes.push_back({start, length * _gate, GetStep(letter, start), strength});
        else
            for (const int tone : _song.GetChord(start).tones)
                _notes.push_back(
                    {start, length * _gate, GetNearest(_song.GetChord(start).root + tone), strength - 4});
    }

    // Returns the semitones of a digit: 1, 3, 5 and 7 are the notes of the chord, 8 and 0 are an octave above
    // 1 and 3, and 4 is the fifth below.
    int GetStep(char digit, double start) const {
        const Chord& chord = _song.GetChord(start);
        // A chord with too few tones gives its last one instead, so 7 on a plain triad plays the
        // fifth.
        const auto tone = [&](std::size_t i) { return chord.tones[std::min(i, chord.tones.size() - 1)]; };
        const std::map<char, int> steps = {{'1', 0},  {'3', tone(1)},      {'5', tone(2)},     {'7', tone(3)},
                                           {'8', 12}, {'0', 12 + tone(1)}, {'4', tone(2) - 12}};
        const auto step = steps.find(digit);
        if (step == steps.end())
            _line.Fail("a pattern knows the digits 1 3 5 7 8 0 and 4");
        // Just the root is moved near the center. The step is added afterwards, so 8 stays an
        // octave above 1.
        return GetNearest(chord.root) + step->second;
    }

    // Moves a tone by octaves to between 5 semitones below the center and 6 above. With the center
    // at 60, G (7) first becomes 67, which is 7 above, and so ends as 55.
    int GetNearest(int tone) const {
        // The remainder of a negative number is negative in C++, so 12 is added before it is taken
        // again.
        const int key = _center + ((tone - _center) % 12 + 12) % 12;
        return key - _center > 6 ? key - 12 : key;
    }

    const Line& _line;
    const Song& _song;
    std::optional<int> _drum;
    int _strength;
    double _gate;
    int _center;
    std::string _letters;
    std::vector<Note> _notes;
};

// Reads notes such as "C5/2 E5! _ C4+E4". The /2 is the length in sixteenths, also of the next notes.
std::vector<Note> ReadMelody(const Line& line, const Song& song) {
    std::vector<Note> notes;
    double start = (line.GetNumber("from", 1) - 1) * 16;
    // Notes last a quarter until the first length is given.
    double length = 4;
    std::stringstream words(Unfold(line.GetText("notes"), line));
    for (std::string word; words >> word;) {
        if (word == "|") {
            if (std::fabs(std::fmod(start, 16)) > 1e-6)
                line.Fail("bar " + std::to_string(int(start / 16) + 1) + " is not full at its bar line");
            continue;
        }
        if (const std::size_t slash = word.find('/'); slash != std::string::npos) {
            length = std::stod(word.substr(slash + 1));
            // An accent may follow the length. "E5/2!" sets the length to 2 and becomes "E5!", so
            // that the loop below finds the accent at the end.
            const std::string accent = std::isdigit(word.back()) ? "" : word.substr(word.size() - 1);
            word = word.substr(0, slash) + accent;
        }
        int strength = int(line.GetNumber("vel", 90));
        for (; word.ends_with('!') || word.ends_with('?'); word.pop_back())
            strength += word.ends_with('!') ? 20 : -25;
        // A rest adds no note, but still moves the start on below.
        if (word != "_")
            for (const std::string& name : Split(word, '+')) {
                const std::optional<int> drum = FindDrum(name);
                // Drum names are tried first, and their keys are not transposed by "tr".
                const int key = drum ? *drum : ToKey(name, line) + int(line.GetNumber("tr", 0));
                notes.push_back({start, length * line.GetNumber("gate", 0.9), key, strength});
            }
        // The next note starts after the full length, as the gate shortens just the sound.
        start += length;
    }
    // The melody may stop before the song does, but it has to stop at the end of a bar.
    if (song.bars && (std::fmod(start, 16) > 1e-6 || start > song.bars * 16 + 1e-6))
        line.Fail("the notes do not end with a bar of the song");
    return notes;
}

}

Song::Song(const Line& head)
    : bpm(head.GetNumber("bpm", 120)),
      bars(int(head.GetNumber("bars", 0))),
      _swing(head.GetNumber("swing", 0.5)) {
    std::stringstream words(head.GetText("chords"));
    for (std::string word; words >> word;) {
        if (word == "|")
            continue;
        // Each word fills a bar and is stored as two half bars: "C,G" changes in the middle, while
        // "C" is stored twice.
        const std::vector<std::string> halves = Split(word, ',');
        _chords.push_back(ToChord(halves.front(), head));
        _chords.push_back(ToChord(halves.back(), head));
    }
    // The chords repeat until the song ends, so their half bars must divide those of the song. For
    // 4 bars, 2 words fit (8 % 4 = 0), but 3 do not (8 % 6 = 2).
    if (bars && HasChords() && std::size_t(bars) * 2 % _chords.size())
        head.Fail("the chords do not fill the bars evenly");
}

double Song::GetSeconds(double sixteenth) const {
    const double beat = std::floor(sixteenth / 4);
    const double part = sixteenth / 4 - beat;
    // Swing moves the middle of a beat and stretches the two halves to fit, while the beats stay
    // in place. At 120 bpm and a swing of 0.6, sixteenth 2 comes at 0.3 s instead of 0.25 s. A
    // swing of 0.5 changes nothing.
    const double moved = part < 0.5 ? part * 2 * _swing : _swing + (part - 0.5) * 2 * (1 - _swing);
    return (beat + moved) * 60 / bpm;
}

std::optional<int> FindDrum(const std::string& name) {
    // The numbers are the percussion keys of General MIDI.
    static const std::map<std::string, int> drums = {
        {"kick", 36},    {"kick2", 35},     {"snare", 38},    {"rim", 37},     {"clap", 39},
        {"hat", 42},     {"openhat", 46},   {"crash", 49},    {"ride", 51},    {"splash", 55},
        {"tomlo", 43},   {"tommid", 47},    {"tomhi", 50},    {"cowbell", 56}, {"tamb", 54},
        {"wood", 76},    {"woodlo", 77},    {"triangle", 81}, {"shaker", 70},  {"guiro", 73},
        {"whistle", 72}, {"vibraslap", 58}, {"cuica", 78},    {"bongo", 60},   {"conga", 63}};
    const auto found = drums.find(name);
    return found == drums.end() ? std::nullopt : std::optional(found->second);
}

std::vector<Note> ReadNotes(const Line& line, const Song& song) {
    // A line that has both "pat" and "notes" is read as a pattern.
    return line.Has("pat") ? Pattern(line, song).Read() : ReadMelody(line, song);
}

}
