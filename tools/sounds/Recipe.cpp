/*
 * Reads recipe files into sounds, presets, classes and named texts, and answers questions about
 * them. Book goes through the files in a fixed order; each line loses its comment, is split into
 * words, is checked for unknown keys, gets its "$" names replaced and is then stored. The order
 * matters, because a layer belongs to the last sound or preset above it, and "let" and "like" only
 * reach back to what has been read already. Numbers and curves stay text until they are asked for,
 * so a malformed number fails only at that point.
 */
#include "tools/sounds/Recipe.h"

#include <algorithm>
#include <cmath>
#include <filesystem>
#include <fstream>
#include <set>
#include <sstream>
#include <stdexcept>

namespace sounds {

namespace {

using Keys = std::set<std::string>;

// Each layer kind accepts these besides its own keys in KeysByKind.
const Keys LayerKeys = {"at", "a",  "h", "d",     "env",   "len", "g",   "pan", "w",   "rv", "lp",
                        "hp", "bp", "q", "drive", "crush", "am",  "rep", "jit", "tag", "mix"};
// GetClass also goes through this set, so a key must be here and in SoundKeys if a recipe is to
// override its class.
const Keys ClassKeys = {"lufs", "peak", "ch", "q", "dur", "atk", "low", "high", "small", "kb"};
const Keys SoundKeys = {"class", "like",  "only", "loop", "bpm",   "bars", "chords", "swing", "room",
                        "echo",  "drive", "lp",   "hp",   "var",   "len",  "seed",   "lufs",  "ch",
                        "dur",   "atk",   "low",  "high", "small", "kb",   "peak",   "q"};
// Copies the sets above, so it has to be defined after them.
const std::map<std::string, Keys> KeysByKind = {
    {"sound", SoundKeys},
    {"preset", SoundKeys},
    {"class", ClassKeys},
    {"let", {"text"}},
    {"tone", {"f", "det", "n", "fm", "vib", "pw"}},
    {"noise", {}},
    {"grain", {"rate", "f", "gd", "gl"}},
    {"hit", {"f"}},
    {"voice", {"f", "v", "sz", "br", "vib"}},
    {"inst", {"notes", "pat", "c", "vel", "gate", "from", "to", "bend", "bpm", "kit", "tr"}},
    {"use", {"p", "t", "only"}}};

// A kind is a layer if its own keys lack "lufs", which sound, preset and class have; "let" lacks
// it too and is excluded by name. The kind must be known, because at() throws for others.
bool IsLayer(const std::string& kind) {
    return !KeysByKind.at(kind).contains("lufs") && kind != "let";
}

void CheckKeys(const Line& line) {
    const auto known = KeysByKind.find(line.kind);
    if (known == KeysByKind.end())
        line.Fail("unknown kind '" + line.kind + "'");
    for (const auto& [key, value] : line.values)
        if (!known->second.contains(key) && !(IsLayer(line.kind) && LayerKeys.contains(key)))
            line.Fail("'" + line.kind + "' has no '" + key + "'");
}

/// Splits a line into words. Spaces inside quotes belong to a word.
class Words {
public:
    Words(const std::string& text, Line& line) : _text(text), _line(line) {}

    // The first bare word becomes the kind and the second the name. Pairs of key=value may stand
    // anywhere, and the last one wins if a key is repeated.
    void Read() {
        while (SkipBlanks()) {
            const std::string word = ReadWord("=");
            if (_at < _text.size() && _text[_at] == '=') {
                ++_at;
                // A value ends only at a blank, so it can contain more "=" signs.
                _line.values[word] = ReadWord("");
            } else if (_line.kind.empty()) {
                _line.kind = word;
            } else if (_line.name.empty()) {
                _line.name = word;
            } else {
                _line.Fail("stray word '" + word + "'");
            }
        }
    }

private:
    bool SkipBlanks() {
        _at = std::min(_text.find_first_not_of(" \t", _at), _text.size());
        return _at < _text.size();
    }

