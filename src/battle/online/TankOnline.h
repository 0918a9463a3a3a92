#pragma once

#include "foundation/GameFlow.h"
#include "online/ActMessages.h"

namespace GameFlow {

DECLARE_ENUM(MovingState)
class Tank;

/// Keeps a tank of an online match the same on both devices. The device of the tank's player sends how the
/// tank drives and aims; the master sends its health.
class TankOnline : public Component {
    FIELDS(TankOnline, Component, frequencySync)

public:
    float frequencySync = 0.5;  ///< Seconds between two checks whether the barrel has turned.

    static TankOnline& Of(const Tank& tank);

    // Move the tank to the place that another device has sent, but never deep into the ground or far above
    // it.
    void ForceHandleTankTransform(const Vec3& position, const Quaternion& rotation) const;
    void ForceHandleTankTransform(const Vec3& position, const Vec3& eulerAngles) const;
    void ForseHandleBarrelTransform(float angle) const;

    /// Creates the tank's physics anew. Otherwise earlier movements of the tank would slightly change its
    /// later ones.
    void RenewBody() const;

    /// Ends all animations that move the tank, so that a shot starts from the same place on both devices.
    void Settle() const;

    /// Whether no throw or animation moves the tank.
    bool IsAtRest() const;

    void SendBarrelAngle() const;

    /// Carries out the movements that have arrived before the turn began on this device.
    void GoOnWithTurn();

    void OnEnable() override;
    void OnStart() override;

private:
    Tank& GetTank() const;
    bool IsOwn() const;
    Task<> SyncTank();

    void Tank_OnDriveRequest(MovingState state) const;
    void Tank_OnMineSetOff() const;
    void Tank_OnShootingInfo(const std::string& weaponNameKey) const;
    void Tank_OnHealthChanged(Tank& tank, bool isRight, float health) const;

    void WebsocketsManager_OnEventCall(int key, const ActMessage& message, const std::string& packet);
    void TakeMovingState(const MovementStateChangeMessage& message);
    void HandleBarrelTransrorm(float barrelAngle) const;
    void HandleMovingState(const MovementStateChangeMessage& message) const;

    // Movements for a turn that has not begun on this device.
    std::vector<MovementStateChangeMessage> _waitingMoves;
};

}
