/*
 * Requests drawings from two folders and checks that their collections are freed as the game
 * advances, unless a texture was used in the meantime.
 */
#include "engine/render/Art.h"
#include "foundation/assets/SpriteCollectionsManager.h"
#include "tests/GameTest.h"

namespace GameFlow {

using SpriteCollectionsManagerTest = engine::GameTest;

TEST_F(SpriteCollectionsManagerTest, FreesOnlyDrawingsThatWereNotDrawnLately) {
    SpriteCollectionsManager& collections = SpriteCollectionsManager::Instance();
    const auto isActive = [&](const char* folder) {
        // Collections are listed by folder, so "weapon-BigShot" is found under "weapons".
        return collections.GetActiveSpriteCollections().contains(folder);
    };
    const engine::Drawing& weapon = engine::Art::Get().GetDrawing("weapon-BigShot");
    engine::Art::Get().GetDrawing("coins-1");
    ASSERT_TRUE(isActive("weapons") && isActive("interface"));
    collections.UnloadGeneralSpriteCollections(-1);
    collections.UnloadGeneralSpriteCollections(0.5);
    EXPECT_TRUE(isActive("weapons") && isActive("interface")) << "both may have been drawn lately";
    Advance(10);
    weapon.texture->GetHandle();  // Marks the texture as drawn, so that its group of drawings stays loaded.
    // By now 60 steps have passed since "interface" was requested, but only 50 since the weapon's
    // texture was used.
    Advance(50);
    EXPECT_TRUE(isActive("weapons"));
    EXPECT_FALSE(isActive("interface"));
}

}
