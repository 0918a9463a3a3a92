/*
 * Turns the settings of a simulated banner into a rectangle on the screen. GetBannerSettings only
 * calculates: it scales the nominal size by the screen density, picks an anchor and finds the way
 * from there to the middle of the banner. Show gives it the current orientation of the device,
 * applies the result to the owner's rectangle and then activates the owner. In the calculation y =
 * 1 is the top of the screen.
 */
#include "ads/simulation/BannerView.h"

#include "engine/device/Device.h"
#include "engine/ui/Rectangle.h"

#include <cmath>

namespace GameFlow {

using engine::Orientation;

COMPONENT(BannerView)

namespace {

constexpr float PixelsOfSize = 160;  // Banner sizes are meant for a screen with this many dots per inch.

Vec2 GetSize(const CustomBannerSettings& settings) {
    switch (settings.sizeType) {
        case BannerSizeType::BannerType_320x50:
            return {320, 50};
        case BannerSizeType::BannerType_300x250:
            return {300, 250};
        case BannerSizeType::BannerType_728x90:
            return {728, 90};
        case BannerSizeType::BannerType_160x600:
            return {160, 600};
        case BannerSizeType::BannerType_Custom:
            return settings.customBannerSize;
    }
    return {};
}

Vec2 GetAnchor(BannerPosition place) {
    switch (place) {
        case BannerPosition::Top:
            return {0.5f, 1};
        case BannerPosition::Bottom:
            return {0.5f, 0};
        case BannerPosition::TopLeft:
            return {0, 1};
        case BannerPosition::TopRight:
            return {1, 1};
        case BannerPosition::BottomLeft:
            return {0, 0};
        case BannerPosition::BottomRight:
            return {1, 0};
    }
    return {};
}

// How the player holds the device decides which side of the screen has the notch.
Vec2 AvoidNotch(Vec2 anchor, float notch, Orientation orientation) {
    // The exact comparisons work because GetAnchor returns just 0, 0.5 or 1. A banner in the
    // middle of an axis stays where it is: Top has x = 0.5, so nothing moves it in LandscapeLeft.
    switch (orientation) {
        case Orientation::Portrait:
            return {0, anchor.y == 1 ? -notch : 0};
        case Orientation::PortraitUpsideDown:
            return {0, anchor.y == 0 ? notch : 0};
        case Orientation::LandscapeLeft:
            return {anchor.x == 1 ? -notch : 0, 0};
        case Orientation::LandscapeRight:
            return {anchor.x == 0 ? notch : 0, 0};
        default:
            return {};
    }
}

}

BannerViewSettings BannerView::GetBannerSettings(const CustomBannerSettings& settings,
                                                 Orientation orientation) {
    // Rounded to a whole factor: 463 / 160 = 2.89 becomes 3, which makes 960x150 of a 320x50
    // banner. Custom sizes are multiplied as well.
    const float scale = std::nearbyint(float(settings.GetCurrentDeviceDPI()) / PixelsOfSize);
    const Vec2 size = GetSize(settings) * scale;
    const Vec2 anchor = GetAnchor(settings.position);
    // The direction from the anchor to the middle of the screen.
    const Vec2 inwards = Vec2{1, 1} - anchor * 2;
    const float homeButton = anchor.y == 0 ? settings.GetHomeButtonAreaSize() : 0;
    // Half the size along inwards brings the whole banner onto the screen. For Bottom, inwards is
    // {0, 1}: a banner 150 high moves up by 75, and by 44 more for the home gesture with the
    // default settings.
    return {size, anchor,
            size * inwards * 0.5f + Vec2{0, homeButton} +
                AvoidNotch(anchor, settings.GetNotchAreaSize(), orientation)};
}

void BannerView::Show(const CustomBannerSettings& settings, const std::string& placement) {
    const BannerViewSettings view = GetBannerSettings(settings, Device::Get().GetOrientation());
    engine::Rectangle& rectangle = GetOwner().Get<engine::Rectangle>();
    // For Bottom this gives {0.5, 1, 0.5, 0}.
    rectangle.SetAnchors({view.anchor.x, 1 - view.anchor.y, 1 - view.anchor.x, view.anchor.y});
    rectangle.SetSize(view.size);
    rectangle.SetOffset(view.positionShift);
    label->SetText("BANNER: " + placement);
    GetOwner().SetActive(true);
}

}
