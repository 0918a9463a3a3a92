#pragma once

#include "ui/menu/tanks/BaseButtonTankController.h"

namespace GameFlow {

/// A tank where one is all that is to be chosen.
class NormalButtonTankController : public BaseButtonTankController {
    FIELDS(NormalButtonTankController, BaseButtonTankController)

public:
    void Initialize(const std::string& sprite, bool isOpenTank) override { ShowTank(sprite, isOpenTank); }
};

}
