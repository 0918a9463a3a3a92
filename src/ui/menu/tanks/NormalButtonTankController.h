#pragma once

#include "ui/menu/tanks/BaseButtonTankController.h"

namespace GameFlow {

/// A button for a tank in a list from which the player chooses a single tank.
class NormalButtonTankController : public BaseButtonTankController {
    FIELDS(NormalButtonTankController, BaseButtonTankController)

public:
    void Initialize(const std::string& sprite, bool isOpenTank) override { ShowTank(sprite, isOpenTank); }
};

}
