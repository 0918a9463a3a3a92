#pragma once

#include "devtools/panel/ICheatProvider.h"
#include "devtools/panel/TouchSequenceView.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

/// What the panel offers besides the cheats.
class DebugOptions {
public:
    /// Opens the screen on which the makers of our advertisements look for mistakes.
    static void ShowMediationDebugger();
};

/// Gives developers a panel above the game: whatever CheatProvider offers, and the log. Players never meet
/// the square that opens it: it is there from the start with --developer, or after some touches in the
/// corners.
class DebugTool : public SingletonComponent<DebugTool> {
    FIELDS(DebugTool, SingletonComponent<DebugTool>)

public:
    Event<> DebugToolOpened;
    Event<> DebugToolClosed;

    static constexpr auto Version = "1.0.1";

    // Whether the panel can be opened, at first yes. Enable lets the places at the edge shine.
    void Enable();
    void Disable();

    /// Stops listening to the panel, to touches and to the log.
    void Dispose();

    /// Shows the square.
    void OnSequenceCompleted();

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