    // Quotes are dropped and may open in the middle of a word: a"b c"d gives "ab cd". Their
    // content is copied as it stands, so blanks and "=" have no meaning there.
    std::string ReadWord(const std::string& end) {
        std::string word;
        while (_at < _text.size() && (" \t" + end).find(_text[_at]) == std::string::npos) {
            if (_text[_at] != '"') {
                word += _text[_at++];
                continue;
            }
            const std::size_t close = _text.find('"', _at + 1);
            if (close == std::string::npos)
                _line.Fail("a quote is not closed");
            word += _text.substr(_at + 1, close - _at - 1);
            _at = close + 1;
        }
        return word;
    }

    const std::string& _text;
    Line& _line;
    std::size_t _at = 0;
};

// A "#" starts a comment only outside quotes and at the start or after a blank, so a note such as
// C#5 survives. Blanks at the end go too; otherwise Read would miss a "\" that is followed by
// blanks or a comment.
std::string WithoutComment(const std::string& text) {
    bool isQuoted = false;
    std::size_t end = 0;
    for (; end < text.size(); ++end) {
        isQuoted ^= text[end] == '"';
        if (text[end] == '#' && !isQuoted && (end == 0 || std::isspace(text[end - 1])))
            break;
    }
    while (end > 0 && std::isspace(text[end - 1]))
        --end;
    return text.substr(0, end);
}

// The whole text must be a number: "5x" fails because stod uses only one of its two letters. If
// stod throws, used stays 0, so empty and overflowing texts fail here as well, with the place of
// the line.
double ToNumber(const std::string& text, const std::string& key, const Line& line) {
    std::size_t used = 0;
    double number = 0;
    try {
        number = std::stod(text, &used);
    } catch (const std::exception&) {
    }
    if (used == 0 || used != text.size())
        line.Fail("'" + key + "' wants numbers, not '" + text + "'");
    return number;
}

}

// An empty text gives no parts, and a separator at the very end adds none: "1,2," has two parts.
// Empty parts elsewhere are kept.
std::vector<std::string> Split(const std::string& text, char separator) {
    std::vector<std::string> parts;
    std::stringstream stream(text);
    for (std::string part; std::getline(stream, part, separator);)
        parts.push_back(part);
    return parts;
}

// The product wraps at 64 bits. Fingerprints and the seeds of sounds both come from here, so
// another formula would change both. Letters are read as unsigned, so that the result doesn't
// depend on the sign of char.
std::uint64_t Hash(const std::string& text) {
    std::uint64_t hash = 1469598103934665603ull;
    for (const unsigned char letter : text)
        hash = (hash ^ letter) * 1099511628211ull;
    return hash;
}

// A key that is present but empty returns the empty text, not the replacement.
std::string Line::GetText(const std::string& key, const std::string& missing) const {
    const auto found = values.find(key);
    return found == values.end() ? missing : found->second;
}

double Line::GetNumber(const std::string& key, double missing) const {
    return Has(key) ? ToNumber(values.at(key), key, *this) : missing;
}

// A missing key gives an empty list, which callers use to see that an effect is off.
std::vector<double> Line::GetNumbers(const std::string& key) const {
    std::vector<double> numbers;
    for (const std::string& part : Split(GetText(key), ','))
        numbers.push_back(ToNumber(part, key, *this));
    return numbers;
}

void Line::Fail(const std::string& problem) const {
    throw std::runtime_error(place + ": " + problem);
}

std::filesystem::path Recipe::GetFile(int variant) const {
    const std::string number = variant ? "." + std::to_string(variant + 1) : "";
    return folder / (head.name + number + (IsLoop() ? ".loop.ogg" : ".ogg"));
}

Book::Book(const std::filesystem::path& folder) {
    std::vector<std::filesystem::path> files;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(folder))
        if (entry.path().extension() == ".txt")
            files.push_back(entry.path());
    // Directories are listed in no particular order, so the files are sorted by the number of
    // parts in their path and then by the path itself. "a/z.txt" with two parts comes before
    // "a/b/c.txt" with three.
    const auto depth = [](const auto& file) { return std::distance(file.begin(), file.end()); };
    std::ranges::sort(
        files, [&](const auto& a, const auto& b) { return std::pair(depth(a), a) < std::pair(depth(b), b); });
    for (const std::filesystem::path& file : files)
        Read(file);
}

