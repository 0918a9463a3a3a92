#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class AI;
class Level;
class Tank;
class TerrainBase;

/// Works out one shot of a bot: over the hills to an enemy, and then a little beside it.
class AIAim {
public:
    AIAim(Level& level, Tank& tank, AI& bot);

    void Targeting();

    /// How strongly the bot misses in this turn, as the match's aiParameters say.
    float GetError() const;

    /// The speed that carries a shell from one place to another if it leaves at this angle.
    static float GetSpeed(const Vec3& start, const Vec3& target, float angle);

    // To an enemy: straight, and over the hills.
    float ShootingDirectAngle(const Vec3& enemy) const;
    float ShootingAngle(const Vec3& enemy) const;

    /// As far as the barrel goes.
    float CheckAngleOnAvailable(float angle) const;

    /// Its muzzle sticks in a hill.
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
