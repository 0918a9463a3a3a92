#include "battle/overlays/LabelLayout.h"

#include "battle/overlays/WorldSpaceUiBase.h"
#include "engine/ui/Rectangle.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(LabelLayout)

namespace {

constexpr float Air = 6;        // Between two of them.
constexpr int Steps = 12;       // Each leaves at most half of what still overlaps.
constexpr float Border = 200;   // Nothing fits between the edge of the picture and what is nearer to it.
constexpr float Detour = 250;   // Nobody goes farther only to stay away from the names of others.
constexpr float Beyond = 1000;  // Far outside.
constexpr float Upright = 4;    // Names rather stand side by side than on each other.

Rect GetArea(const Rectangle& rectangle) {
    return rectangle.GetTransform().GetWorldMatrix() * rectangle.GetArea();
}

Rect Widen(const Rect& area, float by) {
    return Edges{-by, -by, -by, -by}.GetInside(area);
}

Rect GetAround(const Rect& a, const Rect& b) {
    return Rect::Between({std::min(a.x, b.x), std::min(a.y, b.y)},
                         {std::max(a.GetEndX(), b.GetEndX()), std::max(a.GetEndY(), b.GetEndY())});
}

/// The shortest way on which the first one leaves the second one, or none if they are apart. A way up or down
/// counts so many times.
Vec2 GetWayOut(const Rect& area, const Rect& other, float upright) {
    if (area.GetCommon(other).IsEmpty())
        return {};
    const float right = other.GetEndX() - area.x;
    const float left = area.GetEndX() - other.x;
    const float up = other.GetEndY() - area.y;
    const float down = area.GetEndY() - other.y;
    const Vec2 way = {right <= left ? right : -left, up <= down ? up : -down};
    return std::abs(way.x) <= std::abs(way.y) * upright ? Vec2{way.x, 0} : Vec2{0, way.y};
}

Vec2 GetWayInto(const Rect& area, const Rect& picture) {
    return {std::max(picture.x - area.x, 0.0f) + std::min(picture.GetEndX() - area.GetEndX(), 0.0f),
            std::max(picture.y - area.y, 0.0f) + std::min(picture.GetEndY() - area.GetEndY(), 0.0f)};
}

bool IsSeen(const WorldSpaceUiBase& sign) {
    return std::ranges::any_of(
        sign.GetOwner().GetChildren(), [](const auto& part) { return part->IsActiveSelf(); });
}

}

void LabelLayout::OnStart() {
    Run(ArrangeAlways());
}

// By then all of them are where their tanks are seen.
Task<> LabelLayout::ArrangeAlways() {
    while (true) {
        co_await EndOfFrame();
        Arrange();
    }
}

void LabelLayout::Group::Move(Vec2 step) {
    way += step;
    area.x += step.x;
    area.y += step.y;
}

void LabelLayout::Group::PlaceSigns() const {
    for (Rectangle* sign : signs)
        sign->SetOffset(sign->GetOffset() + way);
}

// An arrow at the edge stands for whoever is beside the picture.
void LabelLayout::Arrange() {
    const Rect all = GetArea(*picture);
    if (all.IsEmpty())
        return;  // Nothing was drawn yet.
    std::vector<Group> groups = FindGroups();
    std::erase_if(groups, [&](Group& group) {
        const float x = group.carrier->GetTargetPlace().x;
        const bool isLeft = x < all.x;
        if (!isLeft && x <= all.GetEndX())
            return false;
        group.Move({isLeft ? -Beyond : Beyond, 0});
        group.PlaceSigns();
        return true;
    });
    std::vector<Rect> taken = FindCovers();
    const auto shouts =
        std::ranges::stable_partition(groups, [](const Group& group) { return !group.carrier->isShout; });
    std::vector<Group> names(groups.begin(), shouts.begin());
    Separate(names, taken);
    for (const Group& group : names) {
        group.PlaceSigns();
        taken.push_back(Widen(group.area, Air));
    }
    std::map<const WorldSpaceUiBase*, Vec2> places;
    for (Group& shout : shouts) {
        shout.Move(places[shout.carrier] = ChoosePlace(shout, names, taken));
        shout.PlaceSigns();
        taken.push_back(Widen(shout.area, Air));
    }
    _shouts = std::move(places);
}

