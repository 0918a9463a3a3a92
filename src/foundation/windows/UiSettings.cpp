/*
 * Finds the settings record for an enum value. The three getters share one linear search and
 * differ in the list and the words of the warning.
 */
#include "foundation/windows/UiSettings.h"

#include "foundation/CustomDebug.h"
#include "foundation/GameFlow.h"

#include <algorithm>

namespace GameFlow {

namespace {

// Returns a reference into the list, or to a static default record, so nothing is copied. If a
// type is listed twice, the first record wins.
template<typename Record, typename Enum>
const Record& Find(const std::vector<Record>& records, Enum type, const char* before, const char* after) {
    static const Record Empty;
    const auto found = std::ranges::find(records, type, &Record::type);
    if (found != records.end())
        return *found;
    // A missing Green record gives the default silently, as Green is 0, but a missing Violet one
    // logs a warning.
    if (type != Empty.type)
        CustomDebug::LogWarning(before + std::string(NameOf(type)) + after);
    return Empty;
}

}

const ButtonRefs& UiSettings::GetButtonRefsByType(ButtonType type) const {
    return Find(_buttonsRefs, type, "Cant find ", " button refs");
}

const AnimationTypeCurvePair& UiSettings::GetAnimationCurveByType(GUI::Canvas::AnimationType type) const {
    return Find(_animationsCurves, type, "Cant find ", " animation curve");
}

const PopupLocalization& UiSettings::GetPopupLocalizationByType(NoPopupType type) const {
    return Find(_popupLocalization, type, "Cant find localization for ", " popup");
}

}

// Defines what the header declares extern; without it, code that uses this type information could
// fail to link.
template const engine::Type& engine::Type::Of<GameFlow::UiSettings>();
