#include "battle/terrain/Buried.h"

#include "battle/Level.h"
#include "battle/MatchRandom.h"
#include "battle/terrain/TerrainBase.h"
#include "engine/render/Art.h"
#include "engine/render/Painter.h"
#include "gameflow/LevelManager.h"

#include <algorithm>
#include <limits>
#include <optional>

namespace GameFlow {

COMPONENT(Buried)

namespace {

constexpr float Size = 2;  // One unit of the drawings is this many units of the ground.

// Heights, relative to the ground.
constexpr float HighestHill = 2200;
// Scenes don't come higher than this. Craters, including their edges, don't come this deep.
constexpr float HighestScene = 930;
constexpr float LowestScene = 0;
constexpr float LowestThing = -140;  // Below is the lake of tea.

float GetLowestSurface(const TerrainBase& ground, float left, float right) {
    return std::min({ground.GetSurfaceHeight(left), ground.GetSurfaceHeight((left + right) / 2),
                     ground.GetSurfaceHeight(right)});
}

/// An arrangement of things in the soil in which none covers another.
class Arrangement {
public:
    Arrangement(int seed, float width) : luck(seed), _width(width) {}

    const DrawingName& Choose(const std::vector<DrawingName>& drawings) {
        return drawings[std::size_t(luck.Next(int(drawings.size())))];
    }

    /// Tries random places between two heights, and takes the one that is farthest from all other things.
    void Add(const HangingScene& scene, float bottom, float top, float highestTilt, int tries) {
        const float tilt = float(luck.NextDouble() * 2 - 1) * highestTilt;
        Buried::Thing thing{&Art::Get().GetDrawing(scene.scene),
                            scene.rope.empty() ? nullptr : &Art::Get().GetDrawing(scene.rope),
                            Matrix({}, tilt, {Size, -Size}),
                            {}};
        const Rect box = thing.place * thing.drawing->box;
        float mostRoom = 30;
        std::optional<Buried::Thing> best;
        for (int i = 0; i < tries; ++i) {
            const Vec2 share{float(luck.NextDouble()), float(luck.NextDouble())};
            const Vec2 corner = Vec2{0, bottom} + share * (Vec2{_width, top - bottom} - box.GetSize());
            thing.area = {corner.x, corner.y, box.width, box.height};
            thing.place.origin = corner - Vec2{box.x, box.y};
            if (const float room = GetRoom(GetNeededArea(thing)); room > mostRoom) {
                mostRoom = room;
                best = thing;
            }
        }
        if (best)
            things.push_back(*best);
    }

    MatchRandom luck;
    std::vector<Buried::Thing> things;

private:
    // The area of a thing and its rope, which no other thing may cover.
    static Rect GetNeededArea(const Buried::Thing& thing) {
        const Rect& area = thing.area;
        return {area.x, area.y, area.width, thing.rope ? HighestHill - area.y : area.height};
    }

    // The distance from an area to the nearest thing.
    float GetRoom(const Rect& area) const {
        float room = std::numeric_limits<float>::max();
        for (const Buried::Thing& thing : things) {
            const Rect other = GetNeededArea(thing);
            const float across = std::max(area.x - other.GetEndX(), other.x - area.GetEndX());
            const float down = std::max(area.y - other.GetEndY(), other.y - area.GetEndY());
            room = std::min(room, std::max(across, down));
        }
        return room;
    }

    float _width;
};

}

// Draws from a copy of the match's random source: a draw from the source itself would change the match.
void Buried::OnStart() {
    if (Level* level = LevelManager::Instance().GetLevel())
        _seed = MatchRandom(level->GetRandom()).Next(std::numeric_limits<int>::max());
}

// Ignores the hills: on a device that joins an online match later, craters have already changed the hills,
// but both devices must show the same things.
void Buried::Arrange(const TerrainBase& ground) {
    Arrangement soil(_seed, ground.startTerrainPoints[std::size_t(ground.GetSurfaceCount())].x);
    std::vector<HangingScene> all = hangingScenes;
    for (const DrawingName& scene : scenes)
        all.push_back({scene, {}});
    for (std::size_t i = all.size(); i > 1; --i)
        std::swap(all[i - 1], all[std::size_t(soil.luck.Next(int(i)))]);
    if (!rareScenes.empty() && soil.luck.NextDouble() < rareShare)
        all.insert(all.begin(), {soil.Choose(rareScenes), {}});
    all.resize(std::min(all.size(), std::size_t(sceneCount)));

    for (const HangingScene& scene : all)
        soil.Add(scene, LowestScene, HighestScene, scene.rope.empty() ? 5 : 0, 40);
    for (int i = 0; i < lostThingCount && !lostThings.empty(); ++i)
        soil.Add({lostThings[std::size_t(i) % lostThings.size()], {}}, LowestThing, HighestHill, 180, 4);
    for (int i = 0; i < stoneCount && !stones.empty(); ++i)
        soil.Add({soil.Choose(stones), {}}, LowestThing, HighestHill, 12, 4);
    _things = std::move(soil.things);
}

// Removes things that a crater comes near. Nobody would recognize the rest of a thing that is cut.
void Buried::DropUncovered(const TerrainBase& ground) {
    constexpr float Rim = 100;
    std::erase_if(_things, [&](const Thing& thing) {
        return GetLowestSurface(ground, thing.area.x, thing.area.GetEndX()) < thing.area.GetEndY() + Rim;
    });
}

void Buried::Draw(const Brush& brush) {
    const TerrainBase* ground = GetOwner().FindInParents<TerrainBase>();
    if (!ground)
        return;  // Tools can show the template without a ground.
    if (_surfaceVersion == 0)
        Arrange(*ground);
    if (std::exchange(_surfaceVersion, ground->GetSurfaceVersion()) != ground->GetSurfaceVersion())
        DropUncovered(*ground);
    for (const Thing& thing : _things) {
        if (thing.rope)
            DrawRope(thing, *ground, brush);
        brush.painter.Draw(*thing.drawing, brush.place * thing.place, {brush.tint * color});
    }
}

void Buried::DrawRope(const Thing& thing, const TerrainBase& ground, const Brush& brush) const {
    const Rect& box = thing.rope->box;
    const float x = thing.place.origin.x;
    const float top = GetLowestSurface(ground, x + box.x * Size, x + box.GetEndX() * Size);
    const float length = (top - thing.area.GetEndY()) / Size;
    brush.painter.DrawTiled(*thing.rope, {box.x, 0, box.width, length},
                            brush.place * Matrix({x, top}, 0, {Size, -Size}), {brush.tint * color});
}

}
