#pragma once

#include "tools/balance/Match.h"

namespace balance {

/// How a match would have gone on for other numbers, worked out from those in which nobody could die.
class Wish {
public:
    Wish(const std::vector<Record>& records, float health, float factor)
        : _records(records), _health(int(health)), _factor(factor) {}

    /// The share of all pairs of a player and an opponent in which the player wins, from 0 to 1.
    double GetWon(float factor) const;

    /// The damage factor, in steps of 0.05, that comes nearest to a share won.
    float FindFactor(double won) const;

private:
    const std::vector<Record>& _records;
    int _health;
    float _factor;
};

}
