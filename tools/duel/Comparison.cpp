/*
 * Sorts the lines that two games report by match, side and round, and counts how often both tell
 * the same. Add is called for each line as it arrives and remembers for each side which match it
 * is in. Report goes through the matches afterwards, prints the differences and decides whether
 * the agreement suffices. Turns and shots are compared only for rounds that both sides have
 * reported.
 */
#include "tools/duel/Comparison.h"

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <limits>
#include <sstream>

namespace {

constexpr float Pixel = 2;  // One pixel of the screen, in units.
constexpr float Far = 1e6f;

float ReadNumber(const std::string& line, const std::string& name) {
    // The number begins after two quotes and a colon, hence the 3: for "round" it is 8 characters
    // behind the place. strtof stops by itself at the comma or brace that follows. A missing name
    // gives 0, which for a difference reads as none.
    const std::size_t place = line.find('"' + name + "\":");
    return place == std::string::npos ? 0 : std::strtof(&line[place + name.size() + 3], nullptr);
}

}

void Comparison::Add(int player, const std::string& line) {
    const auto side = std::size_t(player);
    std::istringstream words(line);
    std::string kind;
    words >> kind;
    // Opens a match for this side: its following lines belong to it until the next "match" line.
    // Both sides share the entry with this id, whichever of them reports first.
    if (kind == "match") {
        int isMaster = 0;
        words >> _present[side] >> isMaster;
        _matches[_present[side]].isMaster[side] = isMaster;
        return;
    }
    // Counted before the check for a present match, so a refusal outside a match counts too.
    _refusals += kind == "refused";
    if (kind == "error" || kind == "refused")
        std::printf("%s %s\n", player == 0 ? "A" : "B", line.c_str());
    // Lines before the first match of a side belong to none.
    if (_present[side].empty())
        return;
    Match& match = _matches[_present[side]];
    int round = 0;
    if (kind == "turn") {
        words >> round;
        // Keeps the whole line for IsSameTurn. If a round is reported twice, the first report
        // stays.
        match.turns[side].try_emplace(round, line);
    } else if (kind == "end") {
        words >> match.results[side];
    } else if (kind == "mend") {
        // These differences aren't kept by side, so for each round the first report from either
        // game counts.
        match.mended.try_emplace(
            int(ReadNumber(line, "round")),
            std::array{ReadNumber(line, "ground"), ReadNumber(line, "tanks"), ReadNumber(line, "health")});
    } else if (kind == "shot") {
        Shot shot;
        words >> round >> shot.weapon;
        char comma = 0;
        // Reads pairs until one is incomplete: "shot 4 Drill 10,3 12,3" gives round 4, the weapon
        // Drill and two places.
        for (std::array<float, 2> place{}; words >> place[0] >> comma >> place[1];)
            shot.places.push_back(place);
        match.shots[side].try_emplace(round, shot);
    }
}

// Compares the explosions and craters of a shot on the two devices of an online match. Returns the largest
// distance between their positions, or Far if their number or the weapon differs.
float Comparison::GetDistance(const Shot& shot, const Shot& other) {
    // Far is beyond every tolerance, so such a shot counts as different without comparing places.
    if (shot.places.size() != other.places.size() || shot.weapon != other.weapon)
        return Far;
    float distance = 0;
    // Marks are compared in the order in which they were reported. Two shots without marks have
    // the distance 0 and are equal.
    for (std::size_t i = 0; i < shot.places.size(); ++i)
        distance = std::max(distance, std::hypot(shot.places[i][0] - other.places[i][0],
                                                 shot.places[i][1] - other.places[i][1]));
    return distance;
}

