#pragma once

#include "engine/core/Enum.h"
#include "foundation/kinds/FirstMatchTutorialPart.h"
#include "tutorial/TutorialPartBase.h"

#include <functional>

namespace GameFlow {

DECLARE_ENUM(LevelState)
class GameWindow;
class LevelTutorial;

/// A part of the tutorial match. Waits for what the player or the opponent does.
class FirstMatchPart : public TutorialPartBase<FirstMatchTutorialPart> {
    FIELDS(FirstMatchPart, TutorialPartBase<FirstMatchTutorialPart>)

public:
    void Construct(LevelTutorial* match) { levelTutorial = match; }

    void Show() override { Run(Play()); }
    void Hide() override {}

protected:
    virtual Task<> Play() = 0;

    /// Waits until the match is in this state. If it is already, returns at once.
    Task<> WaitForState(LevelState state) const;

    enum class Hint { Aim, Move };

    /// Shows an animation until the player closes it. Calls onShown when the animation is visible.
    static Task<> ShowHint(
        Hint hint, std::function<void()> onShown = [] {});

    static GameWindow& GetWindow();
    void Complete() const;
    static void Report(int step);  ///< Reports a step of the tutorial to analytics.

    Ref<LevelTutorial> levelTutorial;
};

}
