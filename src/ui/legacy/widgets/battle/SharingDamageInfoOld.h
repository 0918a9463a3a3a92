#pragma once

#include "battle/overlays/SharingDamageInfo.h"

namespace GameFlow {

class GUIControl;

/// The table with the damage of the previous turn. It appears and disappears by itself.
class SharingDamageInfoOld : public SharingDamageInfo {
    FIELDS(SharingDamageInfoOld, SharingDamageInfo, tweensControl, delayWhenInfoVisible)

public:
    Ref<GUIControl> tweensControl;
    float delayWhenInfoVisible = 1;  ///< Seconds for which the table stays visible.

    void HandleRoundDamageInfo() override;
};

}
