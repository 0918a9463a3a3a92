#include "battle/overlays/LabelLayout.h"

#include "battle/Level.h"
#include "battle/overlays/TankPointer.h"
#include "battle/overlays/WorldSpaceUiBase.h"
#include "battle/tanks/Tank.h"
#include "engine/ui/Rectangle.h"
#include "gameflow/LevelManager.h"

#include <algorithm>
#include <array>
#include <cmath>

namespace GameFlow {

COMPONENT(LabelLayout)

namespace {

constexpr float Air = 6;        // Between two of them.
constexpr int Steps = 12;       // Each leaves at most half of what still overlaps.
constexpr float Border = 200;   // Nothing fits between the edge of the picture and what is nearer to it.
constexpr float Beyond = 1000;  // Far outside.
constexpr float Upright = 4;    // Names rather stand side by side than on each other.
constexpr float Loyalty = 30;   // So much nearer the other side of a tank must be before a name changes over.
constexpr float Above = 400;    // So far over a tank one still sees that it is meant,
constexpr float Beside = 110;   // and so far beside or below it.
constexpr float Small = 0.7f;   // What is shouted where there is little room,
constexpr float Tiny = 0.5f;    // and where there is hardly any.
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

Rect Resize(const Rect& area, float size) {
    const Vec2 corner = area.GetCenter() - area.GetSize() * (size / 2);
    return {corner.x, corner.y, area.width * size, area.height * size};
}

/// Where a tank is seen, among the signs.
Rect GetTankArea(const SceneObject& sign, const Tank& tank) {
    const Vec2 middle = tank.GetCenterPoint().GetFlat();
    return Rect::Between(WorldSpaceUiBase::CalculatePositionFromGameToGUI(sign, middle - TankReach),
                         WorldSpaceUiBase::CalculatePositionFromGameToGUI(sign, middle + TankReach));
}

/// The same for the one that a sign belongs to. Empty if it belongs to something else.
Rect GetTankArea(const WorldSpaceUiBase& sign) {
    const Tank* tank = sign.GetTarget() ? sign.GetTarget()->Find<Tank>() : nullptr;
    return tank ? GetTankArea(sign.GetOwner(), *tank) : Rect();
}

bool IsNear(const Rect& shout, const Rect& tank) {
    return shout.x - tank.GetEndX() <= Beside && tank.x - shout.GetEndX() <= Beside &&
           shout.y - tank.GetEndY() <= Above && tank.y - shout.GetEndY() <= Beside;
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

// Beside a tank the arrow stands between that and its name.
void LabelLayout::Group::PlaceSigns() const {
    const Rect tank = GetTankArea(*carrier);
    const Rect name = GetArea(carrier->GetPlace());
    for (Rectangle* sign : signs) {
        Vec2 step = way;
        const Rect place = GetArea(*sign);
        if (const auto* pointer = sign->GetOwner().Find<TankPointer>()) {
            if (side != 0 && sign != &carrier->GetPlace())
                step += {side > 0 ? name.x - Air - place.GetEndX() : name.GetEndX() + Air - place.x,
                         name.GetCenter().y - place.GetCenter().y};
            pointer->Turn(side != 0 ? Vec2{-side, 0} : tank.GetCenter() - place.GetCenter() - way);
        }
        sign->SetOffset(sign->GetOffset() + step);
    }
}

Rectangle* LabelLayout::Group::FindArrow() const {
    const auto arrow = std::ranges::find_if(
        signs, [](const Rectangle* sign) { return sign->GetOwner().Find<TankPointer>() != nullptr; });
    return arrow == signs.end() ? nullptr : *arrow;
}

Rect LabelLayout::Group::GetAreaBeside(float newSide) const {
    const Rectangle* arrow = FindArrow();
    if (!arrow || arrow == &carrier->GetPlace())
        return area;
    Rect beside = GetArea(carrier->GetPlace());
    const float width = GetArea(*arrow).width + Air;
    beside.width += width;
    beside.x -= newSide > 0 ? width : 0;
    for (const Rectangle* sign : signs)
        if (sign != arrow)
            beside = GetAround(beside, GetArea(*sign));
    return {beside.x + way.x, beside.y + way.y, beside.width, beside.height};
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
    std::map<const WorldSpaceUiBase*, Place> places;
    for (Group& group : names)
        if (UncoverTank(group, names, taken))
            places[group.carrier] = {group.way, 1, group.side};
    for (const Group& group : names)
        group.PlaceSigns();
    for (const Group& group : names)
        PutArrowOverTank(group, names, taken);
    for (const Group& group : names) {
        taken.push_back(Widen(group.area, Air));
        if (const Rectangle* arrow = group.FindArrow())
            taken.push_back(Widen(GetArea(*arrow), Air));
    }
    for (Group& shout : shouts) {
        const Place place = places[shout.carrier] = ChoosePlace(shout, names, taken);
        shout.area = Resize(shout.area, place.size);
        shout.Move(place.way);
        shout.PlaceSigns();
        for (Rectangle* sign : shout.signs)
            sign->GetTransform().SetScale({place.size, place.size, 1});
        if (place.size > 0)
            taken.push_back(Widen(shout.area, Air));
    }
    _places = std::move(places);
}

// Names step aside for each other, but an arrow means the tank below it. Two in one spot may touch.
void LabelLayout::PutArrowOverTank(const Group& group, const std::vector<Group>& names,
                                   std::vector<Rect> taken) const {
    Rectangle* arrow = group.FindArrow();
    if (!arrow || group.side != 0 || group.way.x == 0)
        return;
    const Rect now = GetArea(*arrow);
    const Rect tank = GetTankArea(*group.carrier);
    if (now.GetCenter().y < tank.GetEndY())
        return;
    Rect wanted = {now.x - group.way.x, now.y, now.width, now.height};
    wanted.x += GetWayInto(wanted, GetArea(*room)).x;
    for (const Group& name : names)
        for (const Rectangle* sign : name.signs)
            if (sign != name.FindArrow())
                taken.push_back(GetArea(*sign));
    std::ranges::sort(taken, {}, &Rect::y);
    for (const Rect& other : taken)
        if (!wanted.GetCommon(other).IsEmpty())
            wanted.y = other.GetEndY() + Air;
    if (!IsFree(wanted, {}, taken))
        return;
    arrow->SetOffset(arrow->GetOffset() + wanted.GetCenter() - now.GetCenter());
    arrow->GetOwner().Find<TankPointer>()->Turn(tank.GetCenter() - wanted.GetCenter());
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
    const float sideBefore = before == _places.end() ? 0 : before->second.side;
    float shortest = Beyond;
    std::optional<Group> best;
    for (const float side : {-1.0f, 1.0f, 0.0f}) {
        Group moved = group;
        moved.side = side;
        if (side != 0)
            moved.area = group.GetAreaBeside(side);
        moved.Move({side > 0   ? tank.GetEndX() - moved.area.x
                    : side < 0 ? tank.x - moved.area.GetEndX()
                               : 0,
                    side == 0 ? tank.y - moved.area.GetEndY() : 0});
        const std::optional<Vec2> way = FindRoom(moved.area, taken);
        if (!way)
            continue;
        moved.Move(*way);
        const bool isBelow = moved.area.GetEndY() <= tank.y + 1;
        const float length = (moved.way - group.way).GetLength() - (side == sideBefore ? Loyalty : 0);
        if (length >= shortest || isBelow != (side == 0) ||
            (moved.area.GetCenter().x - tank.GetCenter().x) * side < 0)
            continue;
        shortest = length;
        best = moved;
    }
    if (!best)
        return false;
    group = *best;
    return true;
}

// Above a name one reads about that tank, as long as there is room nearby for what others have to say.
// Whoever has found a place keeps it.
LabelLayout::Place LabelLayout::ChoosePlace(const Group& shout, const std::vector<Group>& names,
                                            const std::vector<Rect>& taken) const {
    if (shout.area.IsEmpty())
        return {{}, 0};  // It is new, and nobody knows yet how large.
    const Rect tank = GetTankArea(*shout.carrier);
    const auto before = _places.find(shout.carrier);
    const auto find = [&](const std::vector<Rect>& obstacles, float up = 0) -> std::optional<Place> {
        for (const float size : {1.0f, Small, Tiny}) {
            Rect wanted = Resize(shout.area, size);
            wanted.y += up;
            if (const std::optional<Vec2> way = FindRoom(wanted, obstacles, tank))
                return Place{*way + Vec2{0, up}, size};
        }
        return {};
    };

    if (before != _places.end() && before->second.size > 0 &&
        IsFree(Resize(shout.area, before->second.size), before->second.way, taken))
        return before->second;
    std::vector<Rect> withTanks = taken;
    if (const Level* match = LevelManager::Instance().GetLevel())
        for (const Ref<Tank>& other : match->tanks)
            withTanks.push_back(GetTankArea(shout.carrier->GetOwner(), *other));
    std::vector<Rect> ofOthers = withTanks;
    for (const Group& name : names)
        if (shout.carrier->GetTarget() && name.carrier->GetTarget() != shout.carrier->GetTarget())
            ofOthers.push_back({name.area.x, name.area.y, name.area.width, Beyond});
    if (const auto place = find(ofOthers))
        return *place;
    if (const auto place = find(withTanks))
        return *place;
    if (const auto place = find(withTanks, tank.y - shout.area.GetEndY()))
        return *place;  // Below the tank.
    return find(taken).value_or(Place{{}, tank.IsEmpty() ? 1.0f : 0.0f});
}

// To touch something is no fault.
bool LabelLayout::IsFree(const Rect& wanted, Vec2 way, const std::vector<Rect>& taken) const {
    const Rect area = Widen({wanted.x + way.x, wanted.y + way.y, wanted.width, wanted.height}, -1);
    return GetWayInto(area, GetArea(*room)) == Vec2{} &&
           std::ranges::none_of(taken, [&](const Rect& other) { return !area.GetCommon(other).IsEmpty(); });
}

std::vector<LabelLayout::Group> LabelLayout::FindGroups() const {
    std::vector<Group> groups;
    for (const Ref<SceneObject>& layer : layers)
        for (const WorldSpaceUiBase* sign : layer->FindAllInChildren<WorldSpaceUiBase>()) {
            if (!IsSeen(*sign))
                continue;
            Rectangle& place = sign->GetPlace();
            if (sign->isShout)
                place.GetTransform().SetScale({1, 1, 1});
            const WorldSpaceUiBase* carrier = sign;
            while (carrier->GetCarrier() != carrier)
                carrier = carrier->GetCarrier();
            auto group = std::ranges::find(groups, carrier, &Group::carrier);
            if (group == groups.end())
                group = groups.insert(groups.end(), Group{carrier});
            group->signs.push_back(&place);
            group->area = GetAround(group->area, GetArea(place));
        }
    return groups;
}

// Widened to the edges of the picture that are near.
std::vector<Rect> LabelLayout::FindCovers() const {
    const Rect all = GetArea(*room);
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
    const Rect all = GetArea(*room);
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
std::optional<Vec2> LabelLayout::FindRoom(const Rect& wanted, const std::vector<Rect>& taken,
                                          const Rect& tank) const {
    const Rect all = GetArea(*room);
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
            const Rect area = {wanted.x + x, wanted.y + y, wanted.width, wanted.height};
            if (length >= shortest || !IsFree(wanted, {x, y}, taken) ||
                (!tank.IsEmpty() && !IsNear(area, tank)))
                continue;
            shortest = length;
            best = Vec2{x, y};
        }
    return best;
}

}
