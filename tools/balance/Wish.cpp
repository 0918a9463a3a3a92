#include "tools/balance/Wish.h"

#include <algorithm>
#include <cmath>

namespace balance {

namespace {

// Returns the turn in which a tank with this health would be destroyed, with the luck of Tank::ApplyLuck. If
// the recorded turns aren't enough, their second half is repeated.
int FindDeath(const Record& record, bool isPlayer, int most, float factor, double luck) {
    int health = most;
    for (int turn = 0; turn < 4 * MostTurns; ++turn) {
        const auto& losses = record.turns[turn < MostTurns ? turn : turn % (MostTurns / 2) + MostTurns / 2];
        int lost = int(std::lround(float(isPlayer ? losses.toPlayer : losses.toBot) * factor));
        if (isPlayer && luck < 0.5 && std::abs(health - lost) < most / 10)
            lost /= 2;
        health -= lost;
        if (health <= 0 || (!isPlayer && health < most / 20))
            return turn;
    }
    return 4 * MostTurns;
}

}

double Wish::GetWon(float factor) const {
    std::vector<int> bots, players;
    for (const Record& record : _records) {
        bots.push_back(FindDeath(record, false, _health, 1, 1));
        for (const double luck : {0.25, 0.75})
            players.push_back(FindDeath(record, true, record.playerHealth, factor / _factor, luck));
    }
    std::ranges::sort(bots);
    double won = 0;
    for (const int turn : players)
        won += double(std::ranges::lower_bound(bots, turn) - bots.begin());
    return won / double(bots.size() * players.size());
}

float Wish::FindFactor(double won) const {
    float best = 0.05f;
    for (float factor = 0.05f; factor < 4; factor += 0.05f)
        if (std::abs(GetWon(factor) - won) < std::abs(GetWon(best) - won))
            best = factor;
    return best;
}

}
