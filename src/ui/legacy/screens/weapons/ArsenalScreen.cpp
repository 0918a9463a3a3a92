/*
 * Builds the weapon matrix and the progress label once, in OnCreate, and sets the matrix up again
 * on each Show before the base screen appears. OnCreate must run before Show, which uses the
 * matrix it makes.
 */
#include "ui/legacy/screens/weapons/ArsenalScreen.h"

#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "progress/ContentManager.h"
#include "progress/ProgressManager.h"
#include "ui/legacy/widgets/weapons/MatrixWeapon.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(ArsenalScreen)

int ArsenalScreen::GetPercent(const std::vector<int>& levels, int weaponCount) {
    // Levels {1, 3, 5} of 4 weapons give 1 + 3 + 3 = 7 points of 12, which is 58.3 and so 58.
    // weaponCount must be above 0, as the quotient could not be converted to an int otherwise.
    int points = 0;
    for (const int level : levels)
        points += std::clamp(level, 0, MAX_WEAPON_LEVEL);
    return int(std::nearbyint(float(points) / float(MAX_WEAPON_LEVEL * weaponCount) * 100));
}

void ArsenalScreen::OnCreate() {
    _weaponMatrix = Instantiate(*weaponMatrixTemplate, *weaponMatrixRoot);
    backButton->onClick.Add(this, [this] { Leave(GameState::Menu); });

    const ContentManager& content = ContentManager::Instance();
    std::vector<int> levels;
    for (const WeaponType type : ProgressManager::Instance().GetOpenedWeapons())
        levels.push_back(ProgressManager::Instance().GetWeaponLevel(type));
    // Only opened weapons bring points, but the total isn't limited to them. The types in
    // typeOnlyInGame are taken off it.
    const int percent = GetPercent(levels, int(content.allWeapons.size() - content.typeOnlyInGame.size()));
    labelProgress->SetText(LocalizationManager::LocalizedStringOrSource("ui.screen.arsenal.progress.label") +
                           " " + std::to_string(percent) + "%");
}

void ArsenalScreen::OnEnable() {
    ProgressManager::Instance().ArsenalViewCount += 1;
}

void ArsenalScreen::Show(Callback onFinished, bool immediately, float delay, bool callInvokes) {
    _weaponMatrix->SetupWeapons();
    _weaponMatrix->ShowWeapons();
    GUIScreen::Show(std::move(onFinished), immediately, delay, callInvokes);
}

}
