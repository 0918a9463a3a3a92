#pragma once

#include "online/ActMessages.h"
#include "online/MultiplayerEventCodes.h"

#include <deque>
#include <functional>
#include <map>

namespace GameFlow {

class LevelMultiplayer;
class Tank;

/// The shots of an online match. Whoever fires tells the master, the master agrees, and both devices fire
/// from the same place. A tap sets off what flies in the same place, too.
class OnlineShots {
public:
    explicit OnlineShots(LevelMultiplayer& level) : _level(level) {}

    /// The tanks stand as the master says, and nobody has driven yet.
    void NotePlaces();

    /// The turn has begun: a shot that was told before happens now.
    void FireWaiting();

    /// Whether this device still has to show a shot of an earlier round.
    bool IsWaiting(int beforeRound) const;

    /// Somebody was hit here.
    void NoteHit() { _hasHit = true; }

    /// Lets tanks have the health that the master has told, once the blow can be seen here too.
    void TellHealth();

    /// The player fires: with the master's consent.
    void MultiplayerFire(Tank& tank);

    /// The player touches the screen while something flies.
    void Tap();

    /// What others tell.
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
    bool SetOff(const TapActivationMessage& message);  // False if no shell flies that it could be about.
    void TakeHealth(const TankHealthPointsMessage& message);
    bool IsHitToCome(int round) const;

    LevelMultiplayer& _level;
    std::function<void()> _waitingShot;  // For a turn that has not begun on this device.
    int _waitingRound = 0;
    std::map<std::string, float> _turnStarts;  // Where each tank stood, along the ground.
    bool _hasOwnerFired = false;               // The player whose tap may set off the shot sees it fly.
    bool _hasHit = false;                      // The shot of this turn.

    /// What the master has told too early, with the round of the blow.
    std::deque<std::pair<int, TankHealthPointsMessage>> _toldHealth;
};

}
