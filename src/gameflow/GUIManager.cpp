#include "gameflow/GUIManager.h"

#include "engine/Game.h"
#include "foundation/Scheduler.h"
#include "legacy/toolkit/ScreenDimensions.h"
#include "ui/framework/SwitchScreen.h"
#include "ui/framework/UiManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GUIManager)

std::optional<std::vector<Curve::Point>> GUIManager::GetCurve(std::string_view id) const {
    if (const CurvesData* found = FindCurve(id))
        return found->curve;
    return id == "default" ? std::optional(StraightCurve) : std::nullopt;
}

const CurvesData* GUIManager::FindCurve(std::string_view id) const {
    const auto found = std::ranges::find(curves, id, &CurvesData::id);
    return found == curves.end() ? nullptr : &*found;
}

float GUIManager::GetGuiScale() {
    return float(ScreenDimensions::GetHeight()) / Game::Get().screen.size.y;
}

void GUIManager::InputDisable(const Component& sender) {
    auto& senders = Instance()._disablesInput;
    if (std::ranges::find(senders, Ref(sender)) == senders.end())
        senders.emplace_back(sender);
}

void GUIManager::InputEnable(const Component& sender) {
    std::erase(Instance()._disablesInput, Ref(sender));
}

void GUIManager::InputEnableAfterDelay(float delay, const Component& sender) {
    Scheduler::Instance().CallMethodWithDelay(
        &Instance(),
        [sender = Ref(sender)] {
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