void Book::Read(const std::filesystem::path& file) {
    std::ifstream stream(file);
    std::string joined;  // A "\" at the end of a line continues the line.
    int number = 0;
    for (std::string text; std::getline(stream, text);) {
        ++number;
        text = WithoutComment(text);
        if (text.ends_with('\\')) {
            joined += text.substr(0, text.size() - 1) + " ";
            continue;
        }
        // Takes the collected text and empties it for the next line. A continued line is reported
        // with the number of its last part.
        const std::string whole = std::exchange(joined, "") + text;
        if (whole.empty())
            continue;
        Line line;
        line.place = file.filename().string() + ":" + std::to_string(number);
        Words(whole, line).Read();
        CheckKeys(line);
        // Texts are inserted after the line was split, so a text with blanks or "=" stays inside
        // its value.
        InsertTexts(line);
        Add(std::move(line), file.parent_path());
    }
}

// A name ends at the first character that is not a letter or digit. "let" lines pass through here
// before they are stored, so stored texts contain no "$"; each replacement therefore removes one
// and the loop ends.
void Book::InsertTexts(Line& line) const {
    for (auto& [key, value] : line.values)
        for (std::size_t at; (at = value.find('$')) != std::string::npos;) {
            std::size_t end = at + 1;
            while (end < value.size() && std::isalnum(value[end]))
                ++end;
            const auto text = _texts.find(value.substr(at + 1, end - at - 1));
            if (text == _texts.end())
                line.Fail("no earlier 'let " + value.substr(at + 1, end - at - 1) + "'");
            value.replace(at, end - at, text->second);
        }
}

void Book::Add(Line line, const std::filesystem::path& folder) {
    if (line.kind == "let") {
        _texts[line.name] = line.GetText("text");
    } else if (line.kind == "class") {
        _classes[line.name] = line;
    } else if (IsLayer(line.kind)) {
        if (!_current)
            line.Fail("a layer before the first sound");
        _current->layers.push_back(std::move(line));
    } else {
        if (line.name.empty() || _recipes.contains(line.name))
            line.Fail("a sound needs a name of its own");
        // The recipe is complete before it is stored, so a sound can't be "like" itself.
        Recipe recipe{line, {}, folder};
        if (line.Has("like")) {
            const Recipe& base = Get(line.GetText("like"), line);
            // Inserting keeps keys that exist already, so the sound's own values win over those of
            // the base. The base was merged in the same way when it was read, so chains of "like"
            // work. Its layers come before the sound's own.
            recipe.head.values.insert(base.head.values.begin(), base.head.values.end());
            for (const Line& layer : base.layers)
                if (!line.Has("only") || layer.GetText("tag") == line.GetText("only"))
                    recipe.layers.push_back(layer);
        }
        if (!recipe.IsPreset())
            _names.push_back(line.name);
        // Elements of a std::map stay where they are when others are added, so this pointer
        // remains valid.
        _current = &_recipes.emplace(line.name, std::move(recipe)).first->second;
    }
}

// The error names the line of the user, since that is where the wrong name stands.
const Recipe& Book::Get(const std::string& name, const Line& user) const {
    const auto found = _recipes.find(name);
    if (found == _recipes.end())
        user.Fail("no earlier recipe '" + name + "'");
    return found->second;
}

