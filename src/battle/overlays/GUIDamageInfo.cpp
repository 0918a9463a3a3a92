#include "battle/overlays/GUIDamageInfo.h"

#include "battle/match/RoundHalfToEven.h"
#include "engine/core/Random.h"
#include "engine/ui/Canvas.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenRotation.h"

#include <algorithm>
#include <cmath>
#include <functional>

namespace GameFlow {

COMPONENT(GUIDamageInfo)

void GUIDamageInfo::ShowDamage(float damage, bool isDecreaseDamage) {
    damageLabel->SetText(std::to_string(RoundHalfToEven(damage)));
    damageLabel->color = isDecreaseDamage ? decreaseHealthColor : increaseDamageColor;
    tweenColor->beginColor = damageLabel->color;
    tweenColor->endColor = damageLabel->color.WithAlpha(0);
    tweenRotation->duration += Random::Range(-0.1f, 0.1f);
    tweenRotation->SetEndState();
    explodeTweenPosition->endPosition = {Random::Range(-100.0f, 100.0f), Random::Range(100.0f, 150.0f), 0};
    explodeTweenPosition->SetEndState(0, {this, &GUIDamageInfo::ExplodeTweenPosition_OnFinished});
}

Vec2 GUIDamageInfo::GetEnd() const {
    return offset + explodeTweenPosition->endPosition.GetFlat() * GetTransform().GetScale().x;
}

void GUIDamageInfo::FindPlace(const std::vector<Ref<GUIDamageInfo>>& others) {
    constexpr Vec2 Size = {160, 100};  // Of a number with its burst, without the tips of the spikes.
    const float scale = GetTransform().GetScale().x;
    const float tank = GetTargetPlace().x;
    const float edge = -GetOwner().GetInParents<engine::Canvas>().FromPixels({}).x;
    const float farthest = edge - Size.x * scale / 2;
    const Vec2 end = GetEnd();
    // Numbers of a tank beside the screen stay there.
    const float x = std::abs(tank) < edge ? std::clamp(end.x, -farthest - tank, farthest - tank) : end.x;

    const auto getRoom = [&](const GUIDamageInfo& other) {
        return Size * ((scale + other.GetTransform().GetScale().x) / 2);
    };
    const auto isFree = [&](Vec2 place) {
        return std::ranges::none_of(others, [&](const Ref<GUIDamageInfo>& other) {
            const Vec2 way = place - other->GetEnd();
            const Vec2 room = getRoom(*other) - Vec2{1, 1};
            return std::abs(way.x) < room.x && std::abs(way.y) < room.y;
        });
    };
    // The place above the highest number is always free.
    std::vector<Vec2> places = {{x, end.y}};
    for (const Ref<GUIDamageInfo>& other : others) {
        const Vec2 room = getRoom(*other);
        const Vec2 there = other->GetEnd();
        for (const float column : {x, there.x, there.x - room.x, there.x + room.x})
            for (const float row : {end.y, there.y, there.y + room.y})
                if (column == x || std::abs(tank + column) < farthest)
                    places.push_back({column, row});
    }
    std::erase_if(places, std::not_fn(isFree));
    // Rather beside than above, where the bars of health are.
    const auto getWay = [end](Vec2 place) { return ((place - end) * Vec2{1, 2}).GetLength(); };
    offset += *std::ranges::min_element(places, {}, getWay) - end;
}

void GUIDamageInfo::ExplodeTweenPosition_OnFinished(ITweener&) {
    tweenColor->SetEndState(0, {this, &GUIDamageInfo::TweenColor_OnFinished});
}

void GUIDamageInfo::TweenColor_OnFinished(ITweener&) {
    GetOwner().Destroy();
}

}
