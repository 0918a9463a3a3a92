#pragma once

#include "foundation/SingletonComponent.h"

namespace GameFlow {

class GUIDamageInfoOverTank;
class Tank;

/// Sums up over each tank what the round has cost it.
class GUIDamageInfoOverTankController : public SingletonComponent<GUIDamageInfoOverTankController> {
    FIELDS(GUIDamageInfoOverTankController, SingletonComponent<GUIDamageInfoOverTankController>,
           damageInfoOverTankTemplate)

public:
    Template<GUIDamageInfoOverTank> damageInfoOverTankTemplate;

    /// Those that lost nothing get no number.
    void ShowRoundDamageInfoOnTank(const std::vector<Ref<Tank>>& tanks);
    int GetCountInfosOnScreen() const { return _countInfosOnScreen; }

private:
    int _countInfosOnScreen = 0;
};

}
