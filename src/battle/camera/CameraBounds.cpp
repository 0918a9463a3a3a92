#include "battle/camera/CameraBounds.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

using engine::Vec2;

namespace {

constexpr float LooseGrip = 0.2f;

struct Range {
    float from;
    float to;

    Range Widen(float margin) const { return {from - margin, to + margin}; }
    Range MoveTowards(const Range& other, float share) const {
        return {from + (other.from - from) * share, to + (other.to - to) * share};
    }

    // Returns the value in this range that is nearest to the given one. If the ground is smaller than the
    // visible part, returns the lower end.
    float Limit(float value) const { return std::max(std::min(value, to), from); }

    /// Returns how far a value is outside of this range: 0 inside, -1 at the lower end of the range "wide",
    /// and 1 at its upper end.
    float GetOvershoot(float value, const Range& wide) const {
        if (value < from)
            return (from - value) / (wide.from - from);
        return value > to ? (value - to) / (wide.to - to) : 0;
    }
};

}

Vec2 CameraBounds::ConstrainedPosition(Vec2 position, const LevelCameraSettings& settings, const Sight& sight,
                                       bool isPushed) {
    // A nearer camera shows less, so its middle may come closer to the border of the ground.
    const Vec2 unseen = (sight.farthest - sight.now) * 0.5f;
    const float pushed = isPushed ? sight.scale / settings.minScale : 0;
    const Range x = {settings.minX, settings.maxX};
    const Range y = {settings.minY, settings.maxY};
    const Range normalX = x.Widen(std::max(unseen.x, 0.0f));
    const Range normalY = y.Widen(std::max(unseen.y, 0.0f));
    const Range wideX =
        x.MoveTowards({settings.minSwipeX, settings.maxSwipeX}, pushed).Widen(std::max(unseen.x, 0.0f));
    const Range wideY =
        y.MoveTowards({settings.minSwipeY, settings.maxSwipeY}, pushed).Widen(std::max(unseen.y, 0.0f));

    const Vec2 place = {wideX.Limit(position.x), wideY.Limit(position.y)};
    CountCameraNearBorders({normalX.GetOvershoot(place.x, wideX), normalY.GetOvershoot(place.y, wideY)});
    _rest = {normalX.Limit(place.x), normalY.Limit(place.y)};
    return place;
}

// Remembers each border of the ground that the camera has passed, until ForgetBorders is called.
void CameraBounds::CountCameraNearBorders(Vec2 overshoot) {
    _overshoot = overshoot;
    if (overshoot.x != 0)
        _cameraNearHorizontalBorder = overshoot.x < 0 ? CameraNearHorizontalBorder::LeftBorder
                                                      : CameraNearHorizontalBorder::RightBorder;
    if (overshoot.y != 0)
        _cameraNearVerticalBorder =
            overshoot.y < 0 ? CameraNearVerticalBorder::DownBorder : CameraNearVerticalBorder::UpBorder;
}

bool CameraBounds::IsNearBorder() const {
    return _cameraNearHorizontalBorder != CameraNearHorizontalBorder::None ||
           _cameraNearVerticalBorder != CameraNearVerticalBorder::None;
}

void CameraBounds::ForgetBorders() {
    _cameraNearHorizontalBorder = CameraNearHorizontalBorder::None;
    _cameraNearVerticalBorder = CameraNearVerticalBorder::None;
}

float CameraBounds::GetGrip(float overshoot) {
    return overshoot == 0 ? 1 : std::clamp(1 - std::abs(overshoot), 0.0f, 1.0f) * LooseGrip;
}

}
