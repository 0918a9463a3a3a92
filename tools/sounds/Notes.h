#pragma once

#include "tools/sounds/Recipe.h"

#include <optional>

namespace sounds {

struct Chord {
    int root = 0;            // The root of the chord: 0 is C.
    std::vector<int> tones;  // The tones of the chord in semitones above the root.
};

/// A note. Times are in sixteenths of a bar.
struct Note {
    double start;
    double length;
    int key;  // The pitch: 60 is middle C.
    int strength;
};

/// The tempo and the chords that all instruments of a sound share.
class Song {
public:
    explicit Song(const Line& head);

    double bpm = 120;
    int bars = 0;  // The length in bars, or 0 if the sound is a jingle of any length.

    /// Returns the time of a sixteenth in seconds. With swing, the eighths between the beats are later.
    double GetSeconds(double sixteenth) const;
    bool HasChords() const { return !_chords.empty(); }
    const Chord& GetChord(double sixteenth) const {
        return _chords[std::size_t(sixteenth / 8) % _chords.size()];
    }

private:
    double _swing = 0.5;
    std::vector<Chord> _chords;  // The chords of the piece, two for each bar.
};

/// Returns the key of a drum in the percussion kit, or nothing if there is no such drum.
std::optional<int> FindDrum(const std::string& name);

/// Returns the notes that an instrument plays. Its line in the recipe of the sound has either "pat", a rhythm
/// with one letter for each sixteenth, or "notes", a melody such as "C5/2 E5".
std::vector<Note> ReadNotes(const Line& line, const Song& song);

}
