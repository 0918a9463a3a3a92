#include "battle/online/TankOnline.h"

#include "battle/EffectsOnTerrainManager.h"
#include "battle/online/LevelMultiplayer.h"
#include "battle/online/MultiplayerManager.h"
#include "battle/online/WebsocketsManager.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/tanks/TankThrow.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/physics/BoxCollider.h"
#include "engine/physics/RigidBody.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenRotation.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(TankOnline)

namespace {

constexpr float SecondsBeforeSync = 1;

}

TankOnline& TankOnline::Of(const Tank& tank) {
    return tank.GetOwner().Get<TankOnline>();
}

Tank& TankOnline::GetTank() const {
    return GetOwner().Get<Tank>();
}

bool TankOnline::IsOwn() const {
    return GetTank().DriverID == MultiplayerManager::Instance().GetPlayerId();
}

void TankOnline::OnEnable() {
    Listen(WebsocketsManager::OnEventCall, &TankOnline::WebsocketsManager_OnEventCall);
    Listen(Tank::OnHealthChanged, &TankOnline::Tank_OnHealthChanged);
    Listen(GetTank().OnDriveRequest, &TankOnline::Tank_OnDriveRequest);
    Listen(GetTank().OnMineSetOff, &TankOnline::Tank_OnMineSetOff);
    Listen(GetTank().OnShootingInfo, &TankOnline::Tank_OnShootingInfo);
}

void TankOnline::OnStart() {
    GetTank().GetThrow().IsThrownByEngine = true;
    GetTank().IsHealthToldByOthers = MultiplayerManager::IsFollower();
    GetTank().IsPlaceToldByOthers = !IsOwn();
    // Online, a driving tank doesn't flatten peaks: both devices flatten them before the shot.
    GetTank().GetEngine().isNeedSmoothTerrain = false;
    if (IsOwn())
        Run(SyncTank());
}

Task<> TankOnline::SyncTank() {
    co_await Seconds(SecondsBeforeSync);
    while (true) {
        if (std::exchange(GetTank().WasBarrelAngleChanged, false))
            SendBarrelAngle();
        co_await Seconds(frequencySync);
    }
}

void TankOnline::SendBarrelAngle() const {
    BarrelTransformMessage message;
    message.DriverID = GetTank().DriverID;
    message.Angle = GetTank().GetBarrelAngle();
    WebsocketsManager::Instance().SendAct(MultiplayerEventCodes::BarrelTransform, message);
}

// Sends nothing outside of the tank's turn: then only things like ice stop the tank, and both devices
// calculate that.
void TankOnline::Tank_OnDriveRequest(MovingState state) const {
    if (!IsOwn() || !GetTank().IsTargetingTank())
        return;
    const Tank& tank = GetTank();
    MovementStateChangeMessage message;
    message.DriverID = tank.DriverID;
    message.MovingStateType = int(state);
    message.Speed = tank.GetEngine().GetSpeed();
    message.Position = GetTransform().GetWorldPosition();
    message.Rotation = {0, 0, GetTransform().GetWorldRotation()};
    message.eulerAngleZ = message.Rotation.z;
    message.CurrentRoutIndex = tank.GetEngine().GetCurrentRoutIndex();
    message.IsFliped = tank.IsFlipped();
    WebsocketsManager::Instance().SendAct(MultiplayerEventCodes::MovementStateChange, message);
}

// Sends the position of the tank, so that the mine also explodes on the other device.
void TankOnline::Tank_OnMineSetOff() const {
    Tank_OnDriveRequest(GetTank().GetMovingState());
}

void TankOnline::Tank_OnShootingInfo(const std::string& weaponNameKey) const {
    if (IsOwn())
        WebsocketsManager::Instance().SendAct(MultiplayerEventCodes::ShootingInfo,
                                              ShootingInfoMessage{{}, GetTank().DriverID, weaponNameKey});
}

// The master sends the health of both tanks.
void TankOnline::Tank_OnHealthChanged(Tank& tank, bool, float) const {
    const MultiplayerManager& match = MultiplayerManager::Instance();
    if (&tank != &GetTank() || !match.AmIMasterPlayer())
        return;
    TankHealthPointsMessage message;
    message.playerId = match.GetPlayerId();
    message.DriverID = tank.DriverID;
    message.healthPoints = tank.GetHealthPoints();
    WebsocketsManager::Instance().SendAct(MultiplayerEventCodes::HealthPoints, message);
}

