#include "battle/tanks/Tank.h"

#include "battle/BonusBox.h"
#include "battle/bots/AI.h"
#include "battle/EffectManager.h"
#include "battle/Level.h"
#include "battle/LevelObject.h"
#include "battle/tanks/TankEngine.h"
#include "battle/TrajectoryDrawer.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/physics/Collider.h"
#include "engine/physics/RigidBody.h"
#include "gameflow/LevelManager.h"
#include "progress/CharacterManager.h"
#include "progress/ProgressManager.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace GameFlow {

COMPONENT(Tank)

namespace {

constexpr double FlySeconds = 0.5;  // At least.

Level* GetMatch() {
    return LevelManager::Instance().GetLevel();
}

}

void Tank::OnEnable() {
    BonusBox::OnBonusReceived.Add(this, &Tank::BonusBox_OnBonusReceived);
}

void Tank::OnDisable() {
    BonusBox::OnBonusReceived.Remove(this, &Tank::BonusBox_OnBonusReceived);
}

void Tank::BonusBox_OnBonusReceived(const std::string& driverId, const std::vector<WeaponBarInfo>& bonus,
                                    BonusType) {
    if (driverId != DriverID)
        return;
    if (IsPlayerTank())
        ++bonusBoxesFetched;
    SetAvailableWeapons(bonus, -1);
}

AI* Tank::GetAI() const {
    return GetOwner().Find<AI>();
}

bool Tank::IsPlayerTank() const {
    return GetMatch() && GetMatch()->GetPlayerTank() == this;
}

void Tank::SetNickname(const std::string& nickname) {
    _nickname = nickname;
}

int Tank::GetCurrentTankLevel() const {
    return ProgressManager::Instance().GetTankLevel(tankType);
}

void Tank::InitializeTank() {
    _healthPoints = GetMaxHealthPoints();
}

int Tank::GetMaxHealthPoints() const {
    if (IsAiStoryMode)
        return int(maxHealthAiStoryMode);
    const int last = int(healthPointsByLevel.size()) - 1;
    return int(hpMultiplier *
               float(healthPointsByLevel[std::size_t(std::clamp(GetCurrentTankLevel(), 0, last))]));
}

void Tank::SetHealthPoints(int points) {
    const int health = std::clamp(points, 0, GetMaxHealthPoints());
    if (health == _healthPoints)
        return;
    _healthPoints = health;
    OnHealthChanged(*this, IsRightTank, float(health) / float(GetMaxHealthPoints()));
}

void Tank::ChangeForciblyHealthPoints(int points) {
    SetHealthPoints(points);
    if (points == 0)
        GetMatch()->TankDeathFinish(*this);
}

int Tank::ApplyHit(int damage, const DamageInfo&) {
    SetHealthPoints(_healthPoints - damage);
    return damage;
}

int Tank::RepairHealth(int health, const DamageInfo&) {
    const int before = _healthPoints;
    SetHealthPoints(before + health);
    return _healthPoints - before;
}

bool Tank::IsAITankRageMode() const {
    return _healthPoints <= GetMaxHealthPoints() * 3 / 10;
}

bool Tank::IsPlayerTankToughNut() const {
    return _healthPoints <= GetMaxHealthPoints() * 15 / 100;
}

Task<> Tank::PlayDeathEffect() {
    EffectManager::Instance().PlayEffectWith(EffectType::TankDieExplosion, *GetOwner().GetParent(),
                                             GetTransform().GetPosition(), 2);
    co_await Seconds(0.3);
    GetOwner().SetActive(false);
}

void Tank::SetAvailableWeapons(const std::vector<WeaponBarInfo>& added, int levelForWeapon) {
    for (const WeaponBarInfo& weapon : added) {
        const auto known = std::ranges::find(availableWeapons, weapon.type, &WeaponBarInfo::type);
        if (known != availableWeapons.end()) {
            ++known->availableShootsCount;
            continue;
        }
        availableWeapons.push_back(weapon);
        weaponTypes.push_back(weapon.type);
        if (levelForWeapon >= 0)
            availableWeapons.back().level = levelForWeapon;
    }
}

void Tank::ChangeWeapon(const WeaponGeneral* weaponTemplate, int) {
    for (const Ref<WeaponGeneral>& weapon : weapons)
        if (weapon)
            weapon->GetOwner().Destroy();
    weapons.clear();
    const CharacterManager& characters = CharacterManager::Instance();
    const WeaponGeneral& wanted =
        weaponTemplate ? *weaponTemplate : *characters.WeaponByType(WeaponType::BigShot);
    WeaponGeneral& weapon = Instantiate(wanted, *barrel, GetWeaponSpawnPoint());
    weapon.GetOwner().SetActive(false);
    weapon.tankOwner = *this;
    weapon.WeaponId = DriverID;
    weapons = {weapon};
    LastSelectedWeaponInfo.emplace().type = weapon.weaponType;
}

