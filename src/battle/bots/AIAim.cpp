#include "battle/bots/AIAim.h"

#include "battle/bots/AI.h"
#include "battle/Level.h"
#include "battle/LevelObject.h"
#include "battle/MatchRandom.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/AutoActivation.h"
#include "battle/weapons/base/WeaponFlyType.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/core/Angle.h"
#include "engine/physics/BoxCollider.h"
#include "engine/physics/GroundCollider.h"
#include "engine/physics/Physics.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

namespace {

// Shots over the hills aim this far above the highest hill or tank.
constexpr float OFFSET_TARGET_POINT = 1500;
constexpr float BelowCenter = 150;  // Straight shots aim this far below the enemy's centre, at the tracks.
constexpr float SmallDifference = 300;
constexpr float AboveTank = 20;
constexpr float MustMissExtra = 0.2f;
constexpr int ShareOfLimits = 10;

}

AIAim::AIAim(Level& level, Tank& tank, AI& bot)
    : _level(level), _tank(tank), _bot(bot), _ground(*TerrainManager::Instance().currentTerrain) {}

// Each call chooses a living enemy at random.
Vec3 AIAim::GetEnemyPosition() const {
    return _level.GetAliveEnemy().GetCenterPoint();
}

void AIAim::Targeting() {
    const bool isDirect = _tank.weapons.front()->GetWeaponFlyType() == WeaponFlyType::Direct;
    const Vec3 enemy = GetEnemyPosition();
    const float size = GetError();
    const float error = _level.GetRandom().Next(2) == 0 ? -size : size;
    const Vec3 target = isDirect ? enemy : enemy + Vec3{error * _level.GetAiPositionError(), 0, 0};
    const float wanted = isDirect ? ShootingDirectAngle(enemy) : ShootingAngle(enemy);
    float angle = CheckAngleOnAvailable(wanted) + (isDirect ? error * _level.GetAiAngleError() : 0);
    const Vec3 muzzle = _tank.GetWeaponSpawnPoint();
    const float speed = isDirect ? _level.RandomFloat(200, 300) : GetSpeed(muzzle, target, angle);
    SetWeaponActivationPossibility();
    if (_bot.AiDisabled)
        angle = muzzle.x < target.x ? 15 : 165;
    _level.AIShoot(_tank, speed, angle);
}

void AIAim::SetWeaponActivationPossibility() const {
    for (const Ref<AutoActivation>& trigger : _tank.weapons.front()->GetAutoActivations())
        trigger->activatePossibility = _bot.currentAISettings.defaultCleverness;
}

float AIAim::CheckAngleOnAvailable(float angle) const {
    return _tank.LimitAngle(angle);
}

bool AIAim::IsBarrelInsideTerrain() const {
    return _ground.GetOwner().Get<GroundCollider>().Contains(_tank.GetWeaponSpawnPoint().GetFlat());
}

float AIAim::GetError() const {
    const std::vector<AIRoundParameters>& rows = _level.aiParameters;
    if (rows.empty())
        return 0;
    auto row = std::ranges::find(rows, _bot.GetCurrentRound(), &AIRoundParameters::round);
    if (row == rows.end())
        --row;
    if (_bot.IsMustMiss)
        row = rows.begin();
    const float error = _level.RandomFloat(row->minMultiplyer, row->maxMultiplyer);
    if (!_bot.IsMustMiss)
        return error;
    return error < _level.minAICurrencyWhenMustMiss ? _level.minAICurrencyWhenMustMiss
                                                    : error + MustMissExtra;
}

float AIAim::ShootingDirectAngle(const Vec3& enemy) const {
    const Vec2 target = enemy.GetFlat() - Vec2{0, BelowCenter};
    return (target - _tank.GetTransform().GetWorldPosition().GetFlat()).GetAngle();
}

// Points the barrel at the aim point, which lies high above the highest hill or tank between the bot and its
// enemy.
float AIAim::ShootingAngle(const Vec3& enemy) const {
    const Vec2 barrel = _tank.GetBarrelPoint().GetFlat();
    const int enemyIndex = GetRoutIndex(enemy.GetFlat());
    const int ownIndex = GetRoutIndex(barrel);
    _bot.IsEnemyLeft = enemyIndex < ownIndex;
    const int edge = _bot.IsEnemyLeft ? ownIndex - 4 : ownIndex + 2;
    Points points =
        _bot.IsEnemyLeft ? GetPositionsForRange(enemyIndex, edge) : GetPositionsForRange(edge, enemyIndex);
    AddTeamTanksPoints(points);
    points.push_back(enemy.GetFlat());

    const Vec2 highest =
        CheckMaxPositionOnError(GetMaxPositionByTerrainCollide(GetMaxHeight(points), barrel, edge), enemy);
    float angle = (highest - barrel).GetAngle();
    if (_bot.currentAISettings.Type != AIType::Default)
        return angle;
    if (angle < 45)
        angle += float(_level.GetRandom().Next(20, 30));
    else if (angle > 145 && angle < 180)
        angle += float(_level.GetRandom().Next(-30, -20));
    return angle;
}

