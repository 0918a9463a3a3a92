#include "battle/overlays/LabelLayout.h"

#include "battle/overlays/GUIDamageInfo.h"
#include "battle/overlays/TankPointer.h"
#include "battle/overlays/WorldSpaceUiBase.h"
#include "battle/tanks/Tank.h"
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
constexpr float Loyalty = 30;   // So much nearer the other side of a tank must be before a name changes over.
constexpr float Near = 300;     // About the length of a tank.
constexpr float Roof = 0.25f;   // So much of a tank may be covered from above.
constexpr Vec2 TankReach = {200, 130};  // From the middle of a tank to its outline.

Rect GetArea(const Rectangle& rectangle) {
    return rectangle.GetTransform().GetWorldMatrix() * rectangle.GetArea();
}

Rect Widen(const Rect& area, float by) {
    return Edges{-by, -by, -by, -by}.GetInside(area);
}

Rect GetAround(const Rect& a, const Rect& b) {
    if (a.IsEmpty())
        return b;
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

/// Where the tank is seen that a sign belongs to. Empty if it belongs to something else.
Rect GetTankArea(const WorldSpaceUiBase& sign) {
    const Tank* tank = sign.GetTarget() ? sign.GetTarget()->Find<Tank>() : nullptr;
    if (!tank)
        return {};
    const Vec2 middle = tank->GetCenterPoint().GetFlat();
    return Rect::Between(
        WorldSpaceUiBase::CalculatePositionFromGameToGUI(sign.GetOwner(), middle - TankReach),
        WorldSpaceUiBase::CalculatePositionFromGameToGUI(sign.GetOwner(), middle + TankReach));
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
    for (Rect* moved : {&area, &lasting}) {
        moved->x += step.x;
        moved->y += step.y;
    }
}

void LabelLayout::Group::PlaceSigns() const {
    const Rect tank = GetTankArea(*carrier);
    for (Rectangle* sign : signs) {
        if (const auto* pointer = sign->GetOwner().Find<TankPointer>())
            pointer->Turn(tank.GetCenter() - GetArea(*sign).GetCenter() - way);
        sign->SetOffset(sign->GetOffset() + way);
    }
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
    std::map<const WorldSpaceUiBase*, Vec2> places;
    for (Group& group : names)
        if (UncoverTank(group, names, taken))
            places[group.carrier] = group.way;
    std::vector<Rect> lasting = taken;
    for (const Group& group : names) {
        group.PlaceSigns();
        taken.push_back(Widen(group.area, Air));
        if (!group.lasting.IsEmpty())
            lasting.push_back(Widen(group.lasting, Air));
    }
    for (Group& shout : shouts) {
        shout.Move(places[shout.carrier] = ChoosePlace(shout, names, taken, lasting));
        shout.PlaceSigns();
        taken.push_back(Widen(shout.area, Air));
        lasting.push_back(taken.back());
    }
    _places = std::move(places);
}

// Whoever stands so high that there is no room above has his name beside him, or below.
bool LabelLayout::UncoverTank(Group& group, const std::vector<Group>& names, std::vector<Rect> taken) const {
    Rect tank = GetTankArea(*group.carrier);
    tank.height = std::min(tank.GetEndY(), group.area.y - group.way.y) - tank.y;
    const Rect covered = group.area.GetCommon(tank);
    if (tank.IsEmpty() || covered.IsEmpty() || covered.height <= tank.height * Roof)
        return false;
    for (const Group& other : names)
        if (&other != &group) {
            taken.push_back(Widen(other.area, Air));
            taken.push_back(GetTankArea(*other.carrier));
        }
    tank.height += Beyond;
    taken.push_back(tank);
    const auto before = _places.find(group.carrier);
    const float side = before == _places.end() ? 0 : std::copysign(Loyalty / 2, before->second.x);
    Rect wanted = group.area;
    wanted.x += side;
    const std::optional<Vec2> way = FindRoom(wanted, taken);
    if (!way)
        return false;
    group.Move(*way + Vec2{side, 0});
    return true;
}

// Above a name one reads about that tank, as long as there is room nearby for what others have to say.
// Whoever has found a place keeps it. Numbers are soon gone: before somebody goes far away, he lies on them.
Vec2 LabelLayout::ChoosePlace(const Group& shout, const std::vector<Group>& names,
                              const std::vector<Rect>& taken, const std::vector<Rect>& lasting) const {
    const auto before = _places.find(shout.carrier);
    if (before != _places.end() && IsFree(shout.area, before->second, taken))
        return before->second;
    std::vector<Rect> ofOthers = taken;
    for (const Group& name : names)
        if (shout.carrier->GetTarget() && name.carrier->GetTarget() != shout.carrier->GetTarget())
            ofOthers.push_back({name.area.x, name.area.y, name.area.width, Beyond});
    const std::optional<Vec2> nearest = FindRoom(shout.area, taken);
    std::optional<Vec2> way = nearest;
    const std::optional<Vec2> ownPlace = FindRoom(shout.area, ofOthers);
    if (way && ownPlace && ownPlace->GetLength() < way->GetLength() + Detour)
        way = ownPlace;
    const Vec2 start = GetWayInto(shout.area, GetArea(*picture));
    if (!way || (*way - start).GetLength() > Near) {
        if (before != _places.end() && IsFree(shout.area, before->second, lasting))
            return before->second;
        const std::optional<Vec2> onNumbers = FindRoom(shout.area, lasting);
        if (onNumbers && (!nearest || onNumbers->GetLength() < nearest->GetLength()))
            way = onNumbers;
    }
    return way.value_or(start);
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
            auto group = std::ranges::find(groups, carrier, &Group::carrier);
            if (group == groups.end())
                group = groups.insert(groups.end(), Group{carrier});
            group->signs.push_back(&place);
            group->area = GetAround(group->area, GetArea(place));
            if (!dynamic_cast<const GUIDamageInfo*>(sign))
                group->lasting = GetAround(group->lasting, GetArea(place));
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
