#pragma once

#include "foundation/GameFlow.h"
#include "online/ActMessages.h"

namespace GameFlow {

DECLARE_ENUM(MovingState)
class Tank;

/// Keeps a tank of an online match the same on both devices. The device of its player tells what it does; the
/// master tells how it is.
class TankOnline : public Component {
    FIELDS(TankOnline, Component, frequencySync)

public:
    float frequencySync = 0.5;  ///< Seconds between two looks at the barrel.

    static TankOnline& Of(const Tank& tank);

    // Puts the tank where another device has it: on the ground or above, never in or behind it.
    void ForceHandleTankTransform(const Vec3& position, const Quaternion& rotation) const;
    void ForceHandleTankTransform(const Vec3& position, const Vec3& eulerAngles) const;
    void ForseHandleBarrelTransform(float angle) const;

    /// Lets the physics forget how the tank has come here: it would push it a little differently.
    void RenewBody() const;

    /// Whatever still moves it comes to its end at once, so that a shot leaves from the same place
    /// everywhere.
    void Settle() const;

    /// Whether nothing moves it any more.
    bool IsAtRest() const;

    void SendBarrelAngle() const;  ///< Where the barrel points.

    /// The turn has begun here too: the tank drives as its player has done meanwhile.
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

    std::vector<MovementStateChangeMessage> _waitingMoves;  // In a turn that has not begun on this device.
};

}
