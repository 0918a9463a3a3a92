#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class AI;
class Level;
class Tank;
class TerrainBase;

/// Calculates one shot of a bot at an enemy: over the hills, or straight if the weapon flies straight. An
/// error makes the bot miss sometimes.
class AIAim {
public:
    AIAim(Level& level, Tank& tank, AI& bot);

    /// Aims at a random enemy. The tank fires when it is marked as ready.
    void Targeting();

    /// Returns how strongly the bot misses in this turn; see AIRoundParameters. Draws a random number.
    float GetError() const;

    /// Returns the speed at which a projectile has to be fired at this angle to fly from start to target.
    static float GetSpeed(const Vec3& start, const Vec3& target, float angle);

    // Return the barrel's angle for a straight shot at an enemy, and for a shot over the hills.
    float ShootingDirectAngle(const Vec3& enemy) const;
    float ShootingAngle(const Vec3& enemy) const;

    /// Limits an angle to those that the barrel can reach.
    float CheckAngleOnAvailable(float angle) const;

    /// Whether the muzzle of the bot's tank is inside a hill. Not called.
    bool IsBarrelInsideTerrain() const;

private:
    using Points = std::vector<Vec2>;

    void SetWeaponActivationPossibility() const;
    Vec3 GetEnemyPosition() const;
    int GetRoutIndex(const Vec2& position) const;
    Points GetPositionsForRange(int start, int end) const;
    void AddTeamTanksPoints(Points& points) const;
    Vec2 GetMaxHeight(const Points& positions) const;
    Vec2 GetMaxPositionByTerrainCollide(Vec2 highest, Vec2 barrel, int index) const;
    Vec2 CheckMaxPositionOnError(Vec2 highest, const Vec3& enemy) const;
    Vec2 GetTankPoint(const Tank& tank) const;

    Level& _level;
    Tank& _tank;
    AI& _bot;
    const TerrainBase& _ground;
};

}
