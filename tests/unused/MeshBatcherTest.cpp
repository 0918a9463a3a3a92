/*
 * Checks how loose parts are merged into shared meshes, and how models, sorting layers, lightmaps
 * and trails behave. The batching tests fill a list of parts, build, and then count or locate the
 * resulting points. The drawing tests add a camera and read pixels, where the world's origin is at
 * pixel (480, 270). Objects whose components act on activation are kept inactive while they are
 * put together.
 */
#include "battle/render/Trail.h"
#include "engine/render/Camera.h"
#include "tests/GameTest.h"
#include "unused/battle/FBXSkinnedMeshWithGradient.h"
#include "unused/battle/MeshBatcher.h"
#include "unused/battle/SortingLayerRenderer.h"
#include "unused/extensions/MaterialExtension.h"

namespace GameFlow {

class MeshBatcherTest : public engine::GameTest {
protected:
    static constexpr int Opaque = MeshMaterial::Opaque;

    static BatchedMesh Triangle(int renderQueue, const DrawingName& drawing = {}) {
        BatchedMesh part;
        part.type = BatchedMesh::Type::FBXMesh;
        // The part has three corners and one triangle. It has no texture coordinates, which are
        // the second list.
        part.fbxMesh = {{{0, 0}, {10, 0}, {0, 10}}, {}, {}, {0, 1, 2}};
        part.fbxMaterial = {drawing, renderQueue};
        return part;
    }

