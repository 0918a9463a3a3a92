#pragma once

#include "foundation/SingletonComponent.h"

namespace GameFlow {

class GUIDamageInfoOverTank;
class Tank;

/// Shows over each tank how much health the tank has lost in the turn. The game never does this, because no
/// match has the state ShowingDamage.
class GUIDamageInfoOverTankController : public SingletonComponent<GUIDamageInfoOverTankController> {
    FIELDS(GUIDamageInfoOverTankController, SingletonComponent<GUIDamageInfoOverTankController>,
           damageInfoOverTankTemplate)

public:
    Template<GUIDamageInfoOverTank> damageInfoOverTankTemplate;

    void ShowRoundDamageInfoOnTank(const std::vector<Ref<Tank>>& tanks);
    /// How many numbers the latest call has shown. Only tests call this.
    int GetCountInfosOnScreen() const { return _countInfosOnScreen; }

private:
    int _countInfosOnScreen = 0;
};

}
