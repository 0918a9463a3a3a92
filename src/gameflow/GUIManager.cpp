#include "gameflow/GUIManager.h"

#include "engine/Game.h"
#include "engine/render/Camera.h"
#include "foundation/Scheduler.h"
#include "legacy/toolkit/ScreenDimensions.h"
#include "ui/framework/SwitchScreen.h"
#include "ui/framework/UiManager.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(GUIManager)

namespace {

/// The screen in pixels.
Vec2 GetPixels() {
    return Game::Get().screen.size;
}

}

void GUIManager::OnCreate() {
    SingletonComponent::OnCreate();
    if (guiCamera) {
        guiCamera->width = float(ScreenDimensions::Width());
        guiCamera->height = float(ScreenDimensions::Height());
    }
}

float GUIManager::GuiScale() {
    return float(ScreenDimensions::Height()) / GetPixels().y;
}

bool GUIManager::IsTablet() {
    const auto [shortSide, longSide] = std::minmax({GetPixels().x, GetPixels().y});
    return longSide < 2 * shortSide;
}

bool GUIManager::IsIpad() {
    const float ratio = GetPixels().y / GetPixels().x;
    return std::abs(ratio - 4 / 3.f) < 1e-6f || std::abs(ratio - 0.75f) < 1e-6f;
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

std::optional<Curve> GUIManager::GetCurve(std::string_view id) const {
    const auto found = std::ranges::find(curves, id, &CurvesData::id);
    if (found != curves.end())
        return Curve(found->points);
    if (id == "default")
        return Curve({{.time = 0, .value = 0, .slopeAfter = 1}, {.time = 1, .value = 1, .slopeBefore = 1}});
    return {};
}

void GUIManager::SwitchAnimation(std::function<void()> callback) {
    UiManager::Instance().Get<SwitchScreen>().Close(std::move(callback));
}

}
