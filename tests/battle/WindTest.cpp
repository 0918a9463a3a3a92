/*
 * Checks that the scenery shows the wind, by changing the wind during a single match and looking
 * at the number and the pull of the drifting particles.
 */
#include "battle/terrain/Background.h"
#include "battle/terrain/Breeze.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/render/ParticleEffect.h"
#include "tests/battle/weapons/ShootingRange.h"

namespace GameFlow {
namespace {

class WindTest : public ShootingRange {
protected:
    void Blow(float wind) const {
        // With both borders at the same value, a wind chosen between them can't differ from the
        // one set here.
        GetMatch().windVelocity = GetMatch().windLeftBorder = GetMatch().windRightBorder = wind;
    }
};

TEST_F(WindTest, TheWindIsVisibleAgainAfterACalm) {
    const SceneObject& scenery = TerrainManager::Instance().currentTerrain->GetBackground().GetOwner();
    const auto& petals = *scenery.FindInChildren<Breeze>()->GetOwner().Find<engine::ParticleEffect>();
    // Each wind follows a calm, so the particles must first vanish and then return. Four seconds
    // leave time for both.
    for (const float wind : {0.0f, 300.0f, 0.0f, -300.0f}) {
        Blow(wind);
        Play(4);
        EXPECT_EQ(petals.GetCount() > 0, wind != 0) << wind;
        EXPECT_EQ(petals.gravity.x > 0, wind > 0) << wind;
    }
}

}
}
