#include "battle/weapons/kinds/strikes/Lightning.h"

#include "battle/Level.h"
#include "battle/MatchRandom.h"
#include "battle/terrain/TerrainManager.h"

namespace GameFlow {

COMPONENT(Lightning)

Task<> Lightning::Strike() {
    for (int i = 0; fallWeaponTemplate && i < fallItemCount; ++i) {
        const int points = GetLevel().GetRandom().Next(-spawnPointcountForRandom, spawnPointcountForRandom);
        const float x = GetPosition().x + float(points) * GetGround().GetSpacing();
        if (x > GetGround().leftBorder && x < GetGround().rightBorder)
            Emit(*fallWeaponTemplate, GetSurfacePosition(x), i + 1);
        co_await Wait(delayBetweenDivide);
    }
}

}
