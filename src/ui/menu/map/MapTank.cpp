#include "ui/menu/map/MapTank.h"

#include "engine/core/Mix.h"
#include "engine/ui/Rectangle.h"
#include "foundation/kinds/TankType.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "ui/menu/map/PathView.h"
#include "ui/menu/VXWrapper.h"

#include <cmath>
#include <numbers>
#include <numeric>

namespace GameFlow {

COMPONENT(MapTank)

namespace {

constexpr float StandingTurns = 0.12f;  // Turns of the wind-up key in a second while the tank stands.
constexpr float DrivingTurns = 2.5f;    // Turns of the wind-up key in a second at full speed.
constexpr float Hop = 5;                // How high the tank's body hops while it drives.

}

void MapTank::OnStart() {
    if (!tankImage)
        return;
    VXWrapper::StoryModeTankChanged.Add(this, &MapTank::OnTankChanged);
    OnTankChanged();
}

void MapTank::OnTankChanged() {
    const ContentManager& content = ContentManager::Instance();
    const TankType type = content.GetChosenTank(TankType(ProgressManager::Instance().StoryModeTank.Get()));
    tankImage->SetDrawing(content.GetTankRefsByType(type).sprite);
}

void MapTank::Stand(SceneObject& parent, Vec2 level) {
    if (GetOwner().GetParent() != &parent)
        GetOwner().SetParent(parent);
    GetOwner().SetActive(true);
    SetPlace(level);
    _speed = 0;  // The tank may have been driving when the map was closed.
    EnableArrow();
}

void MapTank::SetPlace(Vec2 level) {
    _level = level;
    GetOwner().Get<Rectangle>().SetOffset(level + place);
}

Task<> MapTank::Move(std::vector<Vec2> waypoints) {
    DisableArrow();
    const std::vector<float> parts = CalculatePathLenght(waypoints);
    const float whole = std::accumulate(parts.begin(), parts.end(), 0.0f);
    for (std::size_t i = 0; i < waypoints.size(); ++i)
        co_await MoveToWaypoint(waypoints[i], moveAnimationLenght * parts[i] / whole);
    EnableArrow();
}

std::vector<float> MapTank::CalculatePathLenght(const std::vector<Vec2>& waypoints) const {
    std::vector<float> parts;
    for (Vec2 from = _level; const Vec2 to : waypoints) {
        parts.push_back(std::pow((to - from).GetLength(), 2.0f));
        from = to;
    }
    return parts;
}

// The tank speeds up and slows down softly.
Task<> MapTank::MoveToWaypoint(Vec2 position, float seconds) {
    const Vec2 start = _level;
    const auto drive = [&](float share) {
        SetPlace(road ? road->GetPoint(share) : Mix(start, position, share));
        if (road)
            road->SetTravelled(share);
        _speed = std::sin(share * std::numbers::pi_v<float>);
    };
    for (float time = 0; time < seconds; time += Time::Delta()) {
        drive(Ease(InOutSine, time / seconds));
        co_await NextFrame();
    }
    drive(1);
}

// The key is seen from the side, so it grows narrow and wide again as it turns.
void MapTank::OnFrame() {
    constexpr float Turn = 2 * std::numbers::pi_v<float>;
    const float step = std::lerp(StandingTurns, DrivingTurns, _speed) * Turn * Time::Delta();
    // Without fmod, the angle would be too large for such small steps after some days.
    _keyAngle = std::fmod(_keyAngle + step, Turn);
    key->transform.SetScale({1, std::cos(_keyAngle), 1});
    body->SetOffset({0, std::abs(std::sin(_keyAngle * 2)) * Hop * _speed});
}

}
