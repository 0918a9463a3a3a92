#pragma once

#include "ui/menu/states/TankSelectionType.h"

#include <string>
#include <vector>

namespace GameFlow {

/// Which tanks are chosen one after the other, and what the player is asked each time.
class TankSelectionPathBase {
public:
    virtual ~TankSelectionPathBase() = default;

    /// The key of the question.
    const std::string& GetSelectionLabel();
    TankSelectionType GetSelectionType();

    void Begin() { _currentStep = 0; }
    bool NextStep();      ///< False if that was the last one.
    bool PreviousStep();  ///< False if that was the first one.

protected:
    TankSelectionPathBase(std::vector<TankSelectionType> steps, std::vector<std::string> labels)
        : _steps(std::move(steps)), _selectionLabels(std::move(labels)) {}

private:
    std::vector<TankSelectionType> _steps;
    std::vector<std::string> _selectionLabels;
    int _currentStep = 0;
};

/// One tank.
class BasicSelectionPath : public TankSelectionPathBase {
public:
    BasicSelectionPath()
        : TankSelectionPathBase({TankSelectionType::Simple}, {"ui.screen.garagemenu.playerchoose.label"}) {}
};

/// One for each of two friends.
class VsFriendSelectionPath : public TankSelectionPathBase {
public:
    VsFriendSelectionPath()
        : TankSelectionPathBase(
              {TankSelectionType::VsFriendFirst, TankSelectionType::VsFriendSecond},
              {"ui.screen.garagemenu.playeronechoose.label", "ui.screen.garagemenu.playertwochoose.label"}) {}
};

/// The two for a cup.
class TournamentSelectionPath : public TankSelectionPathBase {
public:
    TournamentSelectionPath()
        : TankSelectionPathBase({TankSelectionType::TournamentFirst, TankSelectionType::TournamentSecond},
                                {"ui.screen.garagemenu.tornament.tank.first.label",
                                 "ui.screen.garagemenu.tornament.tank.second.label"}) {}
};

}
