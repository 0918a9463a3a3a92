#pragma once

#include "foundation/kinds/GameState.h"
#include "ui/legacy/screens/GUIScreen.h"

namespace GameFlow {

class MatrixWeapon;
class SimpleButton;

/// All weapons there are, and how many levels of them the player has.
class ArsenalScreen : public GUIScreen {
    FIELDS(ArsenalScreen, GUIScreen, weaponMatrixTemplate, weaponMatrixRoot, backButton, labelProgress)

public:
    static constexpr int MAX_WEAPON_LEVEL = 3;  ///< Higher ones count as this.

    Template<MatrixWeapon> weaponMatrixTemplate;
    Ref<SceneObject> weaponMatrixRoot;
    Ref<SimpleButton> backButton;
    Ref<Text> labelProgress;

    /// Of so many weapons with these levels. Halves go to the even neighbour.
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
