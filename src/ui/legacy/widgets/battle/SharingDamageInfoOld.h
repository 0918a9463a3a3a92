#pragma once

#include "battle/overlays/SharingDamageInfo.h"

namespace GameFlow {

class GUIControl;

/// The table of a round in the older battle screen. It pops up, and leaves by itself.
class SharingDamageInfoOld : public SharingDamageInfo {
    FIELDS(SharingDamageInfoOld, SharingDamageInfo, tweensControl, delayWhenInfoVisible)

public:
    Ref<GUIControl> tweensControl;
    float delayWhenInfoVisible = 1;  ///< Seconds.

    void HandleRoundDamageInfo() override;
};

}
