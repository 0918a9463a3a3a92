#pragma once

#include "foundation/windows/AdvancedAnimatedUiWidget.h"

namespace GameFlow {

class GUITank;

/// Shows the name, health and rank of the selected tank in the older menu.
class TankNameplate : public AdvancedAnimatedUiWidget {
    FIELDS(TankNameplate, AdvancedAnimatedUiWidget, nameText, hpLabel, rankIcon)

public:
    Ref<Text> nameText;
    Ref<Text> hpLabel;
    Ref<Sprite> rankIcon;

    /// Shows another tank. Null changes nothing.
    void OnSelectedTankChanged(const GUITank* tankInfo);

    void OnStart() override;
};

}
