#pragma once

#include "battle/weapons/kinds/rollers/HeavyRoller.h"

namespace GameFlow {

class ZapperBorder;

/// A ball that rolls to and fro between two posts and explodes at the tanks in its way. See Zapper.
class ZapperEmpty : public HeavyRoller {
    FIELDS(ZapperEmpty, HeavyRoller, damagePeriod)

public:
    float damagePeriod = 0.3f;  ///< Seconds after a hit in which the ball can't hit again.

    std::vector<Ref<ZapperBorder>> zapperBorders;  ///< The left post and the right one.
    // The surface points at which the posts stand.
    int LeftBorderIndex = 0;
    int RightBorderIndex = 0;
    int MovingCount = 0;  ///< The ball ends when it has reached a post this many times.

    void UpdateWeapon(float deltaTime) override;
    void DestroyTerrainActivity() override;
    void OnDisable() override;

protected:
    bool MoveToLeft() const override { return IsMoveLeft(); }
    void OnCollision(const CollisionInfo& collision) override;
    void OnCollisionWithTank() override;

private:
    void ChangeDirection();

    int _currentMovengCount = 0;
    float _damagePeriodCounter = 0;
};

}
