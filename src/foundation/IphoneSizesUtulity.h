#pragma once

namespace GameFlow {

/// Devices on which some windows look a little different, and their screen heights in pixels, which are never
/// read. All flags are false: the game doesn't run on these devices yet.
class IphoneSizesUtulity {
public:
    static constexpr int IPHONE_XS_MAX_HEIGHT = 2689;
    static constexpr int IPHONE_XR_HEIGHT = 1624;
    static constexpr int IPHONE_12_MINI_HEIGHT = 2340;
    static constexpr int IPHONE_12_MINI_ZOOM_HEIGHT = 2338;
    static constexpr int IPAD_PRO_2732_HEIGHT = 2732;
    static constexpr int IPAD_PRO_ZOOMED_2732_HEIGHT = 2730;
    static constexpr int iPhone12OrProHeight = 2532;
    static constexpr int iPhone12OrProZoomHeight = 2533;
    static constexpr int iPhone12ProMaxHeight = 2778;
    static constexpr int iPhone12ProMaxZoomHeight = 2780;

    static constexpr bool IsIPhoneX = false;
    static constexpr bool IsIPhone12Mini = false;
    static constexpr bool IsIPadPro2732 = false;
    static constexpr bool IsIPadProZoomed2732 = false;
    static constexpr bool IsIPhone12OrPro = false;
    static constexpr bool IsIPhone12ProMax = false;
};

}
