#pragma once

#include "battle/weapons/kinds/rollers/HeavyRoller.h"

namespace GameFlow {

class ZapperBorder;

/// A ball that is played to and fro between two posts, through whoever stands there. See Zapper.
class ZapperEmpty : public HeavyRoller {
    FIELDS(ZapperEmpty, HeavyRoller, damagePeriod)

public:
    float damagePeriod = 0.3f;  ///< Seconds until it can hurt somebody again.

    std::vector<Ref<ZapperBorder>> zapperBorders;  ///< The left one and the right one.
    int LeftBorderIndex = 0;                       ///< Where they stand.
    int RightBorderIndex = 0;
    int MovingCount = 0;  ///< At the last of so many posts it is over.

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
