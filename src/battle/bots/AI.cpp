#include "battle/bots/AI.h"

#include "battle/Level.h"
#include "battle/MatchRandom.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "gameflow/LevelManager.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(AI)

void AI::OnEnable() {
    Level::OnLevelStateChanged.Add(this, &AI::Level_OnLevelStateChanged);
}

void AI::OnDisable() {
    Level::OnLevelStateChanged.Remove(this, &AI::Level_OnLevelStateChanged);
}

std::vector<WeaponBarInfo> AI::AvailableWeapons() const {
    return GetOwner().Find<Tank>()->availableWeapons;
}

void AI::Level_OnLevelStateChanged(LevelState state, LevelState) {
    const Tank& tank = *GetOwner().Find<Tank>();
    if (state == (tank.IsRightTank ? LevelState::SecondTeamTargeting : LevelState::FirstTeamTargeting))
        Run(Shoot());
}

Task<> AI::Shoot() {
    co_await Seconds(2);
    Tank& tank = *GetOwner().Find<Tank>();
    Level& level = *LevelManager::Instance().GetLevel();
    if (!tank.IsAlive() || !level.IsTargeting())
        co_return;
    ++_currentRound;
    Targeting(level);
    co_await Seconds(1);
    tank.SetReadyForShot(true);
    level.Fire();
}

// On a high arc, so that hills are rarely in the way.
void AI::Targeting(Level& level) const {
    Tank& tank = *GetOwner().Find<Tank>();
    const Vec3 start = tank.GetWeaponSpawnPoint();
    const Vec3 target = level.GetAliveEnemy().GetCenterPoint();
    const float error = GetError(level) * (level.GetRandom().Next(2) == 0 ? -1.0f : 1.0f);
    const Vec2 way = (target - start).GetFlat() + Vec2{error * level.GetAiPositionError(), 0};
    const float angle = way.x > 0 ? 60 : 120;
    const float slope = std::tan(60 * std::numbers::pi_v<float> / 180);
    const float drop = std::max(std::abs(way.x) * slope - way.y, 1.0f);
    const float gravity = WeaponGeneral::GRAVITY_ACCELERATION * WeaponGeneral::SCALE;
    const float speed = std::abs(way.x) / 0.5f * std::sqrt(gravity / (2 * drop));
    level.AIShoot(tank, speed, angle);
}

float AI::GetError(Level& level) const {
    const std::vector<AIRoundParameters>& rows = level.aiParameters;
    if (rows.empty())
        return 0;
    const std::size_t row = IsMustMiss ? 0 : std::min(std::size_t(_currentRound), rows.size()) - 1;
    const float error = level.RandomFloat(rows[row].minMultiplyer, rows[row].maxMultiplyer);
    return IsMustMiss ? std::max(error, level.minAICurrencyWhenMustMiss) : error;
}

}
