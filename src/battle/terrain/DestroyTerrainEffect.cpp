/*
 * Plays the collapse once, when the object starts, so TouchedTerrainPoints must be filled before
 * OnStart. PlayAction measures the collapsed area from the first and last point, raises dust over
 * it and fills it with a grid of stones. The stones are dropped without delay, and the waits that
 * follow concern just the dust.
 */
#include "battle/terrain/DestroyTerrainEffect.h"

#include "battle/render/DustEffectResizer.h"
#include "battle/terrain/Stone.h"
#include "battle/terrain/TerrainManager.h"
#include "foundation/extensions/ArrayExtension.h"
#include "foundation/extensions/SceneObjectAnimationExtension.h"

namespace GameFlow {

COMPONENT(DestroyTerrainEffect)

void DestroyTerrainEffect::OnStart() {
    // Two points belong to each surface point, so with a cellScale of 4 at least five surface
    // points must have collapsed. This also leaves out an empty list, which has no front or back.
    if (float(TouchedTerrainPoints.size()) > 2 * cellScale)
        Run(PlayAction());
}

Task<> DestroyTerrainEffect::PlayAction() {
    // The first point is the old surface at the left end, and the last is the new surface at the
    // right end.
    const Vec2 top = TouchedTerrainPoints.front();
    const Vec2 floor = TouchedTerrainPoints.back();
    const float height = top.y - floor.y;
    // Ground no higher than one stone, 160 units by default, gets neither dust nor stones.
    if (height <= cellSize * cellScale)
        co_return;
    const std::size_t columns = TouchedTerrainPoints.size() / 2;
    Ref<SceneObject> dust;
    if (dustEffectTemplate)
        dust = RaiseDust(top, floor);
    // Counts surface points as cellSize apart. Ten points and a height of 400 give 2.5 columns and
    // 2.5 rows, which the loops round up to 3 by 3 stones.
    DropStones(float(columns) / cellScale, height / (cellSize * cellScale));
    co_await Seconds(0.5);
    if (!dust)
        co_return;
    SceneObjectAnimationExtension::StopFX(*dust, false);
    co_await Seconds(2);
    dust->Destroy();
}

// Shows dust that is as wide and high as the collapsed ground.
SceneObject& DestroyTerrainEffect::RaiseDust(Vec2 top, Vec2 floor) {
    SceneObject& dust = Instantiate(*dustEffectTemplate, GetOwner());
    dust.transform.SetPosition(Vec3::From((top + floor) * 0.5f));
    // Width and height must be set before Resize, which works with them.
    auto& resizer = dust.Add<DustEffectResizer>();
    resizer.width = std::abs(floor.x - top.x);
    resizer.height = top.y - floor.y;
    resizer.Resize();
    return dust;
}

void DestroyTerrainEffect::DropStones(float columns, float rows) {
    TerrainBase& terrain = *TerrainManager::Instance().currentTerrain;
    if (terrain.stones.empty())
        return;
    const float size = cellSize * cellScale;
    const Vec2 corner{TouchedTerrainPoints.front().x, TouchedTerrainPoints.back().y};
    for (int column = 0; float(column) < columns; ++column) {
        for (int row = 0; float(row) < rows; ++row) {
            const auto& choice = ArrayExtension::RandomObject(terrain.stones);
            // The stone becomes a sibling of this object, not its child, so it doesn't depend on
            // how long the effect exists.
            Stone& stone = Instantiate(*choice, *GetOwner().GetParent());
            // Decided anew for each stone, because the list grows in this loop. Once stonesOnScene
            // holds more than stonesCountOnStart, further stones go to temporaryStones.
            stone.IsStartStone = int(terrain.stonesOnScene.size()) <= terrain.stonesCountOnStart;
            stone.GetTransform().SetPosition(
                Vec3::From(corner + Vec2{float(column) + 0.5f, float(row) + 0.5f} * size));
            // Turns each stone by a different angle, so that the angles look random.
            stone.GetTransform().SetRotation(float(column * 137 + row * 71));
            stone.GetTransform().SetScale({cellScale, cellScale, cellScale});
            (stone.IsStartStone ? terrain.stonesOnScene : terrain.temporaryStones).push_back(stone);
        }
    }
}

}