// Whether two turns are equal: the ground and the health exactly, and the tanks within a tenth of a unit.
bool Comparison::IsSameTurn(const std::string& turn, const std::string& other) {
    std::istringstream a(turn);
    std::istringstream b(other);
    std::string wordA;
    std::string wordB;
    while (a >> wordA && b >> wordB) {
        float xA = 0;
        float yA = 0;
        float xB = 0;
        float yB = 0;
        // A word with two numbers around a comma is a position, and everything else must match as
        // text. "10.02,5" equals "10.05,5", since they are 0.03 apart, but "100" differs from
        // "101".
        const bool isPlace = std::sscanf(wordA.c_str(), "%f,%f", &xA, &yA) == 2 &&
                             std::sscanf(wordB.c_str(), "%f,%f", &xB, &yB) == 2;
        if (isPlace ? std::hypot(xA - xB, yA - yB) > 0.1f : wordA != wordB)
            return false;
    }
    return true;
}

void Comparison::CompareTurns(const Match& match, Tally& tally) {
    for (const auto& [round, turn] : match.turns[0]) {
        const auto other = match.turns[1].find(round);
        // A round that only one game reported isn't counted at all, so a match that breaks off
        // doesn't worsen the result.
        if (other == match.turns[1].end())
            continue;
        ++tally.turns;
        if (IsSameTurn(turn, other->second))
            ++tally.sameTurns;
        else
            std::printf("  a turn differs after the master's state:\n    %s\n    %s\n", turn.c_str(),
                        other->second.c_str());
    }
}

void Comparison::CountMended(const Match& match, Tally& tally) {
    for (const auto& [round, difference] : match.mended) {
        const auto [ground, tanks, health] = difference;
        ++tally.states;
        // Tanks have the same tolerance of a tenth as in IsSameTurn, while ground and health must
        // not change at all.
        if (ground == 0 && tanks < 0.1f && health == 0)
            ++tally.unmended;
        else
            std::printf("  the state of round %d changes the ground by %g, tanks by %g, health by %g\n",
                        round, ground, tanks, health);
    }
}

void Comparison::CompareShots(const Match& match, Tally& tally) {
    for (const auto& [round, shot] : match.shots[0]) {
        const auto other = match.shots[1].find(round);
        if (other == match.shots[1].end())
            continue;
        const float distance = GetDistance(shot, other->second);
        const bool isSame = distance <= Pixel;
        // Both names refer to the counters inside the map, so increasing them changes the tally. A
        // weapon that appears for the first time starts with zeros.
        auto& [shots, sameShots] = tally.weapons[shot.weapon];
        ++shots;
        ++tally.shots;
        sameShots += isSame;
        tally.sameShots += isSame;
        if (!isSame)
            std::printf("  %s in round %d hits different places: %zu and %zu marks, up to %.1f units apart\n",
                        shot.weapon.c_str(), round, shot.places.size(), other->second.places.size(),
                        distance);
    }
}

bool Comparison::Report(bool isEachWeapon) const {
    int masters = 0;
    int finished = 0;
    Tally tally;
    for (const auto& [id, match] : _matches) {
        masters += match.isMaster[0];
        // A side that never reported an end still has -1, so the match counts as finished only if
        // both results are positive and differ.
        finished += match.results[0] > 0 && match.results[1] > 0 && match.results[0] != match.results[1];
        CompareTurns(match, tally);
        CountMended(match, tally);
        CompareShots(match, tally);
    }
    std::printf("%zu matches, of which %d were played to the end. Game A was the master in %d\n",
                _matches.size(), finished, masters);
    std::printf("%d of %d turns were equal after the master's state. %d of %d states changed nothing\n",
                tally.sameTurns, tally.turns, tally.unmended, tally.states);
    std::printf("%d of %d shots hit the same places on both devices, within %.0f units\n", tally.sameShots,
                tally.shots, Pixel);
    std::printf("%d acts were refused\n", _refusals);
    if (isEachWeapon)
        for (const auto& [weapon, counts] : tally.weapons)
            std::printf("  %-22s %3d of %3d\n", weapon.c_str(), counts[1], counts[0]);
    // Requires at least one compared turn, so a run in which nothing happened fails. Turns must
    // all be equal, but one shot in a hundred may differ: 99 of 100 pass, 49 of 50 don't, because
    // 49 is less than 49.5.
    return tally.turns > 0 && tally.sameTurns == tally.turns && tally.sameShots >= tally.shots * 0.99 &&
           _refusals == 0;
}
