#include "ui/menu/map/MapTank.h"

#include "engine/ui/Rectangle.h"
#include "foundation/kinds/TankType.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "ui/menu/map/PathView.h"
#include "ui/menu/VXWrapper.h"

#include <cmath>
#include <numbers>

namespace GameFlow {

COMPONENT(MapTank)

namespace {

constexpr float StandingTurns = 0.12f;  // Of the key in a second: it ticks on.
constexpr float DrivingTurns = 2.5f;
constexpr float Hop = 5;  // How high the body hops while it drives.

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
    arrow->SetActive(true);
}

void MapTank::SetPlace(Vec2 level) {
    GetOwner().Find<Rectangle>()->SetOffset(level + place);
}

// It starts with a jerk and runs out, as spring motors do.
Task<> MapTank::Move(PathView& path) {
    const Ref<PathView> road = path;
    arrow->SetActive(false);
    for (float time = 0; time < moveAnimationLenght && road; time += Time::Delta()) {
        const float share = Ease(InOutSine, time / moveAnimationLenght);
        SetPlace(road->GetPoint(share));
        road->SetTravelled(share);
        _speed = std::sin(share * std::numbers::pi_v<float>);
        co_await NextFrame();
    }
    _speed = 0;
    if (road) {
        SetPlace(road->GetPoint(1));
        road->SetTravelled(1);
    }
    arrow->SetActive(true);
}

// The key is seen from the side, so it grows narrow and wide again as it turns.
void MapTank::OnFrame() {
    _keyAngle +=
        std::lerp(StandingTurns, DrivingTurns, _speed) * 2 * std::numbers::pi_v<float> * Time::Delta();
    key->transform.SetScale({1, std::cos(_keyAngle), 1});
    body->SetOffset({0, std::abs(std::sin(_keyAngle * 2)) * Hop * _speed});
}

}
