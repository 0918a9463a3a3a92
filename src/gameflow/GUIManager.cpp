/*
 * Serves the interface with curves by name, checks of the screen's shape and a lock for touches.
 * The lock is the list _disablesInput: touches work while it is empty. Input changes the list, and
 * UpdateBlocker carries the result over to the blocking area and the back button.
 */
#include "gameflow/GUIManager.h"

#include "engine/Game.h"
#include "foundation/IphoneSizesUtulity.h"
#include "foundation/Scheduler.h"
#include "foundation/windows/SwitchScreen.h"
#include "foundation/windows/UiManager.h"
#include "legacy/toolkit/ScreenDimensions.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GUIManager)

std::optional<Curve> GUIManager::GetCurve(std::string_view id) const {
    if (const CurvesData* found = FindCurve(id))
        return found->curve;
    // Only a fallback: an entry named "default" in the list of curves is found first.
    return id == "default" ? std::optional(StraightCurve) : std::nullopt;
}

const CurvesData* GUIManager::FindCurve(std::string_view id) const {
    const auto found = std::ranges::find(curves, id, &CurvesData::id);
    return found == curves.end() ? nullptr : &*found;
}

float GUIManager::GetGuiScale() {
    return float(ScreenDimensions::GetHeight()) / Game::Get().screen.size.y;
}

// Other devices with a screen of 4:3, 16:10 or 16:9 also count as tablets.
bool GUIManager::IsTablet() {
    const Vec2 size = Game::Get().screen.size;
    // Works in both orientations. 2048 by 1536 is a tablet, since 2048 < 3072; 2400 by 1080 isn't,
    // since 2400 > 2160.
    return std::max(size.x, size.y) < 2 * std::min(size.x, size.y);
}

bool GUIManager::IsIpad() {
    const Vec2 size = Game::Get().screen.size;
    // Multiplies instead of dividing, so the comparison has no rounding: 2048 by 1536 gives 6144
    // on both sides.
    return 3 * std::max(size.x, size.y) == 4 * std::min(size.x, size.y);
}

bool GUIManager::IsIphoneX() {
    return IphoneSizesUtulity::IsIPhoneX;
}

void GUIManager::InputDisable(const Component& sender) {
    Instance().Input(sender, false);
}

// Also called while the game closes, when the manager may already be gone.
void GUIManager::InputEnable(const Component& sender) {
    if (GUIManager* manager = InstanceIfExist())
        manager->Input(sender, true);
}

void GUIManager::Input(const Component& sender, bool isEnabled) {
    // Removes the sender in both cases, so that locking twice leaves one entry and a single
    // enabling ends the lock.
    std::erase(_disablesInput, Ref(sender));
    if (!isEnabled)
        _disablesInput.emplace_back(sender);
    UpdateBlocker();
}

void GUIManager::UpdateBlocker() {
    if (!inputBlocker)
        return;
    inputBlocker->SetActive(!IsInputEnabled());
    Game::Get().fingers.isBackLocked = !IsInputEnabled();
}

// Ends the lock for touches when the component that holds it was destroyed: no event reports that.
void GUIManager::OnFrame() {
    // The update also drops destroyed senders from the list, so this work ends by itself once the
    // last one is gone.
    if (!_disablesInput.empty())
        UpdateBlocker();
}

void GUIManager::InputEnableAfterDelay(float delay, const Component& sender) {
    Scheduler::Instance().CallMethodWithDelay(
        &Instance(),
        [sender = Ref(sender)] {
            // The sender may be destroyed during the delay. Its lock then ends without this call.
            if (sender)
                InputEnable(*sender);
        },
        delay, true);
}

bool GUIManager::IsInputEnabled() {
    std::erase_if(_disablesInput, [](const auto& sender) { return !sender; });
    return _disablesInput.empty();
}

void GUIManager::SwitchAnimation(std::function<void()> callback) {
    UiManager::Instance().Get<SwitchScreen>().Close(std::move(callback));
}

}
