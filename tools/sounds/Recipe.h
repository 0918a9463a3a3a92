#pragma once

#include <cstdint>
#include <filesystem>
#include <map>
#include <string>
#include <utility>
#include <vector>

namespace sounds {

/// A line of a recipe: a kind, a name and values, such as "tone sine f=440 d=.5".
struct Line {
    std::string kind;
    std::string name;
    std::map<std::string, std::string> values;
    std::string place;  // The file and line of the recipe, for error messages.

    bool Has(const std::string& key) const { return values.contains(key); }
    std::string GetText(const std::string& key, const std::string& missing = "") const;
    double GetNumber(const std::string& key, double missing) const;
    // Reads numbers that are separated by commas.
    std::vector<double> GetNumbers(const std::string& key) const;

    /// Throws an error that names this line of the recipe.
    [[noreturn]] void Fail(const std::string& problem) const;
};

/// The layers of a sound. A preset is a recipe that is only used in other recipes.
struct Recipe {
    Line head;
    std::vector<Line> layers;
    std::filesystem::path folder;

    bool IsPreset() const { return head.kind == "preset"; }
    bool IsLoop() const { return head.Has("loop"); }
    int GetVariantCount() const { return int(head.GetNumber("var", 1)); }

    /// Returns a file name such as "coin.ogg", "coin.2.ogg" (the second variant) or "rain.loop.ogg" (a loop).
    std::filesystem::path GetFile(int variant) const;
};

/// All recipes of a folder. Files nearer to the top of the folder are read first, so that others can use
/// their presets. content/sounds/README.md explains how recipes are written.
class Book {
public:
    explicit Book(const std::filesystem::path& folder);

    /// The names of all sounds in order, without presets.
    const std::vector<std::string>& GetNames() const { return _names; }
    const Recipe& Get(const std::string& name, const Line& user) const;
    const Recipe& Get(const std::string& name) const { return _recipes.at(name); }

    /// Returns the loudness that a sound must have, and limits, for example for its length. They come from
    /// the sound's class, such as "shot", unless its recipe sets them.
    Line GetClass(const Recipe& recipe) const;

    /// Returns a checksum of everything that determines a sound.
    std::string GetFingerprint(const Recipe& recipe) const;

private:
    void Read(const std::filesystem::path& file);
    void Add(Line line, const std::filesystem::path& folder);
    void InsertTexts(Line& line) const;
    void Describe(const Recipe& recipe, std::string& text) const;

    std::map<std::string, Line> _classes;
    std::map<std::string, std::string> _texts;  // Texts by their names. A value can use them as "$name".
    std::map<std::string, Recipe> _recipes;
    std::vector<std::string> _names;
    Recipe* _current = nullptr;
};

/// A value that changes with time: "1>5:.2>0:1" starts at 1, and is 5 after 0.2 seconds and 0 after one.
class Curve {
public:
    Curve(const Line& line, const std::string& key, const std::string& missing, double factor = 1,
          double timeFactor = 1);

    bool IsFlat() const { return _points.size() == 1; }
    double GetEnd() const { return _points.back().first; }
    double At(double seconds) const;

    /// Like At, but the value changes by equal factors between two points, so that a pitch changes evenly.
    double AtRatio(double seconds) const;

private:
    std::pair<std::size_t, double> Find(double seconds) const;

    std::vector<std::pair<double, double>> _points;
};

std::vector<std::string> Split(const std::string& text, char separator);

std::uint64_t Hash(const std::string& text);

}
