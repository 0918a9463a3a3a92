#include "battle/online/OnlineShots.h"

#include "battle/online/LevelMultiplayer.h"
#include "battle/online/LevelMultiplayerDebug.h"
#include "battle/online/MultiplayerManager.h"
#include "battle/online/TankOnline.h"
#include "battle/online/WebsocketsManager.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/weapons/base/WeaponActivation.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "battle/weapons/flight/MovementsPhysics.h"
#include "foundation/CustomDebug.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/WeaponType.h"
#include "progress/CharacterManager.h"

#include <algorithm>
#include <utility>

namespace GameFlow {

namespace {

// When the other player fires, this device waits at most this many seconds until the shot is seen there.
constexpr double LongestLaunch = 5;

MultiplayerManager& GetOnline() {
    return MultiplayerManager::Instance();
}

bool IsSetOffByTap(WeaponType type) {
    const auto* rule = CharacterManager::Instance().WeaponByType(type)->GetOwner().Find<WeaponActivation>();
    return rule && rule->activationType == WeaponActivationType::Tap;
}

// Returns which weapon a shot takes out of the weapon bar. That isn't always the one that is fired: a
// LuckyShot becomes another weapon in the barrel, and the other device is told only of that one.
WeaponType FindUsedWeapon(const Tank& tank, WeaponType fired) {
    const bool isInBarrel =
        !tank.weapons.empty() && tank.weapons.front() && tank.weapons.front()->weaponType == fired;
    if (tank.IsPlayerTank() && isInBarrel && tank.LastSelectedWeaponInfo)
        return tank.LastSelectedWeaponInfo->type;
    const auto has = [&](WeaponType type) {
        return std::ranges::count(tank.availableWeapons, type, &WeaponBarInfo::type) > 0;
    };
    return !has(fired) && has(WeaponType::LuckyShot) ? WeaponType::LuckyShot : fired;
}

}

void OnlineShots::NotePlaces() {
    for (const Ref<Tank>& tank : _level.tanks)
        _turnStarts[tank->DriverID] = tank->GetTransform().GetWorldPosition().x;
}

void OnlineShots::MultiplayerFire(Tank& tank) {
    CustomDebug::Log("MultiplayerFire");
    if (!_level.IsTargeting() || _level.GetCurrentTeam() != &_level.GetPlayerTeam())
        return;
    if (tank.weapons.empty() || !tank.weapons.front())
        _level.TakeWeapon(*_level.GetCurrentTeam());
    TankOnline::Of(tank).Settle();
    const FireMessage fire = DescribeShot(tank);
    // Places the tank exactly as the other device will place it.
    TankOnline::Of(tank).ForceHandleTankTransform(fire.Position, fire.Rotation);
    tank.WasBarrelAngleChanged = false;
    _level.GetOwner().Get<LevelMultiplayerDebug>().AddFireMessage(fire.WeaponAngle, fire.WeaponDragRatio,
                                                                  tank.GetNickname(), true);
    WebsocketsManager::Instance().SendAct(MultiplayerEventCodes::Fire, fire);
    if (GetOnline().AmIMasterPlayer())
        GetFireMessage(fire);
}

FireMessage OnlineShots::DescribeShot(const Tank& tank) const {
    const WeaponGeneral& weapon = *tank.weapons.front();
    FireMessage fire;
    fire.key = int(MultiplayerEventCodes::Fire);
    fire.WeaponDragRatio = tank.GetWeaponDragRatio();
    fire.WeaponAngle = tank.WeaponAngle;
    fire.WeaponType = int(weapon.weaponType);
    fire.WeaponLevel = weapon.GetWeaponLevel();
    fire.DriverID = tank.DriverID;
    fire.Position = tank.GetTransform().GetWorldPosition();
    fire.Rotation = Quaternion::FromAngle(tank.GetTransform().GetWorldRotation());
    fire.CurrentRoutIndex = tank.GetEngine().GetCurrentRoutIndex();
    fire.BarrelAngle = tank.GetTargetBarrelAngle();
    fire.RoundNumber = _level.GetRoundNumber();
    return fire;
}

// Sends the positions and speeds of the projectiles, so that their action begins at the same place on both
// devices.
void OnlineShots::Tap() {
    const Tank* player = _level.GetPlayerTank();
    if (!_level.IsShooting() || !player)
        return;
    for (const Ref<WeaponGeneral>& weapon : std::vector(_level.GetWeapons())) {
        if (!weapon || weapon->tankOwner.Get() != player || !weapon->HaveTapActivation())
            continue;
        TapActivationMessage message;
        message.DriverID = player->DriverID;
        message.WeaponPosition = weapon->GetPosition();
        message.WeaponAngle = weapon->GetVelocityAngle();
        message.WeaponVelocity = weapon->GetVelocityVector().GetLength();
        WebsocketsManager::Instance().SendAct(MultiplayerEventCodes::TapActivation, message);
        SetOff(message);
    }
}

void OnlineShots::Take(MultiplayerEventCodes code, const std::string& packet) {
    switch (code) {
        case MultiplayerEventCodes::Fire: {
            const auto fire = WebsocketsManager::ReadAct<FireMessage>(packet);
            TakeInTurn(fire, [this, fire] { TakeShot(fire); });
            break;
        }
        case MultiplayerEventCodes::GeneralFire: {
            const auto approval = WebsocketsManager::ReadAct<GeneralFireMessage>(packet);
            TakeInTurn(approval.FireMessage, [this, approval] { TakeApproval(approval); });
            break;
        }
        case MultiplayerEventCodes::TapActivation:
            _level.Run(TakeTap(WebsocketsManager::ReadAct<TapActivationMessage>(packet),
                               _waitingShot ? _waitingRound : _level.GetRoundNumber()));
            break;
        case MultiplayerEventCodes::HealthPoints:
            TakeHealth(WebsocketsManager::ReadAct<TankHealthPointsMessage>(packet));
            break;
        case MultiplayerEventCodes::BarrelTransform:
            _hasOwnerFired = true;
            break;
        default:
            break;
    }
}

// Stores a shot whose turn hasn't begun on this device yet: the other device may have been faster.
void OnlineShots::TakeInTurn(const FireMessage& fire, std::function<void()> take) {
    if (fire.RoundNumber == _level.GetRoundNumber() && CanFire() && _level.HasTurnBegun())
        return take();
    _waitingRound = fire.RoundNumber;
    _waitingShot = std::move(take);
}

void OnlineShots::FireWaiting() {
    if (_waitingShot && _waitingRound == _level.GetRoundNumber() && CanFire())
        std::exchange(_waitingShot, {})();
}

bool OnlineShots::IsWaiting(int beforeRound) const {
    return _waitingShot && _waitingRound == _level.GetRoundNumber() && _waitingRound < beforeRound;
}

// The health belongs to a hit in the latest turn that this device has heard of.
void OnlineShots::TakeHealth(const TankHealthPointsMessage& message) {
    const int round = std::max(_level.GetRoundNumber(), GetOnline().GetWaitingRound());
    _receivedHealth.emplace_back(_waitingShot ? std::max(_waitingRound, round) : round, message);
    ApplyReceivedHealth();
}

// Keeps the order of the messages, because the first tank without health has lost.
void OnlineShots::ApplyReceivedHealth() {
    while (!_receivedHealth.empty() && !IsHitToCome(_receivedHealth.front().first)) {
        const TankHealthPointsMessage message = _receivedHealth.front().second;
        _receivedHealth.pop_front();
        _level.GetTankByID(message.DriverID)->ChangeForciblyHealthPoints(message.healthPoints);
    }
}

bool OnlineShots::IsHitToCome(int round) const {
    if (round != _level.GetRoundNumber())
        return round > _level.GetRoundNumber();
    if (round == GetOnline().GetWaitingRound())
        return true;  // The hit can't have been seen yet, because this turn hasn't begun on this device.
    return (_waitingShot && _waitingRound == round) || (_level.IsShooting() && !_hasHit);
}

bool OnlineShots::CanFire() const {
    return _level.IsTargeting() || _level.GetCurrentLevelState() == LevelState::MasterWaitAllCancelRound;
}

void OnlineShots::TakeShot(const FireMessage& fire) {
    if (GetOnline().AmIMasterPlayer() && _level.GetCurrentTeam() != &_level.GetPlayerTeam())
        ApproveFireMessage(fire);
    else
        GetFireMessage(fire);
}

void OnlineShots::ApproveFireMessage(const FireMessage& fire) {
    CustomDebug::Log("ApproveFireMessage");
    GeneralFireMessage approval;
    approval.FireMessage = fire;
    if (const Tank* own = _level.GetPlayerTank()) {
        TankOnline::Of(*own).Settle();
        approval.MasterPosition = own->GetTransform().GetWorldPosition();
        approval.MasterRotation = Quaternion::FromAngle(own->GetTransform().GetWorldRotation());
    }
    WebsocketsManager::Instance().SendAct(MultiplayerEventCodes::GeneralFire, approval);
    if (IsSetOffByTap(WeaponType(fire.WeaponType)))
        _level.Run(FireWithOwner(fire));
    else
        GetFireMessage(fire);
}

// Fires when the other player sees the shot. Otherwise the projectile would already be farther on this device
// when the tap arrives.
Task<> OnlineShots::FireWithOwner(FireMessage fire) {
    _waitingRound = fire.RoundNumber;
    _waitingShot = [this, fire] { GetFireMessage(fire); };
    _hasOwnerFired = false;
    const double end = Time::Now() + LongestLaunch;
    while (!_hasOwnerFired && Time::Now() < end)
        co_await NextFrame();
    FireWaiting();
}

// First moves the master's tank to where the master sees it: a mine may have thrown the tank in this turn, a
// little differently on each device.
void OnlineShots::TakeApproval(const GeneralFireMessage& approval) {
    const Tank* master = _level.GetTankByID(GetOnline().GetMasterPlayer()->id);
    if (master && approval.MasterPosition != Vec3{}) {
        TankOnline::Of(*master).Settle();
        TankOnline::Of(*master).ForceHandleTankTransform(approval.MasterPosition, approval.MasterRotation);
    }
    GetFireMessage(approval.FireMessage);
}

void OnlineShots::GetFireMessage(const FireMessage& fire) {
    CustomDebug::Log("GetFireMessage");
    Tank* tank = _level.GetTankByID(fire.DriverID);
    if (tank->GetMovingState() != MovingState::None)
        tank->ForceStop();
    TankOnline::Of(*tank).Settle();
    TankOnline::Of(*tank).ForceHandleTankTransform(fire.Position, fire.Rotation);
    TankOnline::Of(*tank).ForseHandleBarrelTransform(fire.BarrelAngle);
    tank->GetEngine().SmoothTerrain(_turnStarts[tank->DriverID]);
    const WeaponType type = WeaponType(fire.WeaponType);
    const WeaponType used = FindUsedWeapon(*tank, type);
    tank->ChangeWeapon(CharacterManager::Instance().WeaponByType(type), fire.WeaponLevel);
    AccountInfoWeapon& selected = tank->LastSelectedWeaponInfo.emplace();
    selected.type = used;
    selected.level = fire.WeaponLevel;
    tank->WeaponAngle = fire.WeaponAngle;
    tank->SetWeaponDragRatio(fire.WeaponDragRatio);
    tank->SetReadyForShot(true);
    _level.GetOwner().Get<LevelMultiplayerDebug>().AddFireMessage(
        fire.WeaponAngle, fire.WeaponDragRatio, tank->GetNickname(), tank == _level.GetPlayerTank());
    _hasHit = false;
    _level.Fire();
    if (tank == _level.GetPlayerTank() && IsSetOffByTap(type))
        TankOnline::Of(*tank).SendBarrelAngle();
}

// The tap may arrive before this device has fired the shot.
Task<> OnlineShots::TakeTap(TapActivationMessage message, int round) {
    while (!SetOff(message) && IsHitToCome(round))
        co_await NextFrame();
}

bool OnlineShots::SetOff(const TapActivationMessage& message) {
    WeaponGeneral* nearest = nullptr;
    const auto getDistance = [&](const WeaponGeneral& weapon) {
        return (weapon.GetPosition() - message.WeaponPosition).GetFlat().GetLength();
    };
    for (const Ref<WeaponGeneral>& weapon : _level.GetWeapons())
        if (weapon && weapon->GetOwner().IsActiveSelf() && weapon->tankOwner &&
            weapon->tankOwner->DriverID == message.DriverID && weapon->HaveTapActivation() &&
            (!nearest || getDistance(*weapon) < getDistance(*nearest)))
            nearest = weapon.Get();
    if (!nearest)
        return false;
    nearest->GetTransform().SetWorldPosition(
        Vec3::From(message.WeaponPosition.GetFlat(), nearest->GetPosition().z));
    nearest->ChangeMoveParametrs(message.WeaponAngle, message.WeaponVelocity, 0, 0);
    // Sets the speed again, because ChangeMoveParametrs limits it to the speed of a shot at full power.
    // During its flight, a projectile can become faster than that.
    nearest->GetMovementsPhysics()->SetVelocity(message.WeaponVelocity);
    nearest->TapActivity();
    return true;
}

}
