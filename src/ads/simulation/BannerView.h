#pragma once

#include "ads/simulation/AdvertisingEditorSettings.h"
#include "engine/device/DeviceOptions.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Where a strip is: the point of the screen that it belongs to, in shares, and how far from there it is.
struct BannerViewSettings {
    Vec2 size;
    Vec2 anchor;
    Vec2 positionShift;
};

/// The place that a strip at the edge of the screen takes away from the game.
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
