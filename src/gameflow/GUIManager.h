#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"
#include "foundation/tweens/CurvesData.h"

#include <functional>

namespace GameFlow {

/// What all parts of the interface share: the lock for touches, the curtain, and curves drawn by hand.
class GUIManager : public SingletonComponent<GUIManager> {
    FIELDS(GUIManager, SingletonComponent<GUIManager>, curves)

public:
    std::vector<CurvesData> curves;

    /// A curve by its name. There is always one called "default", which is a straight line.
    std::optional<std::vector<Curve::Point>> GetCurve(std::string_view id) const;
    bool IsCurveExists(std::string_view id) const { return FindCurve(id); }
    const CurvesData* FindCurve(std::string_view id) const;

    /// Layout pixels for one pixel of the screen.
    static float GetGuiScale();

    // Anybody may lock the touches; they come back when all have let go or are gone.
    static void InputDisable(const Component& sender);
    static void InputEnable(const Component& sender);
    static void InputEnableAfterDelay(float delay, const Component& sender);  ///< Seconds of real time.
    bool IsInputEnabled();

    /// Draws the curtain, calls an action behind it, and opens it again.
    static void SwitchAnimation(std::function<void()> callback = {});

private:
    std::vector<Ref<const Component>> _disablesInput;
};

}
