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
    /// The highest weapon level that counts when GetPercent adds up the levels of the player's weapons. A
    /// weapon with a higher level counts as if it had this level.
    static constexpr int MAX_WEAPON_LEVEL = 3;

    Template<MatrixWeapon> weaponMatrixTemplate;
    Ref<SceneObject> weaponMatrixRoot;
    Ref<SimpleButton> backButton;
    Ref<Text> labelProgress;

    /// Returns how many percent of all weapon levels the player has. Halves are rounded to the nearest even
    /// number.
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