// Above a name one reads about that tank, as long as there is room nearby for what others have to say.
// Whoever has found a place keeps it.
Vec2 LabelLayout::ChoosePlace(const Group& shout, const std::vector<Group>& names,
                              const std::vector<Rect>& taken) const {
    const auto before = _shouts.find(shout.carrier);
    if (before != _shouts.end() && IsFree(shout.area, before->second, taken))
        return before->second;
    std::vector<Rect> ofOthers = taken;
    for (const Group& name : names)
        if (shout.carrier->GetTarget() && name.carrier->GetTarget() != shout.carrier->GetTarget())
            ofOthers.push_back({name.area.x, name.area.y, name.area.width, Beyond});
    std::optional<Vec2> way = FindRoom(shout.area, taken);
    const std::optional<Vec2> ownPlace = FindRoom(shout.area, ofOthers);
    if (way && ownPlace && ownPlace->GetLength() < way->GetLength() + Detour)
        way = ownPlace;
    return way ? *way : GetWayInto(shout.area, GetArea(*picture));
}

// To touch something is no fault.
bool LabelLayout::IsFree(const Rect& wanted, Vec2 way, const std::vector<Rect>& taken) const {
    const Rect area = Widen({wanted.x + way.x, wanted.y + way.y, wanted.width, wanted.height}, -1);
    return GetWayInto(area, GetArea(*picture)) == Vec2{} &&
           std::ranges::none_of(taken, [&](const Rect& other) { return !area.GetCommon(other).IsEmpty(); });
}

std::vector<LabelLayout::Group> LabelLayout::FindGroups() const {
    std::vector<Group> groups;
    for (const Ref<SceneObject>& layer : layers)
        for (const WorldSpaceUiBase* sign : layer->FindAllInChildren<WorldSpaceUiBase>()) {
            if (!IsSeen(*sign))
                continue;
            Rectangle& place = sign->GetPlace();
            const WorldSpaceUiBase* carrier = sign;
            while (carrier->GetCarrier() != carrier)
                carrier = carrier->GetCarrier();
            const auto group = std::ranges::find(groups, carrier, &Group::carrier);
            if (group == groups.end()) {
                groups.push_back({carrier, {&place}, GetArea(place)});
            } else {
                group->signs.push_back(&place);
                group->area = GetAround(group->area, GetArea(place));
            }
        }
    return groups;
}

// Widened to the edges of the picture that are near.
std::vector<Rect> LabelLayout::FindCovers() const {
    const Rect all = GetArea(*picture);
    std::vector<Rect> areas;
    for (const Ref<Rectangle>& cover : covers) {
        const Rect area = GetArea(*cover);
        if (!cover->GetOwner().IsActiveInHierarchy() || area.IsEmpty())
            continue;
        const auto widen = [](float distance) { return distance < Border ? -Beyond : -Air; };
        areas.push_back(Edges{widen(area.x - all.x), widen(all.GetEndY() - area.GetEndY()),
                              widen(all.GetEndX() - area.GetEndX()), widen(area.y - all.y)}
                            .GetInside(area));
    }
    return areas;
}

// All at once, so that nobody jumps when two tanks pass each other.
void LabelLayout::Separate(std::vector<Group>& groups, const std::vector<Rect>& taken) const {
    const Rect all = GetArea(*picture);
    for (int step = 0; step < Steps; ++step)
        for (Group& group : groups) {
            for (Group& other : groups)
                if (&other != &group) {
                    const Vec2 way = GetWayOut(group.area, Widen(other.area, Air), Upright);
                    group.Move(way * 0.5f);
                    other.Move(way * -0.5f);
                }
            for (const Rect& cover : taken)
                group.Move(GetWayOut(group.area, cover, 1));
            group.Move(GetWayInto(group.area, all));
        }
}

// The nearest free place lies right beside something or above it. Below there is the tank; only what hangs at
// the upper edge of the picture leaves room there.
std::optional<Vec2> LabelLayout::FindRoom(const Rect& wanted, const std::vector<Rect>& taken) const {
    const Rect all = GetArea(*picture);
    const Vec2 start = GetWayInto(wanted, all);
    std::vector<float> toSide = {start.x};
    std::vector<float> up = {start.y};
    for (const Rect& other : taken) {
        toSide.insert(toSide.end(), {other.x - wanted.GetEndX(), other.GetEndX() - wanted.x});
        const bool hangs = other.GetEndY() >= all.GetEndY();
        up.push_back(hangs ? other.y - wanted.GetEndY() : std::max(other.GetEndY() - wanted.y, start.y));
    }
    std::optional<Vec2> best;
    float shortest = Beyond;
    for (const float x : toSide)
        for (const float y : up) {
            const float length = Vec2{x, y}.GetLength();
            if (length >= shortest || !IsFree(wanted, {x, y}, taken))
                continue;
            shortest = length;
            best = Vec2{x, y};
        }
    return best;
}

}
