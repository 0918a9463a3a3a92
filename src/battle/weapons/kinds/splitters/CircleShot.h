#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Sends out rings of pieces that come back: its rule for contacts holds once for each ring. When a ring is
/// complete again, it bursts.
class CircleShot : public WeaponGeneral {
    FIELDS(CircleShot, WeaponGeneral, activationDelay)

public:
    float activationDelay = 0.1f;  ///< Between the rings; multiplied by 0.4.

    void CollisionActivity(const CollisionInfo& collision) override;
    void DivideExplosionActivity() override;
    void ExplosionActions() override;

    // A piece is gone: it has come back, or it has not.
    void ChildActivate();
    void ChildDestroy();

private:
    Task<> ActivationCourutine(CollisionInfo collision);
    int GetActivationCount() const { return ForLevel(1, 2, 3); }  ///< Rings.

    int _circleShotActivated = 0;
    int _circleShotDestroyed = 0;
};

}
