#pragma once

#include <array>
#include <map>
#include <string>
#include <vector>

/// Compares what two games report about the online matches that they play against each other.
class Comparison {
public:
    void Add(int player, const std::string& line);

    /// Prints how well the reports agree. Returns whether that is good enough.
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
        // For each round: how far a device was from the master's state, in units (ground), units or degrees
        // (tanks) and health points.
        std::map<int, std::array<float, 3>> mended;
    };

    /// Counts of turns, of states received from the master, and of shots. "same" and "unmended" count those
    /// that were equal on both devices.
    struct Tally {
        int turns = 0;
        int sameTurns = 0;
        int states = 0;
        int unmended = 0;
        int shots = 0;
        int sameShots = 0;
        /// For each weapon: the number of its shots, and of the equal ones.
        std::map<std::string, std::array<int, 2>> weapons;
    };

    static void CompareTurns(const Match& match, Tally& tally);
    static void CountMended(const Match& match, Tally& tally);
    static void CompareShots(const Match& match, Tally& tally);
    static float GetDistance(const Shot& shot, const Shot& other);
    static bool IsSameTurn(const std::string& turn, const std::string& other);

    std::map<std::string, Match> _matches;
    std::array<std::string, 2> _present;
    int _refusals = 0;  // Refused acts. Has to be 0, because both games are honest.
};
