#pragma once

#include "foundation/SingletonComponent.h"
#include "legacy/toolkit/GUILayouterRotationType.h"
#include "legacy/toolkit/SizeHelperSettings.h"

namespace GameFlow {

/// Tells when the player turns the phone.
class GUIOrientationManager : public SingletonComponent<GUIOrientationManager> {
    FIELDS(GUIOrientationManager, SingletonComponent<GUIOrientationManager>)

public:
    inline static Event<GUILayouterRotationType> OnDeviceOrientationChanged;

    static GUILayouterRotationType GetCurrentRotationType();

    /// The screen for which old positions were written. Its longer side lies along that of the phone.
    static SizeHelperSettings GetCachedSizeHelperSettings();

    // Whoever wants to know how something looks the other way round turns the layouts for a moment.
    void RotateToLandscape() { Rotate(GUILayouterRotationType::Landscape); }
    void RotateToPortrait() { Rotate(GUILayouterRotationType::Portrait); }

    ~GUIOrientationManager() override { _currentRotationType = {}; }
    void OnCreate() override;
    void OnFrame() override;

private:
    static void Rotate(GUILayouterRotationType type);

    inline static GUILayouterRotationType _currentRotationType = {};  // Both: not known yet.
    GUILayouterRotationType _seenRotationType = {};
};

}
