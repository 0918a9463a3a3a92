/*
 * Works out from recorded losses how matches would have ended with another damage factor, without
 * playing them again. FindDeath adds up one side's losses turn by turn, GetWon compares the turns
 * in which both sides would fall, and FindFactor tries factors until GetWon comes nearest to a
 * wanted share.
 */
#include "tools/balance/Wish.h"

#include "battle/tanks/Tank.h"

#include <algorithm>
#include <cmath>

namespace balance {

// Returns the turn in which the player's tank or the bot would be destroyed, with the luck of
// Tank::ApplyLuck. If the recorded turns aren't enough, their second half is repeated.
int Wish::FindDeath(const Record& record, bool isPlayer, float factor, float luck) const {
    const int most = isPlayer ? record.playerHealth : _health;
    const auto isBelow = [most](int health, float percent) {
        return health < int(percent * float(most) * 0.01f);
    };
    int health = most;
    for (int turn = 0; turn < 4 * MostTurns; ++turn) {
        // Turns past the record map into its second half: if MostTurns were 20, turn 23 would read
        // 23 % 10 + 10 = 13.
        const auto& losses = record.turns[turn < MostTurns ? turn : turn % (MostTurns / 2) + MostTurns / 2];
        int lost = int(std::lround(float(isPlayer ? losses.toPlayer : losses.toBot) * factor));
        const int after = health - lost;
        if (isPlayer && luck < _tank.chanceATLPlayerTank &&
            isBelow(std::abs(after), _tank.percentATLPlayerTankHealth))
            lost = int(_tank.percentATLPlayerTankDamage * float(lost) * 0.01f);
        else if (!isPlayer && luck < _tank.chanceATLAITank && isBelow(after, _tank.percentATLAITankHealth))
            lost = health;
        health -= lost;
        if (health <= 0)
            return turn;
    }
    return 4 * MostTurns;
}

double Wish::GetWon(float factor) const {
    std::vector<int> bots, players;
    for (const Record& record : _records)
        for (float luck = 0.05f; luck < 1; luck += 0.1f) {
            // Ten luck values from 0.05 to 0.95 stand for the random draws, so the result is
            // repeatable.
            bots.push_back(FindDeath(record, false, 1, luck));
            // The recorded losses already contain _factor, so only the ratio counts: a record made
            // with 0.5 and tested with 1 doubles the player's losses.
            players.push_back(FindDeath(record, true, factor / _factor, luck));
        }
    std::ranges::sort(bots);
    double won = 0;
    // Each death of the player is paired with each death of a bot, across all records. lower_bound
    // counts the bots that fall strictly earlier: for bots {3, 5, 5} and a player who falls in
    // turn 5, only one pair is won.
    for (const int turn : players)
        won += double(std::ranges::lower_bound(bots, turn) - bots.begin());
    return won / double(bots.size() * players.size());
}

float Wish::FindFactor(double won) const {
    float best = 0.05f;
    // The strict comparison keeps the smallest factor if several come equally near.
    for (float factor = 0.05f; factor < 4; factor += 0.05f)
        if (std::abs(GetWon(factor) - won) < std::abs(GetWon(best) - won))
            best = factor;
    return best;
}

}