void TankOnline::WebsocketsManager_OnEventCall(int key, const ActMessage&, const std::string& packet) {
    Tank& tank = GetTank();
    switch (MultiplayerEventCodes(key)) {
        case MultiplayerEventCodes::BarrelTransform:
            if (const auto message = WebsocketsManager::ReadAct<BarrelTransformMessage>(packet);
                message.DriverID == tank.DriverID)
                HandleBarrelTransrorm(message.Angle);
            break;
        case MultiplayerEventCodes::MovementStateChange:
            if (const auto message = WebsocketsManager::ReadAct<MovementStateChangeMessage>(packet);
                message.DriverID == tank.DriverID)
                TakeMovingState(message);
            break;
        case MultiplayerEventCodes::ShootingInfo:
            if (const auto message = WebsocketsManager::ReadAct<ShootingInfoMessage>(packet);
                message.DriverID == tank.DriverID)
                tank.CreateShootingInfo(message.WeaponNameKey, false, true);
            break;
        default:
            break;
    }
}

// Turns the barrel, but not after a shot: a projectile that was just fired is inside the barrel until the
// next physics step, and would turn with it.
void TankOnline::HandleBarrelTransrorm(float barrelAngle) const {
    if (!GetTank().IsReadyForShot())
        GetTank().SetTargetBarrelAngle(barrelAngle);
}

void TankOnline::TakeMovingState(const MovementStateChangeMessage& message) {
    const LevelMultiplayer& match = *MultiplayerManager::Instance().GetLevelMultiplayer();
    if ((GetTank().IsTargetingTank() && match.HasTurnBegun()) ||
        match.GetCurrentLevelState() == LevelState::MasterWaitAllCancelRound)
        HandleMovingState(message);
    else
        _waitingMoves.push_back(message);
}

void TankOnline::GoOnWithTurn() {
    const std::vector<MovementStateChangeMessage> moves = std::exchange(_waitingMoves, {});
    if (GetTank().IsTargetingTank())
        for (const MovementStateChangeMessage& message : moves)
            HandleMovingState(message);
}

// The tank drives with its own engine on each device, so each act moves it to where its player sees it. It is
// moved before its mine explodes, whose damage depends on the distance.
void TankOnline::HandleMovingState(const MovementStateChangeMessage& message) const {
    ForceHandleTankTransform(message.Position, message.Rotation);
    EffectsOnTerrainManager::Instance().SetOffMines(message.Position);
    GetTank().SetMovingState(MovingState(message.MovingStateType));
    GetTank().FlipTank(message.IsFliped);
}

void TankOnline::ForceHandleTankTransform(const Vec3& position, const Quaternion& rotation) const {
    ForceHandleTankTransform(position, Vec3{0, 0, rotation.ToAngle()});
}

// The limits for the height come from the ground at this moment, because the act may have arrived before the
// latest crater was made on this device.
void TankOnline::ForceHandleTankTransform(const Vec3& position, const Vec3& eulerAngles) const {
    // How far to each side the ground is measured: at a cliff the tank may stand at the foot or at the top.
    constexpr float Reach = 100;
    constexpr float HighestThrow = 1000;
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    const Vec3 origin = ground.GetTransform().GetWorldPosition();
    const auto getHeight = [&](float way) {
        return origin.y + ground.GetSurfaceHeight(position.x + way - origin.x);
    };
    const auto [lowest, highest] = std::minmax({getHeight(-Reach), getHeight(0), getHeight(Reach)});
    GetTransform().SetWorldPosition({position.x,
                                     std::clamp(position.y, lowest - Reach, highest + HighestThrow),
                                     GetTransform().GetWorldPosition().z});
    GetTransform().SetWorldRotation(eulerAngles.z);
}

void TankOnline::ForseHandleBarrelTransform(float angle) const {
    GetTank().SetTargetBarrelAngle(angle);
    GetTank().WasBarrelAngleChanged = false;
}

void TankOnline::RenewBody() const {
    std::vector<Component*> parts{GetOwner().Find<RigidBody>()};
    for (BoxCollider* collider : GetOwner().FindAllInChildren<BoxCollider>())
        parts.push_back(collider);
    for (Component* part : parts)
        part->SetEnabled(false);
    for (Component* part : parts)
        part->SetEnabled(true);
}

void TankOnline::Settle() const {
    for (Tweener* tween : {static_cast<Tweener*>(GetOwner().Find<TweenPosition>()),
                           static_cast<Tweener*>(GetOwner().Find<TweenRotation>())})
        if (tween->IsRun()) {
            tween->SetEndStateImmediately();
            tween->SetEnabled(false);
            tween->OnFinished(*tween);
        }
}

bool TankOnline::IsAtRest() const {
    return !GetTank().IsFlyAfterExplode() && !GetOwner().Get<TweenPosition>().IsRun() &&
           !GetOwner().Get<TweenRotation>().IsRun();
}

}
