#pragma once

#include "foundation/kinds/TankType.h"

#include <cmath>
#include <cstddef>

namespace balance {

/// The average player who comes to a level for the first time. The tanks and weapons result from a simulation
/// of all rewards, without gems and the cards of the shop.
struct Player {
    double level;
    double battles;    ///< Battles before this one. In the first six the tanks stand closer together.
    double miss;       ///< Two of three shots land at most this many units from the target.
    double tankLevel;  ///< Mean level of the tank: 0.5 if every second player has level 1.
    double weaponLevel;
    /// Higher than the level of other weapons, because the first chests contain cards for BigShot.
    double bigShotLevel;
};
inline constexpr Player Players[] = {
    {1, 0, 530, 0, 1, 1},         {3, 2, 490, 0, 1, 1},         {6, 5, 430, 0.5, 1.5, 2.5},
    {10, 10, 330, 1.1, 1.8, 3.3}, {15, 17, 330, 1.7, 1.8, 3.5}, {20, 25, 330, 2, 1.9, 3.5},
    {25, 34, 330, 2.4, 1.9, 3.6},
};

/// The percentage of players who should win a level at the first try.
struct Goal {
    double level;
    double won;
};
inline constexpr Goal Goals[] = {{1, 98}, {25, 55}};

/// The average player on the day on which a tournament opens, as measured with the tool "days". A tank can
/// fight in only one tournament a day, so the best tank may not be available.
struct Cup {
    struct Tank {
        GameFlow::TankType type;
        double level;
        double weaponLevel;
    };
    double level;  ///< The level of the story that players have reached.
    Tank tanks[2];
    double won;  ///< The percentage of players who should win the tournament.
};
inline constexpr Cup Cups[] = {
    {6, {{GameFlow::TankType::Abrams, 1, 1.35}, {GameFlow::TankType::AbramsEnemy, 0, 1.25}}, 61},
    {11, {{GameFlow::TankType::AbramsEnemy, 1, 1.6}, {GameFlow::TankType::Koalitsia, 0.4, 1.2}}, 46},
    {21, {{GameFlow::TankType::AbramsEnemy, 2, 1.9}, {GameFlow::TankType::Koalitsia, 1.2, 1.8}}, 30},
};

/// Returns a value of a table for a level. Values between two rows are interpolated.
template<typename Row, std::size_t Count>
double At(const Row (&rows)[Count], double level, double Row::*field) {
    for (std::size_t i = 1; i < Count; ++i)
        if (level <= rows[i].level)
            return std::lerp(rows[i - 1].*field, rows[i].*field,
                             (level - rows[i - 1].level) / (rows[i].level - rows[i - 1].level));
    return rows[Count - 1].*field;
}

}
