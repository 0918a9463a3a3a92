#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"
#include "foundation/tweens/CurvesData.h"

#include <functional>

namespace engine {
class Canvas;
}

namespace GameFlow {

/// What all parts of the interface share: the lock for touches, the curtain, and curves drawn by hand.
class GUIManager : public SingletonComponent<GUIManager> {
    FIELDS(GUIManager, SingletonComponent<GUIManager>, guiCamera, chestTransform, inputBlocker, curves)

public:
    Ref<engine::Canvas> guiCamera;    ///< Shows what lies above all windows.
    Ref<SceneObject> chestTransform;  ///< Where chests open and rewards fly.
    Ref<SceneObject> inputBlocker;    ///< Lies above the windows, and below popups.
    std::vector<CurvesData> curves;

    /// A curve by its name. There is always one called "default", which is a straight line.
    std::optional<Curve> GetCurve(std::string_view id) const;
    bool IsCurveExists(std::string_view id) const { return FindCurve(id); }
    const CurvesData* FindCurve(std::string_view id) const;

    /// Layout pixels for one pixel of the screen.
    static float GetGuiScale();

    // What kind of screen this is.
    static bool IsTablet();  ///< Less than twice as long as wide.
    static bool IsIpad();
    static bool IsIphoneX();

    // Anybody may lock touches and the way back; they return when all have let go or are gone. Popups still
    // take touches.
    static void InputDisable(const Component& sender);
    static void InputEnable(const Component& sender);
    static void InputEnableAfterDelay(float delay, const Component& sender);  ///< Seconds of real time.
    void Input(const Component& sender, bool isEnabled);
    bool IsInputEnabled();

    /// Draws the curtain, calls an action behind it, and opens it again.
    static void SwitchAnimation(std::function<void()> callback = {});

    void OnFrame() override;

private:
    void UpdateBlocker();

    std::vector<Ref<const Component>> _disablesInput;
};

}
