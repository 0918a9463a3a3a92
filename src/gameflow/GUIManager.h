#pragma once

#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"
#include "foundation/tweens/CurvesData.h"

#include <functional>

namespace engine {
class Canvas;
}

namespace GameFlow {

/// What all of the interface shares: the lock for touches, the curtain between scenes, and animation curves.
class GUIManager : public SingletonComponent<GUIManager> {
    FIELDS(GUIManager, SingletonComponent<GUIManager>, guiCamera, chestTransform, inputBlocker, curves)

public:
    Ref<engine::Canvas> guiCamera;    ///< Canvas over the windows. Never read.
    Ref<SceneObject> chestTransform;  ///< Parent of opening chests in the older interface.
    /// An area that catches touches while they are locked. It covers the windows, but not the popups.
    Ref<SceneObject> inputBlocker;
    std::vector<CurvesData> curves;  ///< Such as the jump of a dying tank.

    /// If there is no curve with this name, returns a straight line for "default", and otherwise nothing.
    std::optional<Curve> GetCurve(std::string_view id) const;
    bool IsCurveExists(std::string_view id) const { return FindCurve(id); }
    const CurvesData* FindCurve(std::string_view id) const;

    static float GetGuiScale();  ///< Layout pixels (see ScreenDimensions) in one pixel of the screen.

    // Kinds of devices, most of them recognized by the shape of the screen.
    static bool IsTablet();  ///< Whether the screen is less than twice as long as wide, as on tablets.
    static bool IsIpad();
    static bool IsIphoneX();

    // Any component can lock touches and the back button. They work again when each component that has locked
    // them has enabled them or is destroyed. Popups still react to touches.
    static void InputDisable(const Component& sender);
    static void InputEnable(const Component& sender);
    static void InputEnableAfterDelay(float delay, const Component& sender);  ///< In seconds of real time.
    void Input(const Component& sender, bool isEnabled);
    bool IsInputEnabled();

    /// Closes the curtain, calls the callback behind it, and opens the curtain again.
    static void SwitchAnimation(std::function<void()> callback = {});

    void OnFrame() override;

private:
    void UpdateBlocker();

    std::vector<Ref<const Component>> _disablesInput;
};

}
