#pragma once

#include "foundation/windows/AdvancedAnimatedUiWidget.h"

namespace GameFlow {

class GUITank;

/// The name, health and rank of the tank that the player has chosen.
class TankNameplate : public AdvancedAnimatedUiWidget {
    FIELDS(TankNameplate, AdvancedAnimatedUiWidget, nameText, hpLabel, rankIcon)

public:
    Ref<Text> nameText;
    Ref<Text> hpLabel;
    Ref<Sprite> rankIcon;

    /// Null changes nothing.
    void OnSelectedTankChanged(const GUITank* tankInfo);

    void OnStart() override;
};

}