void Tank::Fire() {
    if (auto* look = GetOwner().FindInChildren<SkeletonAnimation>())
        look->GetSkeleton().Play("shot");
}

void Tank::CreateShootingInfo(const std::string&, bool, bool) {}

void Tank::StartShake() {
    Tween(GetOwner()).Rotation(4, 0.05s).Rotation(-4, 0.1s).Rotation(0, 0.05s).Repeat(4);
}

void Tank::ChangeTankLayer(Layer layer) {
    GetOwner().layer = layer;
}

void Tank::FlipTank(bool facesLeft) {
    if (auto* look = GetOwner().FindInChildren<SkeletonAnimation>())
        look->GetTransform().SetFlip(facesLeft, false);
}

bool Tank::IsCanAddForce() const {
    const auto* body = GetOwner().Find<RigidBody>();
    const Vec2 velocity = body ? body->GetVelocity() : Vec2();
    return velocity.x * velocity.x + velocity.y * velocity.y < tankRigidbodyVelocityLimit * 1000;
}

void Tank::SetWeaponDragRatio(float ratio) {
    _dragRatio = std::clamp(ratio, 0.0f, 1.0f);
}

// The barrel points along its own x axis.
void Tank::SetBarrelAngle(float angle) {
    _barrelAngle = angle;
    barrel->transform.SetWorldRotation(angle);
}

void Tank::SetTargetBarrelAngle(float angle) {
    _targetBarrelAngle = angle;
    SetBarrelAngle(angle);
}

void Tank::AngleOnChange(float dragRatio, float angle) {
    if (dragRatio == 0 && angle == 0)
        return;
    SetWeaponDragRatio(dragRatio);
    WeaponAngle = angle;
    SetTargetBarrelAngle(angle);
    if (!weapons.empty() && IsPlayerTank()) {
        GetTrajectoryDrawer().SetParentTankWeaponFlyType(weapons.front()->GetWeaponFlyType());
        GetTrajectoryDrawer().SetAim(angle, dragRatio, weapons.front()->GetMaxVelocity());
    }
}

Vec3 Tank::GetWeaponSpawnPoint() const {
    return weaponSpawnPoint->transform.GetWorldPosition();
}

Vec3 Tank::GetCenterPoint() const {
    return centerPoint->transform.GetWorldPosition();
}

TrajectoryDrawer& Tank::GetTrajectoryDrawer() {
    if (!_trajectoryDrawer) {
        _trajectoryDrawer = Instantiate(*trajectoryDrawerTemplate, GetOwner());
        _trajectoryDrawer->Init(*this);
        _trajectoryDrawer->GetOwner().SetActive(false);
    }
    return *_trajectoryDrawer;
}

TankEngine& Tank::GetEngine() const {
    return *GetOwner().Find<TankEngine>();
}

MovingState Tank::GetMovingState() const {
    return GetEngine().GetState();
}

void Tank::SetMovingState(MovingState state) {
    if (!IsFrozenCantMove)
        GetEngine().UpdateMovingState(state);
}

void Tank::SetFlyAfterExplode(bool flies) {
    _isFlyAfterExplode = flies;
    _thrownAt = Time::Now();
    GetOwner().Find<RigidBody>()->SetFreeze(flies ? engine::Freeze::Rotation : engine::Freeze::All);
}

void Tank::OnContactStay(const Contact& contact) {
    const auto* other = contact.other.GetOwner().Find<LevelObject>();
    const bool isGround = other && other->collideObjectType == CollideObjectType::Terrain;
    if (!_isFlyAfterExplode || !isGround || Time::Now() < _thrownAt + FlySeconds)
        return;
    SetFlyAfterExplode(false);
    GetEngine().UpdatePosition(false, false);
}

void Tank::Freeze(FreezeType type) {
    (type == FreezeType::CantMove ? IsFrozenCantMove : IsFrozenDecreaseSpeed) = true;
}

void Tank::UnFreeze(FreezeType type) {
    (type == FreezeType::CantMove ? IsFrozenCantMove : IsFrozenDecreaseSpeed) = false;
}

void Tank::EnableEffectOnTank(const std::shared_ptr<const WeaponOnTerrainInfo>&) {
    isUnderEffect = true;
}

}
