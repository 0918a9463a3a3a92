#include "ui/legacy/menu/TankSelectionPath.h"

#include <algorithm>

namespace GameFlow {

bool TankSelectionPathBase::NextStep() {
    return ++_currentStep < int(_steps.size());
}

bool TankSelectionPathBase::PreviousStep() {
    return _currentStep-- > 0;
}

// After the last step, the text becomes "choose tank", and stays so even if the player goes back.
const std::string& TankSelectionPathBase::GetSelectionLabel() {
    if (_currentStep >= int(_selectionLabels.size()))
        _selectionLabels = {"choose tank"};
    return _selectionLabels[std::clamp(_currentStep, 0, int(_selectionLabels.size()) - 1)];
}

TankSelectionType TankSelectionPathBase::GetSelectionType() {
    if (_currentStep >= int(_steps.size()))
        _steps = {TankSelectionType::Simple};
    return _steps[std::clamp(_currentStep, 0, int(_steps.size()) - 1)];
}

}
