#pragma once

#include <cstdint>
#include <filesystem>
#include <map>
#include <string>
#include <utility>
#include <vector>

namespace sounds {

/// A line of a recipe: a kind, a name and values, like "tone sine f=440 d=.5".
struct Line {
    std::string kind;
    std::string name;
    std::map<std::string, std::string> values;
    std::string place;  // File and line, for messages.

    bool Has(const std::string& key) const { return values.contains(key); }
    std::string GetText(const std::string& key, const std::string& missing = "") const;
    double GetNumber(const std::string& key, double missing) const;
    std::vector<double> GetNumbers(const std::string& key) const;  // Between commas.

    /// Reports a mistake in this line.
    [[noreturn]] void Fail(const std::string& problem) const;
};

/// What a sound consists of. A preset is only a part of other sounds.
struct Recipe {
    Line head;
    std::vector<Line> layers;
    std::filesystem::path folder;

    bool IsPreset() const { return head.kind == "preset"; }
    bool IsLoop() const { return head.Has("loop"); }
    int GetVariantCount() const { return int(head.GetNumber("var", 1)); }

    /// Where its result lies: "coin.ogg", its second variant "coin.2.ogg", and a loop "rain.loop.ogg".
    std::filesystem::path GetFile(int variant) const;
};

/// All recipes of a folder. Files nearer to its top are read first, so that others can use what they define.
/// See content/sounds/README.md for the language.
class Book {
public:
    explicit Book(const std::filesystem::path& folder);

    const std::vector<std::string>& GetNames() const { return _names; }  ///< In order, without presets.
    const Recipe& Get(const std::string& name, const Line& user) const;
    const Recipe& Get(const std::string& name) const { return _recipes.at(name); }

    /// The limits and the loudness of a sound: those of its class, unless it has its own.
    Line GetClass(const Recipe& recipe) const;

    /// A number that changes with everything a sound is made of.
    std::string GetFingerprint(const Recipe& recipe) const;

private:
    void Read(const std::filesystem::path& file);
    void Add(Line line, const std::filesystem::path& folder);
    void InsertTexts(Line& line) const;
    void Describe(const Recipe& recipe, std::string& text) const;

    std::map<std::string, Line> _classes;
    std::map<std::string, std::string> _texts;  // Named ones: "$name" in any value.
    std::map<std::string, Recipe> _recipes;
    std::vector<std::string> _names;
    Recipe* _current = nullptr;
};

/// A value that moves: "1>5:.2>0:1" starts at 1, reaches 5 after 0.2 seconds and 0 after one second.
class Curve {
public:
    Curve(const Line& line, const std::string& key, const std::string& missing, double factor = 1,
          double timeFactor = 1);

    bool IsFlat() const { return _points.size() == 1; }
    double GetEnd() const { return _points.back().first; }
    double At(double seconds) const;

    /// The same in equal ratios, as ears want frequencies.
    double AtRatio(double seconds) const;

private:
    std::pair<std::size_t, double> Find(double seconds) const;

    std::vector<std::pair<double, double>> _points;
};

/// Splits a text; "a,b" at "," gives "a" and "b".
std::vector<std::string> Split(const std::string& text, char separator);

std::uint64_t Hash(const std::string& text);

}
