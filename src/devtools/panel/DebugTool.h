#pragma once

#include "devtools/panel/ICheatProvider.h"
#include "devtools/panel/TouchSequenceView.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

/// Commands of the developer panel that are not cheats.
class DebugOptions {
public:
    static void ShowMediationDebugger();  ///< Opens the debugger of the advertising service.
};

/// A panel above the game for developers, with the cheats from CheatProvider and the log. A small square
/// opens it. The square appears at the start with --developer, otherwise only after a secret sequence of
/// touches, so players never see it.
class DebugTool : public SingletonComponent<DebugTool> {
    FIELDS(DebugTool, SingletonComponent<DebugTool>)

public:
    Event<> DebugToolOpened;
    Event<> DebugToolClosed;

    static constexpr auto Version = "1.0.1";

    // Disable hides the square, and stops the secret sequence. Enable only starts the sequence again, and
    // shows its invisible buttons for a moment.
    void Enable();
    void Disable();

    void Dispose();  ///< Removes the panel, and stops listening to touches and to the log.

    void OnSequenceCompleted();  ///< Shows the square that opens the panel.

    void OnCreate() override;
    void OnDestroy() override { Dispose(); }

private:
    void ListenToPanel();
    void AddOptions();
    void AddLoggerOption(const std::string& loggerName);
    void ListenToLog();

    std::unique_ptr<DebugPanel> _panel;
    std::unique_ptr<ICheatProvider> _cheatProvider;
    std::optional<TouchSequence> _touchSequence;
    std::optional<TouchSequenceView> _touchSequenceView;
    std::function<void(const std::string&)> _onErrorBefore;
    std::function<void(const std::string&)> _onInfoBefore;
};

}
