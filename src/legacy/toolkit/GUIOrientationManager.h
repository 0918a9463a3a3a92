#pragma once

#include "foundation/SingletonComponent.h"
#include "legacy/toolkit/GUILayouterRotationType.h"
#include "legacy/toolkit/SizeHelperSettings.h"

namespace GameFlow {

/// Reports when the player turns the device.
class GUIOrientationManager : public SingletonComponent<GUIOrientationManager> {
    FIELDS(GUIOrientationManager, SingletonComponent<GUIOrientationManager>)

public:
    inline static Event<GUILayouterRotationType> OnDeviceOrientationChanged;

    static GUILayouterRotationType GetCurrentRotationType();

    /// The SizeHelperSettings, with width and height swapped if the device is held the other way.
    static SizeHelperSettings GetCachedSizeHelperSettings();

    // Show the layouts as if the device was turned.
    void RotateToLandscape() { Rotate(GUILayouterRotationType::Landscape); }
    void RotateToPortrait() { Rotate(GUILayouterRotationType::Portrait); }

    ~GUIOrientationManager() override { _currentRotationType = {}; }
    void OnCreate() override;
    void OnFrame() override;

private:
    static void Rotate(GUILayouterRotationType type);

    // How the device is held. Both means not known yet.
    inline static GUILayouterRotationType _currentRotationType = {};
    GUILayouterRotationType _seenRotationType = {};
};

}