int AIAim::GetRoutIndex(const Vec2& position) const {
    return _ground.GetRoutIndex(position.x) + 1;
}

void AIAim::AddTeamTanksPoints(Points& points) const {
    for (const Ref<Tank>& tank : _tank.IsRightTank ? _level.firstTeamTanks : _level.secondTeamTanks)
        if (tank)
            points.push_back(GetTankPoint(*tank));
}

AIAim::Points AIAim::GetPositionsForRange(int start, int end) const {
    Points points;
    const Vec2 place = _ground.GetTransform().GetWorldPosition().GetFlat();
    for (int i = std::max(start, 1); i < std::min(end, _ground.GetSurfaceCount()); ++i)
        points.push_back(_ground.startTerrainPoints[std::size_t(i)] + place);
    return points;
}

// Returns an aim point high above the highest of the given positions. If the bot stands higher than its enemy
// and than all positions, the last position counts.
Vec2 AIAim::GetMaxHeight(const Points& positions) const {
    if (positions.empty())
        return {};
    const float own = _tank.GetTransform().GetWorldPosition().y;
    Vec2 best = positions.front();
    for (const Vec2 point : positions)
        if (point.y >= best.y || (best.y <= own && GetEnemyPosition().y < own))
            best = point;
    const float height = best.y + OFFSET_TARGET_POINT;
    return {best.x, height < own ? own + SmallDifference : height};
}

// If a hill blocks the straight way from the barrel to the aim point, returns one above the ground close to
// the bot instead, provided that it is about as high. The walls beside the ground don't count as hills.
Vec2 AIAim::GetMaxPositionByTerrainCollide(Vec2 highest, Vec2 barrel, int index) const {
    const auto hits = engine::Physics::Get().CastRayThrough(barrel, highest - barrel);
    const bool isBlocked = std::ranges::any_of(hits, [](const RayHit& hit) {
        return LevelObject::KindOf(*hit.collider) == CollideObjectType::Terrain;
    });
    for (int i = 1; isBlocked && i <= ShareOfLimits; ++i) {
        const Points near = _bot.IsEnemyLeft ? GetPositionsForRange(index - 5 * i, index)
                                             : GetPositionsForRange(index, index + 5 * i);
        const Vec2 nearest = GetMaxHeight(near);
        if (near.empty() || std::abs(highest.y - nearest.y) > SmallDifference)
            break;
        highest = nearest;
    }
    return highest;
}

// If the aim point is lower than the bot, returns one high above the enemy instead.
Vec2 AIAim::CheckMaxPositionOnError(Vec2 highest, const Vec3& enemy) const {
    return highest.y < GetTankPoint(_tank).y ? Vec2{enemy.x, enemy.y + OFFSET_TARGET_POINT} : highest;
}

// Returns a point just above a tank, on the side that is nearer to the bot.
Vec2 AIAim::GetTankPoint(const Tank& tank) const {
    const Vec2 place = tank.GetTransform().GetWorldPosition().GetFlat();
    const auto* box = tank.GetOwner().FindInChildren<BoxCollider>();
    const Vec2 size = box ? box->GetSize() : Vec2{};
    const float side = place.x <= _tank.GetTransform().GetWorldPosition().x ? 1 : -1;
    return place + Vec2{side * size.x / 2, size.y + AboveTank};
}

float AIAim::GetSpeed(const Vec3& start, const Vec3& target, float angle) {
    const Vec2 way = (target - start).GetFlat();
    const float radians = ToRadians(angle);
    const float slope = std::tan(radians);
    const float height = std::abs(way.x * slope - way.y);
    const float speed = std::abs(way.x / std::cos(radians)) *
                        std::sqrt(engine::Physics::Gravity / (2 * std::max(height, 1.0f)));
    return std::isfinite(speed) ? speed : 0;
}

}