    template<typename T>
    T& Add() {
        return game.GetRoot().AddChild("Scenery").Add<T>();
    }
};

TEST_F(MeshBatcherTest, PartsWithTheSameTextureShareAMesh) {
    auto& batcher = Add<MeshBatcher>();
    BatchedMesh sprite;
    sprite.type = BatchedMesh::Type::Sprite;
    sprite.drawing = "coin";
    // The two kinds alternate, so merging only neighbours would give four meshes. Grouped, the
    // triangles have 2 * 3 = 6 points and the sprites 2 * 4 = 8, while the empty part at the front
    // adds none.
    batcher.batchedSprites = {{}, Triangle(Opaque), sprite, Triangle(Opaque), sprite};
    batcher.ForceBuild();
    ASSERT_EQ(batcher.GetMeshes().size(), 2u);
    EXPECT_EQ(batcher.GetMeshes()[0].points.size(), 6u);
    EXPECT_EQ(batcher.GetMeshes()[1].points.size(), 8u);

    batcher.batchedSprites.clear();
    // Building again with no parts must also remove the earlier meshes.
    batcher.ForceBuild();
    EXPECT_TRUE(batcher.GetMeshes().empty());
}

TEST_F(MeshBatcherTest, ASortingLayerRendererSetsTheLayerAndOrder) {
    SceneObject& tree = game.GetRoot().AddChild("Tree");
    // The layer and order are handed over on activation, so they are set while the tree is
    // inactive.
    tree.SetActive(false);
    auto& sprite = tree.Add<Sprite>();
    auto& place = tree.Add<SortingLayerRenderer>();
    place.sortingLayerID = Layer("Effects");
    place.sortingOrder = 3;
    tree.SetActive(true);
    EXPECT_EQ(tree.layer, Layer("Effects"));
    EXPECT_EQ(sprite.order, 3);
}

// Sorting changes the indices of the parts, so the reference from one to another has to change, too.
TEST_F(MeshBatcherTest, PartsMoveWithThePartThatCarriesThem) {
    auto& batcher = Add<MeshBatcher>();
    BatchedMesh carrier;
    carrier.position = {100, 0};
    carrier.rotation = 90;
    BatchedMesh carried = Triangle(Opaque);
    // The carrier is at index 0 now, but the build sorts it behind the triangle. The reference has
    // to become 1.
    carried.parentId = 0;
    carried.position = {5, 0};
    batcher.batchedSprites = {carrier, carried};
    batcher.ForceBuild();
    EXPECT_EQ(batcher.batchedSprites[0].parentId, 1);
    // The corner at (10, 0) is moved by the part's own (5, 0) to (15, 0). The carrier turns it by
    // 90 degrees to (0, 15) and moves it to (100, 15).
    const Vec2 corner = batcher.GetMeshes().at(0).points.at(1).position;
    EXPECT_NEAR(corner.x, 100, 0.01f);
    EXPECT_NEAR(corner.y, 15, 0.01f);
}

TEST_F(MeshBatcherTest, ATiledSpriteFillsItsArea) {
    auto& batcher = Add<MeshBatcher>();
    BatchedMesh tiles;
    tiles.type = BatchedMesh::Type::TiledSprite;
    tiles.drawing = "coin";
    const Vec2 tile = tiles.GetSpriteDefinition()->box.GetSize();
    tiles.dimensions = {tile.x * 2.5f, tile.y};
    tiles.anchor = {0.5f, 0};
    batcher.batchedSprites = {tiles};
    batcher.ForceBuild();
    const auto& points = batcher.GetMeshes().at(0).points;
    // A width of 2.5 tiles needs three quads, of which one is cut, and each has four points.
    ASSERT_EQ(points.size(), 12u);
    const auto [left, right] = std::ranges::minmax(
        points, {}, [](const auto& p) { return p.position.x; });
    const auto [bottom, top] = std::ranges::minmax(points, {}, [](const auto& p) { return p.position.y; });
    // The anchor is in the middle of the bottom edge, so the area reaches 1.25 tiles to each side
    // and one tile up.
    EXPECT_NEAR(left.position.x, -tile.x * 1.25f, 0.01f);
    EXPECT_NEAR(right.position.x, tile.x * 1.25f, 0.01f);
    EXPECT_NEAR(bottom.position.y, 0, 0.01f);
    EXPECT_NEAR(top.position.y, tile.y, 0.01f);
}

TEST_F(MeshBatcherTest, AModelFillsTheCellOfALayout) {
    auto& model = Add<FBXMeshWithGradient>();
    model.SetReferenceFBX({{{0, 0}, {10, 0}, {0, 20}}, {}, {}, {0, 1, 2}});
    LayoutCellInfo cell;
    cell.cellRect = {0, 0, 50, 50};
    model.RepositionForCell(cell);
    // The model is 10 wide and 20 high, and each axis is stretched on its own: 50 / 10 = 5 and 50
    // / 20 = 2.5.
    EXPECT_EQ(model.GetTransform().GetScale().GetFlat(), Vec2(5, 2.5f));
}

// A mast of which the upper half is fixed to a bone. The screen shows half a pixel for each unit.
TEST_F(MeshBatcherTest, AModelBendsWithItsBones) {
    game.GetRoot().AddChild("Camera").Add<engine::Camera>();
    SceneObject& mast = game.GetRoot().AddChild("Mast");
    mast.SetActive(false);
    SceneObject& tip = mast.AddChild("Tip");
    tip.transform.SetPosition({0, 200, 0});
    auto& model = mast.Add<FBXSkinnedMeshWithGradient>();
    model.SetReferenceFBX({{{-20, 0}, {20, 0}, {-20, 200}, {20, 200}}, {}, {}, {0, 1, 2, 2, 1, 3}});
    model.gradientColor = Color::Hex(0xFF0000);
    // The weights belong to the four points in order: the lower two stay in place and the upper
    // two follow the tip completely. The tip's place at activation counts as unbent, so the mast
    // is straight at first.
    model.bones = {{tip, {0, 0, 1, 1}}};
    mast.SetActive(true);
    Advance(1);
    EXPECT_EQ(GetPixel(480, 180), Color::Hex(0xFF0000));

    tip.transform.SetPosition({200, 200, 0});
    Advance(1);
    EXPECT_NE(GetPixel(480, 180), Color::Hex(0xFF0000));
    // Pixel row 180 is 90 pixels, or 180 units, above the foot. At 180 / 200 of the height the
    // mast has moved by 0.9 * 200 = 180 units, which is 90 pixels to the right. Near the foot it
    // has hardly moved.
    EXPECT_EQ(GetPixel(570, 180), Color::Hex(0xFF0000));
    EXPECT_EQ(GetPixel(482, 268), Color::Hex(0xFF0000));
}

TEST_F(MeshBatcherTest, ShadowsLieOnAModel) {
    game.GetRoot().AddChild("Camera").Add<engine::Camera>();
    auto& wall = Add<FBXMesh>();
    wall.SetReferenceFBX({{{-90, -90}, {90, -90}, {0, 90}}, {{0, 0}, {1, 0}, {0.5f, 1}}, {}, {0, 1, 2}});
    MeshMaterial material;
    MaterialExtension::SetLightmapTexture(material, "lock");
    wall.SetReferenceMaterial(material);
    EXPECT_EQ(GetPixel(480, 270), Color());

    material.textures[MaterialExtension::AO_KEY] = "coin";
    // The lightmap is set again because it has a visible effect only on a material that has an
    // entry for AO_KEY.
    MaterialExtension::SetLightmapTexture(material, "lock");
    EXPECT_EQ(MaterialExtension::GetLightmapTexture(material), "lock");
    wall.SetReferenceMaterial(material);
    EXPECT_NE(GetPixel(480, 270), Color());
}

TEST_F(MeshBatcherTest, ATrailDriftsAway) {
    auto& trail = Add<Trail>();
    trail.vertexCount = 4;
    trail.speed = {0, 2};
    for (int frame = 0; frame < 10; ++frame) {
        // The line stays empty until four updates have filled it, and then keeps that length.
        EXPECT_EQ(trail.GetLine().size(), frame < 4 ? 0u : 4u);
        trail.GetTransform().SetPosition({float(frame) * 10, 0});
        trail.UpdateLine(frame);
    }
    for (int i = 0; i < 4; ++i) {
        // The newest point comes first. A point that is i updates old lies 10 * i behind the trail
        // and has drifted up by 2 * i, so the last one is at (60, 6).
        EXPECT_NEAR(trail.GetLine()[std::size_t(i)].x, 90 - 10 * i, 0.01f);
        EXPECT_NEAR(trail.GetLine()[std::size_t(i)].y, 2 * i, 0.01f);
    }
}

}
