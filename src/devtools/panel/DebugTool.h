#pragma once

#include "devtools/panel/ICheatProvider.h"
#include "devtools/panel/TouchSequence.h"
#include "engine/debug/DebugPanel.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

/// Gives developers a panel above the game: whatever CheatProvider offers, and the log. Players never meet
/// the square that opens it: it is there from the start with --developer, or after some touches in the
/// corners.
class DebugTool : public SingletonComponent<DebugTool> {
    FIELDS(DebugTool, SingletonComponent<DebugTool>, sequence)

public:
    Event<> DebugToolOpened;
    Event<> DebugToolClosed;

    static constexpr auto Version = "1.0.1";

    std::vector<SequenceStep> sequence;  ///< Touches that show the square.

    // Whether the panel can be opened. It begins so.
    void Enable();
    void Disable();

    /// Shows the square.
    void OnSequenceCompleted();

    void OnCreate() override;
    void OnDestroy() override;

private:
    void AddOptions();
    void AddLoggerOption(const std::string& loggerName);
    void ListenToLog();
    void OnTap(Vec2 place);

    std::unique_ptr<DebugPanel> _panel;
    std::unique_ptr<ICheatProvider> _cheatProvider;
    std::optional<TouchSequence> _touchSequence;
    std::function<void(const std::string&)> _onErrorBefore;
    std::function<void(const std::string&)> _onInfoBefore;
};

}
