#pragma once

#include "foundation/CurvesData.h"
#include "foundation/GameFlow.h"
#include "foundation/SingletonComponent.h"

#include <functional>

namespace engine {
class Camera;
}

namespace GameFlow {

/// What all parts of the interface share: the lock for touches, the curtain, the size of the screen.
class GUIManager : public SingletonComponent<GUIManager> {
    FIELDS(GUIManager, SingletonComponent<GUIManager>, guiCamera, chestTransform, curves)

public:
    Ref<Camera> guiCamera;
    Ref<SceneObject> chestTransform;  ///< Where chests and rewards play their effects.
    std::vector<CurvesData> curves;

    void OnCreate() override;

    /// Units of the interface camera for one pixel.
    static float GuiScale();

    // The shape of the screen.
    static bool IsTablet();  ///< Also most monitors: all that are less than twice as wide as high.
    static bool IsIpad();
    static bool IsIphoneX();

    // Anybody may lock the touches; they come back when all have let go or are gone.
    static void InputDisable(const Component& sender);
    static void InputEnable(const Component& sender);
    static void InputEnableAfterDelay(float delay, const Component& sender);  ///< Seconds of real time.
    bool IsInputEnabled();

    /// The curve of that name; without one, "default" rises smoothly from 0 to 1 and others are nothing.
    std::optional<Curve> GetCurve(std::string_view id) const;

    /// Draws the curtain, calls an action behind it, and opens it again.
    static void SwitchAnimation(std::function<void()> callback = {});

private:
    std::vector<Ref<const Component>> _disablesInput;
    float _guiScale = -1;
};

}
