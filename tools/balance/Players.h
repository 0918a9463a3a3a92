#pragma once

#include "foundation/kinds/TankType.h"

#include <cmath>
#include <cstddef>

namespace balance {

/// Players who come to a level for the first time, on average. Between two rows all of it grows evenly. What
/// they own comes from playing through all rewards with dice, without gems and the card shop.
struct Player {
    double level;
    double battles;    ///< Behind them. In the first six the tanks stand closer together.
    double miss;       ///< Two shots of three land nearer than that.
    double tankLevel;  ///< 0.5 is level 1 for every second player.
    double weaponLevel;
    double bigShotLevel;  ///< The first chests bring cards for this one.
};
inline constexpr Player Players[] = {
    {1, 0, 530, 0, 1, 1},         {3, 2, 490, 0, 1, 1},         {6, 5, 430, 0.5, 1.5, 2.5},
    {10, 10, 330, 1.1, 1.8, 3.3}, {15, 17, 330, 1.7, 1.8, 3.5}, {20, 25, 330, 2, 1.9, 3.5},
    {25, 34, 330, 2.4, 1.9, 3.6},
};

/// How many players shall win a level at the first try.
struct Goal {
    double level;
    double won;
};
inline constexpr Goal Goals[] = {{1, 98}, {25, 55}};

/// The day on which a cup opens, as the tool days shows it. Each tank is sent to only one cup a day, so the
/// best one may be having tea.
struct Cup {
    struct Tank {
        GameFlow::TankType type;
        double level;
        double weaponLevel;
    };
    double level;  ///< That players have reached in the story.
    Tank tanks[2];
    double won;  ///< How many players shall win it, in percent.
};
inline constexpr Cup Cups[] = {
    {6, {{GameFlow::TankType::Abrams, 1, 1.35}, {GameFlow::TankType::AbramsEnemy, 0, 1.25}}, 61},
    {11, {{GameFlow::TankType::AbramsEnemy, 1, 1.6}, {GameFlow::TankType::Koalitsia, 0.4, 1.2}}, 46},
    {21, {{GameFlow::TankType::AbramsEnemy, 2, 1.9}, {GameFlow::TankType::Koalitsia, 1.2, 1.8}}, 30},
};

/// What a table says about a level, also between two of its rows.
template<typename Row, std::size_t Count>
double At(const Row (&rows)[Count], double level, double Row::*field) {
    for (std::size_t i = 1; i < Count; ++i)
        if (level <= rows[i].level)
            return std::lerp(rows[i - 1].*field, rows[i].*field,
                             (level - rows[i - 1].level) / (rows[i].level - rows[i - 1].level));
    return rows[Count - 1].*field;
}

}
