#pragma once

#include "online/ActMessages.h"
#include "online/MultiplayerEventCodes.h"

#include <deque>
#include <functional>
#include <map>

namespace GameFlow {

class LevelMultiplayer;
class Tank;

/// The shots of an online match. The player who fires tells the master, the master confirms, and both devices
/// fire from the same place. A tap also takes effect on both devices at the same place.
class OnlineShots {
public:
    explicit OnlineShots(LevelMultiplayer& level) : _level(level) {}

    void NotePlaces();  ///< Stores where the tanks stand when the turn begins.

    /// Called when the turn has begun. Fires its shot if that has already arrived.
    void FireWaiting();

    /// Whether this device still has to show a shot from before this turn.
    bool IsWaiting(int beforeRound) const;

    void NoteHit() { _hasHit = true; }  ///< Called when a shot hits something on this device.

    /// Gives tanks the health that the master has sent, as soon as the hit is seen on this device too.
    void ApplyReceivedHealth();

    /// Fires the player's tank. If the other device is the master, the shot begins when the master has
    /// confirmed it.
    void MultiplayerFire(Tank& tank);

    /// Called when the player taps the screen. Starts the action of projectiles that wait for a tap.
    void Tap();

    /// Handles an act of the other device.
    void Take(MultiplayerEventCodes code, const std::string& packet);

private:
    FireMessage DescribeShot(const Tank& tank) const;
    void TakeInTurn(const FireMessage& fire, std::function<void()> take);
    bool CanFire() const;
    void TakeShot(const FireMessage& fire);
    void ApproveFireMessage(const FireMessage& fire);
    void TakeApproval(const GeneralFireMessage& approval);
    Task<> FireWithOwner(FireMessage fire);
    void GetFireMessage(const FireMessage& fire);
    Task<> TakeTap(TapActivationMessage message, int round);
    // Starts the action of the projectile that the message describes. Returns false if it isn't flying.
    bool SetOff(const TapActivationMessage& message);
    void TakeHealth(const TankHealthPointsMessage& message);
    bool IsHitToCome(int round) const;

    LevelMultiplayer& _level;
    std::function<void()> _waitingShot;  // A shot for a turn that has not begun on this device.
    int _waitingRound = 0;
    // The x position of each tank at the beginning of the turn, by DriverID.
    std::map<std::string, float> _turnStarts;
    // Whether the other player's shot has begun on that player's device. See FireWithOwner.
    bool _hasOwnerFired = false;
    bool _hasHit = false;  // Whether the shot of this turn has hit something.

    // Health that the master has sent before this device shows the hit, with the turn of the hit.
    std::deque<std::pair<int, TankHealthPointsMessage>> _receivedHealth;
};

}
