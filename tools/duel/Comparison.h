#pragma once

#include <array>
#include <map>
#include <string>
#include <vector>

/// What two games have written down about their matches, side by side.
class Comparison {
public:
    void Add(int player, const std::string& line);

    /// Writes down how far they agree. Whether that is enough.
    bool Report(bool isEachWeapon) const;

private:
    struct Shot {
        std::string weapon;
        std::vector<std::array<float, 2>> places;
    };
    struct Match {
        std::array<bool, 2> isMaster{};
        std::array<int, 2> results{-1, -1};
        std::array<std::map<int, std::string>, 2> turns;
        std::array<std::map<int, Shot>, 2> shots;
        std::map<int, std::array<float, 3>> mended;  // The ground, the tanks and the health.
    };

    /// How much there is of everything, and how much of it agrees.
    struct Tally {
        int turns = 0;
        int sameTurns = 0;
        int states = 0;
        int unmended = 0;
        int shots = 0;
        int sameShots = 0;
        std::map<std::string, std::array<int, 2>> weapons;
    };

    static void CompareTurns(const Match& match, Tally& tally);
    static void CountMended(const Match& match, Tally& tally);
    static void CompareShots(const Match& match, Tally& tally);
    static float GetDistance(const Shot& shot, const Shot& other);
    static bool IsSameTurn(const std::string& turn, const std::string& other);

    std::map<std::string, Match> _matches;
    std::array<std::string, 2> _present;
    int _refusals = 0;  // Both are honest, so there must be none.
};
