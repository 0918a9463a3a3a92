#pragma once

#include "foundation/kinds/GameState.h"
#include "ui/legacy/screens/GUIScreen.h"

namespace GameFlow {

class MatrixWeapon;
class SimpleButton;

/// Shows all weapons, and how many of their levels the player has.
class ArsenalScreen : public GUIScreen {
    FIELDS(ArsenalScreen, GUIScreen, weaponMatrixTemplate, weaponMatrixRoot, backButton, labelProgress)

public:
    /// GetPercent counts weapons of higher levels as if they had this one.
    static constexpr int MAX_WEAPON_LEVEL = 3;

    Template<MatrixWeapon> weaponMatrixTemplate;
    Ref<SceneObject> weaponMatrixRoot;
    Ref<SimpleButton> backButton;
    Ref<Text> labelProgress;

    /// Returns how many percent of all weapon levels the player has. Halves are rounded to even numbers.
    static int GetPercent(const std::vector<int>& levels, int weaponCount);

    using GUIScreen::Show;
    void Show(Callback onFinished, bool immediately = false, float delay = 0,
              bool callInvokes = true) override;

    void OnCreate() override;
    void OnEnable() override;

private:
    Ref<MatrixWeapon> _weaponMatrix;
};

}
