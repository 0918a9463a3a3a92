#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class ITweener;
class TweenPosition;

/// The health that a tank has lost in a whole turn, as a number that moves upwards above the tank.
class GUIDamageInfoOverTank : public Component {
    FIELDS(GUIDamageInfoOverTank, Component, pointsLabel, tweenPositionUp)

public:
    inline static Event<> OnDamagedOverTankShowed;  ///< Raised when a number vanishes. Nothing listens to it.

    Ref<Text> pointsLabel;
    Ref<TweenPosition> tweenPositionUp;

    void ShowDamage(float damage);
    float GetShowingDuration() const;  ///< Seconds for which the number is visible.

private:
    void TweenPositionUp_OnFinished(ITweener&);
};

}
