#include "devtools/panel/DebugTool.h"

#include "ads/mediation/IAdMediation.h"
#include "devtools/panel/CheatProvider.h"
#include "engine/core/Log.h"
#include "engine/Game.h"
#include "foundation/CustomDebug.h"

namespace GameFlow {

COMPONENT(DebugTool)

void DebugTool::OnCreate() {
    SingletonComponent::OnCreate();
    _panel = std::make_unique<DebugPanel>(Game::Get());
    ListenToLog();
    AddOptions();
    const char* const driver = SDL_GetCurrentVideoDriver();
    if (driver && driver != std::string("offscreen"))
        return _panel->SetTriggerEnabled(true);
    _touchSequence.emplace(sequence);
    _panel->OnTap.Add(this, &DebugTool::OnTap);
}

void DebugTool::OnDestroy() {
    Log::onError = _onErrorBefore;
    Log::onInfo = _onInfoBefore;
    CustomDebug::onMessage = nullptr;
    _panel.reset();
}

void DebugTool::AddOptions() {
    std::string category = "Cheats";
    for (CheatMethod& method : CheatProvider::CreateCheatMethods()) {
        if (!method.CategoryName.empty())
            category = method.CategoryName;
        _panel->AddOption(
            {method.MethodName, std::move(method.MethodAction), category, method.MethodName == "ClearData"});
    }
    _panel->AddOption({"ShowMediationDebugger",
                       [this] { GetScene().GetContainer().Get<IAdMediation>().ShowMediationDebugger(); },
                       "Ads"});
}

void DebugTool::ListenToLog() {
    using Level = DebugPanel::Level;
    const auto listen = [this](auto& handler, auto& before, Level level) {
        before = handler;
        handler = [this, &before, level](const std::string& text) {
            _panel->AddLine(level, text);
            before(text);
        };
    };
    listen(Log::onError, _onErrorBefore, Level::Error);
    listen(Log::onInfo, _onInfoBefore, Level::Info);
    CustomDebug::onMessage = [this](const std::string& kind, const std::string& text) {
        _panel->AddLine(kind.empty() ? Level::Info : kind == "Error: " ? Level::Error : Level::Warning, text);
    };
}

void DebugTool::OnTap(Vec2 place) {
    const auto corner = TouchSequence::FindCorner(place.x, place.y);
    if (corner && _touchSequence->TryIncreaseSequenceTouchCount(*corner))
        ShowTrigger();
}

void DebugTool::ShowTrigger() {
    _panel->OnTap.RemoveAll(this);
    _panel->SetTriggerEnabled(true);
    _panel->Blink();
}

}
