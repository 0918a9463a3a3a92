#include "battle/overlays/GUIDamageInfo.h"

#include "battle/match/RoundHalfToEven.h"
#include "engine/core/Random.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Rectangle.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenRotation.h"

#include <algorithm>
#include <cmath>
#include <limits>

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

Vec2 GUIDamageInfo::GetEnd() {
    OnAfterFrame();  // The camera may have shaken since the last frame.
    return GetPlace().GetOffset() + explodeTweenPosition->endPosition.GetFlat() * GetTransform().GetScale().x;
}

void GUIDamageInfo::FindPlace() {
    constexpr Vec2 Size = {160, 100};  // Of a number with its burst, without the tips of the spikes.
    const float scale = GetTransform().GetScale().x;
    const float edge = -GetOwner().GetInParents<engine::Canvas>().FromPixels({}).x;
    const float farthest = edge - Size.x * scale / 2;
    const Vec2 end = GetEnd();
    // Numbers of a tank beside the screen stay there.
    const bool isTankSeen = std::abs(GetPlace().GetOffset().x - offset.x) < edge;
    const float x = isTankSeen ? std::clamp(end.x, -farthest, farthest) : end.x;

    std::vector<Rect> taken;  // Areas in which this number would hide another one.
    std::vector<float> columns = {x};
    std::vector<float> rows = {end.y};
    for (GUIDamageInfo* other : GetOwner().GetParent()->FindAllInChildren<GUIDamageInfo>()) {
        if (other == this)
            continue;
        const Vec2 room = Size * ((scale + other->GetTransform().GetScale().x) / 2);
        const Vec2 there = other->GetEnd();
        const Rect area = Rect::Between(there - room, there + room);
        taken.push_back(area);
        columns.insert(columns.end(), {area.x - 1, area.GetEndX()});
        rows.push_back(area.GetEndY());
    }
    // There is always a free place: above the highest number.
    Vec2 best;
    float shortest = std::numeric_limits<float>::max();
    for (const float column : columns)
        for (const float row : rows) {
            const Vec2 place = {column, row};
            // Rather beside than above, where the bars of health are.
            const float way = ((place - end) * Vec2{1, 2}).GetLength();
            if (way < shortest && (column == x || std::abs(column) < farthest) &&
                std::ranges::none_of(taken, [&](const Rect& area) { return area.Contains(place); })) {
                best = place;
                shortest = way;
            }
        }
    offset += best - end;
}

void GUIDamageInfo::ExplodeTweenPosition_OnFinished(ITweener&) {
    tweenColor->SetEndState(0, {this, &GUIDamageInfo::TweenColor_OnFinished});
}

void GUIDamageInfo::TweenColor_OnFinished(ITweener&) {
    GetOwner().Destroy();
}

}
