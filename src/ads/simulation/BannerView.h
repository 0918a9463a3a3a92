#pragma once

#include "ads/simulation/AdvertisingEditorSettings.h"
#include "engine/device/DeviceOptions.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Size and place of a banner. The anchor is a point of the screen, from 0 to 1 in both directions;
/// positionShift leads from there to the middle of the banner.
struct BannerViewSettings {
    Vec2 size;
    Vec2 anchor;
    Vec2 positionShift;
};

/// A box that shows which part of the screen a banner would cover.
class BannerView : public Component {
    FIELDS(BannerView, Component, label)

public:
    Ref<Text> label;

    static BannerViewSettings GetBannerSettings(const CustomBannerSettings& settings,
                                                engine::Orientation orientation);
    void Show(const CustomBannerSettings& settings, const std::string& placement);
    void Hide() { GetOwner().SetActive(false); }
};

}
