#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Drops over the battlefield when a cup is lost, and stays until the menu comes.
class LostCupSign : public Component {
    FIELDS(LostCupSign, Component, logo, remark, remarks)

public:
    Ref<SkeletonAnimation> logo;
    Ref<Text> remark;
    std::vector<std::string> remarks;  ///< Keys of texts; they take turns.

    void OnStart() override;
};

}
