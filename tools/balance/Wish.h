#pragma once

#include "tools/balance/Match.h"

namespace balance {

/// Calculates how recorded matches would have ended with other numbers. In the recorded matches no tank could
/// be destroyed.
class Wish {
public:
    Wish(const std::vector<Record>& records, float health, float factor)
        : _records(records), _health(int(health)), _factor(factor) {}

    /// Returns the share of matches that the player wins with a damage factor, from 0 to 1. Combines each
    /// player with each opponent.
    double GetWon(float factor) const;

    /// Returns the damage factor, in steps of 0.05, whose share of won matches is nearest to a given one.
    float FindFactor(double won) const;

private:
    const std::vector<Record>& _records;
    int _health;
    float _factor;
};

}
