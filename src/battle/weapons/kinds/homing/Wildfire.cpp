#include "battle/weapons/kinds/homing/Wildfire.h"

#include "battle/Level.h"
#include "battle/MatchRandom.h"
#include "battle/tanks/Tank.h"
#include <cmath>

namespace GameFlow {

COMPONENT(Wildfire)

Tank* Wildfire::ChooseTarget() const {
    std::vector<Ref<Tank>> enemies = GetAliveEnemies();
    std::erase_if(enemies, [this](const Ref<Tank>& tank) {
        return std::abs(tank->GetTransform().GetWorldPosition().x - GetStartPosition().x) > radius;
    });
    return enemies.empty() ? nullptr
                           : enemies[std::size_t(GetLevel().GetRandom().Next(int(enemies.size())))].Get();
}

}