Line Book::GetClass(const Recipe& recipe) const {
    const auto found = _classes.find(recipe.head.GetText("class"));
    if (found == _classes.end())
        recipe.head.Fail("'" + recipe.head.name + "' has no known class=");
    // Works on a copy, so that the values of one recipe don't leak into the class.
    Line limits = found->second;
    for (const std::string& key : ClassKeys)
        if (recipe.head.Has(key))
            limits.values[key] = recipe.head.GetText(key);
    return limits;
}

std::string Book::GetFingerprint(const Recipe& recipe) const {
    std::string text;
    // These four values of the class count even if the recipe doesn't set them. Missing ones still
    // add a blank, which keeps the positions apart.
    for (const char* key : {"lufs", "peak", "ch", "q"})
        text += GetClass(recipe).GetText(key) + " ";
    Describe(recipe, text);
    char number[20];
    std::snprintf(number, sizeof number, "%016llx", static_cast<unsigned long long>(Hash(text)));
    return number;
}

// Adds everything that determines a sound to a text. The limits don't: they only judge the result.
void Book::Describe(const Recipe& recipe, std::string& text) const {
    // "like" and "only" are left out because their effect is already in the merged values and
    // layers.
    static const Keys limits = {"dur", "atk", "low", "high", "small", "kb", "like", "only"};
    for (const auto& [key, value] : recipe.head.values)
        if (!limits.contains(key))
            text += key + "=" + value + " ";
    for (const Line& layer : recipe.layers) {
        text += "\n" + layer.kind + " " + layer.name + " ";
        for (const auto& [key, value] : layer.values)
            text += key + "=" + value + " ";
        // Follows the used recipe, so that a change in a preset also changes the fingerprint of
        // its users.
        if (layer.kind == "use")
            Describe(Get(layer.name, layer), text);
    }
}

// Each part is VALUE or VALUE:TIME, and a part without a time is at 0. With a factor of 2,
// "1>5:.2" becomes the points (0, 2) and (0.2, 10).
Curve::Curve(const Line& line, const std::string& key, const std::string& missing, double factor,
             double timeFactor) {
    for (const std::string& part : Split(line.GetText(key, missing), '>')) {
        const std::size_t colon = part.find(':');
        const double time =
            colon == std::string::npos ? 0 : ToNumber(part.substr(colon + 1), key, line) * timeFactor;
        // Find divides by the distance between two points, so equal times must not occur.
        if (!_points.empty() && time <= GetEnd())
            line.Fail("the times of '" + key + "' must rise");
        _points.push_back({time, ToNumber(part.substr(0, colon), key, line) * factor});
    }
    // Find and GetEnd rely on at least one point.
    if (_points.empty())
        line.Fail("'" + key + "' is empty");
}

// Returns the index of the curve's point before a moment, and the share of the way to the next point.
std::pair<std::size_t, double> Curve::Find(double seconds) const {
    // For "1>5:.2>0:1" and 0.1 seconds, next stops at 1, which gives point 0 and a share of 0.5;
    // At then returns 3. Before the first point and from the last one on, the share is 0, so that
    // callers don't read past the end.
    std::size_t next = 0;
    while (next < _points.size() && _points[next].first <= seconds)
        ++next;
    if (next == 0 || next == _points.size())
        return {next ? next - 1 : 0, 0};
    const double start = _points[next - 1].first;
    return {next - 1, (seconds - start) / (_points[next].first - start)};
}

double Curve::At(double seconds) const {
    const auto [index, share] = Find(seconds);
    const double value = _points[index].second;
    return share == 0 ? value : value + (_points[index + 1].second - value) * share;
}

// Halfway from 100 to 400 this gives 200, where At gives 250. The values must be above zero,
// because the next one is divided by the current one.
double Curve::AtRatio(double seconds) const {
    const auto [index, share] = Find(seconds);
    const double value = _points[index].second;
    return share == 0 ? value : value * std::pow(_points[index + 1].second / value, share);
}

}
