#include "devtools/panel/DebugTool.h"

#include "ads/mediation/IAdMediation.h"
#include "devtools/panel/CheatProvider.h"
#include "engine/core/Log.h"
#include "engine/device/Device.h"
#include "engine/Game.h"
#include "foundation/CustomDebug.h"
#include "foundation/extensions/LoggerExtension.h"

#include <SDL.h>

namespace GameFlow {

COMPONENT(DebugTool)

void DebugTool::OnCreate() {
    SingletonComponent::OnCreate();
    _panel = std::make_unique<DebugPanel>(Game::Get());
    ListenToLog();
    _cheatProvider = std::make_unique<CheatProvider>();
    AddOptions();
    _touchSequence.emplace(sequence);
    _touchSequence->SequenceCompleted.Add(this, &DebugTool::OnSequenceCompleted);
    Enable();
    if (Device::Get().options.isDeveloper)
        OnSequenceCompleted();
}

void DebugTool::Enable() {
    _panel->OnVisibilityChanged.Add(this,
                                    [this](bool isOpen) { isOpen ? DebugToolOpened() : DebugToolClosed(); });
    _panel->OnTap.Add(this, &DebugTool::OnTap);
}

void DebugTool::Disable() {
    _panel->SetTriggerEnabled(false);
    _panel->OnTap.RemoveAll(this);
    _panel->OnVisibilityChanged.RemoveAll(this);
}

void DebugTool::OnDestroy() {
    LoggerExtension::UniqueLoggerNameAdded.RemoveAll(this);
    Log::onError = _onErrorBefore;
    Log::onInfo = _onInfoBefore;
    CustomDebug::onMessage = nullptr;
    _panel.reset();
}

void DebugTool::AddOptions() {
    std::string category = "Cheats";
    for (CheatMethod& method : _cheatProvider->CreateCheatMethods()) {
        if (!method.CategoryName.empty())
            category = method.CategoryName;
        _panel->AddOption(
            {method.MethodName, std::move(method.MethodAction), category, method.MethodName == "ClearData"});
    }
    _panel->AddOption({"ShowMediationDebugger",
                       [this] { GetScene().GetContainer().Get<IAdMediation>().ShowMediationDebugger(); },
                       "Ads"});
    LoggerExtension::UniqueLoggerNameAdded.Add(this, &DebugTool::AddLoggerOption);
    for (const std::string& name : LoggerExtension::GetLoggerNames())
        AddLoggerOption(name);
}

// Shows only what that class has to say.
void DebugTool::AddLoggerOption(const std::string& loggerName) {
    _panel->AddOption({loggerName, [this, loggerName] { _panel->SetConsoleFilter(loggerName); }, "Logs"});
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
    if (corner)
        _touchSequence->TryIncreaseSequenceTouchCount(*corner);
}

void DebugTool::OnSequenceCompleted() {
    _panel->OnTap.RemoveAll(this);
    _panel->SetTriggerEnabled(true);
    _panel->Blink();
}

}
