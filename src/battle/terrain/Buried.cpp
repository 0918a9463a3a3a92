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

// Heights in the ground.
constexpr float HighestHill = 2200;
constexpr float Scenes = 930;  // No crater with its rim comes so deep.
constexpr float DeepestScene = 0;
constexpr float Bottom = -900;  // Of what a tall screen shows.

constexpr float Size = 2;  // Of one unit of the drawings.

float GetLowestSurface(const TerrainBase& ground, float left, float right) {
    return std::min({ground.GetSurfaceHeight(left), ground.GetSurfaceHeight((left + right) / 2),
                     ground.GetSurfaceHeight(right)});
}

// Nothing else lies where a rope comes down.
Rect GetNeededArea(const Buried::Thing& thing) {
    const Rect& area = thing.area;
    return {area.x, area.y, area.width, thing.rope ? HighestHill - area.y : area.height};
}

}

// The copy of the match's random source gives a number without changing what the match draws next.
void Buried::OnStart() {
    if (Level* level = LevelManager::Instance().GetLevel())
        _seed = MatchRandom(level->GetRandom()).Next(std::numeric_limits<int>::max());
}

void Buried::Draw(const Brush& brush) {
    const TerrainBase* const parent = GetOwner().FindInParents<TerrainBase>();
    if (!parent)
        return;  // The template is shown by itself.
    const TerrainBase& ground = *parent;
    if (_surfaceVersion == 0)
        Arrange(MatchRandom(_seed), ground.startTerrainPoints[std::size_t(ground.GetSurfaceCount())].x);
    if (_surfaceVersion != ground.GetSurfaceVersion())
        DropUncovered(ground);
    const Paint paint{brush.tint * color};
    for (const Thing& thing : _things) {
        if (thing.rope)
            DrawRope(thing, ground, brush);
        brush.painter.Draw(*thing.drawing, brush.place * thing.place, paint);
    }
}

void Buried::DrawRope(const Thing& thing, const TerrainBase& ground, const Brush& brush) const {
    const Rect& box = thing.rope->box;
    const float x = thing.place.origin.x;
    const float top = GetLowestSurface(ground, x + box.x * Size, x + box.GetEndX() * Size);
    const float end = (thing.place * Vec2{0, thing.drawing->box.y}).y;
    brush.painter.DrawTiled(*thing.rope, {box.x, 0, box.width, (top - end) / Size},
                            brush.place * Matrix({x, top}, 0, {Size, -Size}), {brush.tint * color});
}

void Buried::Arrange(MatchRandom luck, float width) {
    AddScenes(luck, width);
    Scatter(lostThings, lostThingCount, 180, luck, width);
    Scatter(stones, stoneCount, 12, luck, width);
}

void Buried::AddScenes(MatchRandom& luck, float width) {
    std::vector<HangingScene> all = hangingScenes;
    for (const DrawingName& scene : scenes)
        all.push_back({scene, {}});
    for (std::size_t i = all.size(); i > 1; --i)
        std::swap(all[i - 1], all[std::size_t(luck.Next(int(i)))]);
    if (!rareScenes.empty() && luck.NextDouble() < rareShare)
        all.insert(all.begin(), {rareScenes[std::size_t(luck.Next(int(rareScenes.size())))], {}});
    all.resize(std::min(all.size(), std::size_t(sceneCount)));
    for (const HangingScene& scene : all)
        Add(scene, scene.rope.empty() ? 5 : 0, {0, DeepestScene, width, Scenes - DeepestScene}, 40, luck);
}

void Buried::Scatter(const std::vector<DrawingName>& drawings, int count, float tilt, MatchRandom& luck,
                     float width) {
    for (int i = 0; i < count && !drawings.empty(); ++i)
        Add({drawings[std::size_t(luck.Next(int(drawings.size())))], {}}, tilt,
            {0, Bottom, width, HighestHill - Bottom}, 4, luck);
}

// Of some random places, takes the one that is farthest from everything else.
void Buried::Add(const HangingScene& scene, float tilt, const Rect& soil, int tries, MatchRandom& luck) {
    Thing thing{&Art::Get().GetDrawing(scene.scene),
                scene.rope.empty() ? nullptr : &Art::Get().GetDrawing(scene.rope),
                Matrix({}, float(luck.NextDouble() * 2 - 1) * tilt, {Size, -Size}),
                {}};
    const Rect box = thing.place * thing.drawing->box;
    float mostRoom = 30;
    std::optional<Thing> best;
    for (int i = 0; i < tries; ++i) {
        thing.area = {soil.x + float(luck.NextDouble()) * (soil.width - box.width),
                      soil.y + float(luck.NextDouble()) * (soil.height - box.height), box.width, box.height};
        thing.place.origin = Vec2{thing.area.x - box.x, thing.area.y - box.y};
        if (const float room = GetRoom(GetNeededArea(thing)); room > mostRoom) {
            mostRoom = room;
            best = thing;
        }
    }
    if (best)
        _things.push_back(*best);
}

// The distance to the nearest thing.
float Buried::GetRoom(const Rect& area) const {
    float room = std::numeric_limits<float>::max();
    for (const Thing& thing : _things) {
        const Rect other = GetNeededArea(thing);
        const float across = std::max(area.x - other.GetEndX(), other.x - area.GetEndX());
        const float down = std::max(area.y - other.GetEndY(), other.y - area.GetEndY());
        room = std::min(room, std::max(across, down));
    }
    return room;
}

// A thing that is cut would leave a sliver that nobody recognizes.
void Buried::DropUncovered(const TerrainBase& ground) {
    constexpr float Rim = 100;
    _surfaceVersion = ground.GetSurfaceVersion();
    std::erase_if(_things, [&](const Thing& thing) {
        return GetLowestSurface(ground, thing.area.x, thing.area.GetEndX()) < thing.area.GetEndY() + Rim;
    });
}

}
