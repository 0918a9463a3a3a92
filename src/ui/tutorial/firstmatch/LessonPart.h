#pragma once

#include "engine/core/Enum.h"
#include "foundation/kinds/FirstMatchTutorialPart.h"
#include "tutorial/TutorialPartBase.h"

#include <functional>

namespace GameFlow {

DECLARE_ENUM(LevelState)
class GameWindow;
class LevelTutorial;

/// A part of the first match. It waits for what the player or the opponent does.
class LessonPart : public TutorialPartBase<FirstMatchTutorialPart> {
    FIELDS(LessonPart, TutorialPartBase<FirstMatchTutorialPart>)

public:
    void Construct(LevelTutorial* match) { levelTutorial = match; }

    void Show() override { Run(Play()); }
    void Hide() override {}

protected:
    virtual Task<> Play() = 0;

    /// Until the match is in that state: at once, if it is.
    Task<> WaitForState(LevelState state) const;

    /// Shows how something is done until the player has got it. Something else may happen behind it.
    enum class Hint { Aim, Move };
    static Task<> ShowHint(Hint hint, std::function<void()> onShown = [] {});

    static GameWindow& GetWindow();
    void Complete() const;
    static void Report(int step);

    Ref<LevelTutorial> levelTutorial;
};

}
