#pragma once

#include "ui/legacy/menu/TankSelectionType.h"

#include <string>
#include <vector>

namespace GameFlow {

/// The steps in which the tanks for a match are chosen. In each, a text asks the player for a tank.
class TankSelectionPathBase {
public:
    virtual ~TankSelectionPathBase() = default;

    /// Key of that text, for example of "Player 1, choose a tank!".
    const std::string& GetSelectionLabel();
    TankSelectionType GetSelectionType();

    void Begin() { _currentStep = 0; }
    // Return false if there is no such step.
    bool NextStep();
    bool PreviousStep();

protected:
    TankSelectionPathBase(std::vector<TankSelectionType> steps, std::vector<std::string> labels)
        : _steps(std::move(steps)), _selectionLabels(std::move(labels)) {}

private:
    std::vector<TankSelectionType> _steps;
    std::vector<std::string> _selectionLabels;
    int _currentStep = 0;
};

class BasicSelectionPath : public TankSelectionPathBase {
public:
    BasicSelectionPath()
        : TankSelectionPathBase({TankSelectionType::Simple}, {"ui.screen.garagemenu.playerchoose.label"}) {}
};

/// The steps for two players on one device, who choose one tank each.
class VsFriendSelectionPath : public TankSelectionPathBase {
public:
    VsFriendSelectionPath()
        : TankSelectionPathBase(
              {TankSelectionType::VsFriendFirst, TankSelectionType::VsFriendSecond},
              {"ui.screen.garagemenu.playeronechoose.label", "ui.screen.garagemenu.playertwochoose.label"}) {}
};

class TournamentSelectionPath : public TankSelectionPathBase {
public:
    TournamentSelectionPath()
        : TankSelectionPathBase({TankSelectionType::TournamentFirst, TankSelectionType::TournamentSecond},
                                {"ui.screen.garagemenu.tornament.tank.first.label",
                                 "ui.screen.garagemenu.tornament.tank.second.label"}) {}
};

}
