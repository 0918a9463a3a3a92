/*
 * Points out one button of the main menu: Show puts an effect on it and has TutorialPopup
 * highlight it, and Hide undoes both. The derived parts differ only in the button that GetButton
 * returns.
 */
#include "ui/tutorial/ShowButtonPart.h"

#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/UiManager.h"
#include "tutorial/TutorialPopup.h"
#include "ui/menu/MainMenuWindow.h"

namespace GameFlow {

COMPONENT(ShowButtonPart)
COMPONENT(ShowPlayButtonPart)
COMPONENT(ShowShopButtonPart)

void ShowButtonPart::Show() {
    UiManager& windows = UiManager::Instance();
    SceneObject& button = GetButton(windows.Get<MainMenuWindow>());
    _vfx = Instantiate(*vfxPrefab, button);
    TutorialPopup& dark = windows.Get<TutorialPopup>();
    dark.HighlightObjects({button});
    dark.Show();
}

void ShowButtonPart::Hide() {
    // Empty if Show hasn't run.
    if (_vfx)
        _vfx->Destroy();
    // Asks only for an existing popup, so that Hide doesn't create one just to close it.
    if (TutorialPopup* dark = UiManager::Instance().IsWidgetCreated<TutorialPopup>())
        dark->Hide();
}

SceneObject& ShowPlayButtonPart::GetButton(const MainMenuWindow& menu) const {
    return menu.buttonStoryBattle->GetOwner();
}

SceneObject& ShowShopButtonPart::GetButton(const MainMenuWindow& menu) const {
    return menu.buttonShop->GetOwner();
}

}
