#pragma once

#include "tools/balance/Match.h"

namespace balance {

/// Calculates how recorded matches would have ended if the bots had other health and did other damage. In the
/// recorded matches no tank could be destroyed.
class Wish {
public:
    /// Takes the bots' health and damage factor in the records, and a tank with the settings of
    /// Tank::ApplyLuck.
    Wish(const std::vector<Record>& records, float health, float factor, const Tank& tank)
        : _records(records), _health(int(health)), _factor(factor), _tank(tank) {}

    /// Returns the share of matches that the player would win with this damage factor of the bots.
    double GetWon(float factor) const;

    /// Returns the damage factor, in steps of 0.05, with which GetWon comes nearest to this share.
    float FindFactor(double won) const;

private:
    int FindDeath(const Record& record, bool isPlayer, float factor, float luck) const;

    const std::vector<Record>& _records;
    int _health;
    float _factor;
    const Tank& _tank;
};

}
