/*
 * Plays effects without a match and looks at two things: whether each effect type and weapon has
 * what it needs, and whether pooled effects can be used again. A missing drawing shows up only in
 * the list of errors, so the first two tests let frames pass before they compare that list with an
 * empty one. The pool tests rely on EffectManager handing out the returned object at the next
 * request.
 */
#include "foundation/kinds/EffectType.h"
#include "tests/GameTest.h"

#include "battle/EffectManager.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSound.h"
#include "battle/weapons/base/WeaponSoundType.h"
#include "engine/render/ParticleEffect.h"
#include "foundation/kinds/WeaponType.h"
#include "foundation/pool/ObjectPoolHelper.h"

namespace GameFlow {

class EffectsTest : public engine::GameTest {
protected:
    /// Plays an effect and ends it, so that a missing drawing is reported as an error.
    void Show(const SceneObject& original) {
        SceneObject& effect = Instantiate(original, game.GetRoot());
        for (int frame = 0; frame < 4; ++frame)
            game.Advance(0.2);
        effect.Destroy();
    }
};

TEST_F(EffectsTest, EveryTypeOfEffectIsShown) {
    SceneObject& parent = game.GetRoot().AddChild("Parent");
    for (const EffectType type : engine::ValuesOf<EffectType>()) {
        const bool isSeen = EffectManager::Instance().PlayEffectWith(type, parent);
        EXPECT_EQ(isSeen, type != EffectType::None) << NameOf(type);
    }
    Advance(30);
    EXPECT_EQ(errors, engine::Lines());
}

TEST_F(EffectsTest, EveryWeaponHasEffectsAndSounds) {
    for (const WeaponType type : engine::ValuesOf<WeaponType>()) {
        const std::string name(NameOf(type));
        // The name of the type plus "Weapon" is the name of the template, so a new weapon type
        // needs a template named that way or has to be left out here.
        if (type == WeaponType::None || name.ends_with("OnTerrain"))
            continue;
        const SceneObject& weapon = game.templates.Get(name + "Weapon");
        for (const WeaponEffectType moment : {WeaponEffectType::OnExplosion, WeaponEffectType::Trail}) {
            const SceneObject* effect = weapon.Get<WeaponEffect>().Find(moment);
            // ASSERT rather than EXPECT, because the pointer is dereferenced next.
            ASSERT_TRUE(effect) << name << " lacks " << NameOf(moment);
            Show(*effect);
        }
        const std::string shot =
            weapon.Get<WeaponSound>().SoundKeyForWeaponSoundType(WeaponSoundType::OnShoot, type);
        EXPECT_TRUE(game.audio.GetClips().contains(shot)) << name;
    }
    EXPECT_EQ(errors, engine::Lines());
}

TEST_F(EffectsTest, AnEffectReturnsToItsPoolAtItsEnd) {
    SceneObject& parent = game.GetRoot().AddChild("Parent");
    const Ref<SceneObject> effect = EffectManager::Instance().PlayEffectWith(EffectType::TankDustTwo, parent);
    // Together with the later check, this places the end of the effect between frame 60 and frame
    // 135.
    Advance(60);
    EXPECT_TRUE(effect->IsActiveInHierarchy());
    Advance(75);
    EXPECT_FALSE(effect->IsActiveInHierarchy());
    EXPECT_EQ(EffectManager::Instance().PlayEffectWith(EffectType::TankDustTwo, parent), effect.Get());
    EXPECT_TRUE(effect->IsActiveInHierarchy());
}

// At the end of a match, effects return to their pool early.
TEST_F(EffectsTest, AnEffectFromThePoolIsAsGoodAsNew) {
    SceneObject& parent = game.GetRoot().AddChild("Parent");
    // Under a parent with a scale of 0, the effect's world scale is 0 too, so its own scale can't
    // be worked out from that.
    parent.transform.SetScale({0, 0, 1});
    EffectManager& effects = EffectManager::Instance();
    const Ref<SceneObject> effect = effects.PlayEffectWith(EffectType::TankDustTwo, parent, {}, 0.5f);
    const Vec3 scale = effect->transform.GetScale();
    effect->transform.SetRotation(30);
    effect->transform.SetFlip(true, false);
    // Even if returned twice, the object may be in the pool only once: the next request gets it,
    // and the one after that must get another.
    for (int i = 0; i < 2; ++i)
        ObjectPoolHelper::ReturnToPool(*effect);
    ASSERT_EQ(effects.PlayEffectWith(EffectType::TankDustTwo, parent), effect.Get());
    EXPECT_NE(effects.PlayEffectWith(EffectType::TankDustTwo, parent), effect.Get()) << "already in use";
    EXPECT_EQ(effect->transform.GetScale(), scale);
    EXPECT_EQ(effect->transform.GetRotation(), 0);
    EXPECT_FALSE(effect->transform.IsFlippedX());
    // The first use passed 0.5 as its last argument and the second leaves it out. Being active
    // after 45 frames shows that nothing of the first use remained.
    Advance(45);
    EXPECT_TRUE(effect->IsActiveSelf());
}

}
