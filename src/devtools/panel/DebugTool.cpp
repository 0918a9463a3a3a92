/*
 * Builds the developer panel and connects it to the cheats, the log and the touch sequence. Taps
 * go from TouchSequenceView to TouchSequence, whose completion calls OnSequenceCompleted, which
 * enables the panel's trigger. OnCreate must make the panel first, because the log handlers, the
 * options and the view all use it. Dispose puts the earlier log handlers back before it deletes
 * the panel.
 */
#include "devtools/panel/DebugTool.h"

#include "ads/mediation/IAdMediation.h"
#include "devtools/panel/CheatProvider.h"
#include "engine/core/Log.h"
#include "engine/device/Device.h"
#include "engine/Game.h"
#include "foundation/CustomDebug.h"
#include "foundation/extensions/LoggerExtension.h"

namespace GameFlow {

COMPONENT(DebugTool)

void DebugOptions::ShowMediationDebugger() {
    Loop::Get().GetScene().GetContainer().Get<IAdMediation>().ShowMediationDebugger();
}

void DebugTool::OnCreate() {
    SingletonComponent::OnCreate();
    _panel = std::make_unique<DebugPanel>(Game::Get());
    ListenToLog();
    _cheatProvider = std::make_unique<CheatProvider>();
    AddOptions();
    _touchSequence.emplace(TouchSequenceConfig::Instance().sequence);
    _touchSequence->SequenceCompleted.Add(this, &DebugTool::OnSequenceCompleted);
    _touchSequenceView.emplace(*_panel);
    _touchSequenceView->ButtonClicked.Add(
        this, [this](Corner corner) { _touchSequence->TryIncreaseSequenceTouchCount(corner); });
    // Must come after _touchSequenceView is created, because ListenToPanel makes its buttons
    // interactable.
    ListenToPanel();
    if (Device::Get().options.isDeveloper)
        OnSequenceCompleted();
}

void DebugTool::ListenToPanel() {
    // Enable may run while the listener from OnCreate is still there. Without this removal,
    // DebugToolOpened and DebugToolClosed would then be raised twice per change.
    _panel->OnVisibilityChanged.RemoveAll(this);
    _panel->OnVisibilityChanged.Add(this,
                                    [this](bool isOpen) { isOpen ? DebugToolOpened() : DebugToolClosed(); });
    _touchSequenceView->SetButtonsInteractable(true);
}

void DebugTool::Enable() {
    ListenToPanel();
    _touchSequenceView->PlayHintAnimation();
}

void DebugTool::Disable() {
    _panel->SetTriggerEnabled(false);
    // From here on, opening or closing the panel no longer raises DebugToolOpened or
    // DebugToolClosed, until Enable is called.
    _panel->OnVisibilityChanged.RemoveAll(this);
    _touchSequenceView->SetButtonsInteractable(false);
}

void DebugTool::Dispose() {
    // OnDestroy also calls Dispose, so after an earlier call there is nothing left to do.
    if (!_panel)
        return;
    LoggerExtension::UniqueLoggerNameAdded.RemoveAll(this);
    Log::onError = _onErrorBefore;
    Log::onInfo = _onInfoBefore;
    CustomDebug::onMessage = nullptr;
    _panel.reset();
}

void DebugTool::AddOptions() {
    std::string category = "Cheats";
    for (CheatMethod& method : _cheatProvider->CreateCheatMethods()) {
        // A cheat without a category joins that of the cheat before it. For the categories "",
        // "A", "", "B", the buttons go to Cheats, A, A and B.
        if (!method.CategoryName.empty())
            category = method.CategoryName;
        _panel->AddOption({method.MethodName, std::move(method.MethodAction), category});
    }
    _panel->AddOption({"ShowMediationDebugger", &DebugOptions::ShowMediationDebugger, "Ads"});
    // Loggers that appear later get their button through this event, those that exist already
    // through the loop below.
    LoggerExtension::UniqueLoggerNameAdded.Add(this, &DebugTool::AddLoggerOption);
    for (const std::string& name : LoggerExtension::GetLoggerNames())
        AddLoggerOption(name);
}

// Adds a button that hides all lines of the log except those of one class.
void DebugTool::AddLoggerOption(const std::string& loggerName) {
    _panel->AddOption({loggerName, [this, loggerName] { _panel->SetConsoleFilter(loggerName); }, "Logs"});
}

void DebugTool::ListenToLog() {
    using Level = DebugPanel::Level;
    const auto listen = [this](auto& handler, auto& before, Level level) {
        before = handler;
        // Captures before by reference. This works after listen has returned, because it refers to
        // a member of DebugTool, not to a local variable.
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

void DebugTool::OnSequenceCompleted() {
    _touchSequenceView->SetButtonsInteractable(false);
    _panel->SetTriggerEnabled(true);
    _touchSequenceView->PlayHintAnimation();
}

}
