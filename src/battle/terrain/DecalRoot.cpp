/*
 * Lets a mark age by turns, from its start round until it goes back to the pool.
 * RoundChangeUpdateDacal compares the age with the limits of effects and pictures, and starts the
 * fades that are due. When a fade ends, its callback asks CheckLifeDecals whether the whole mark
 * is finished. OnDisable undoes what fading changed, because the same object is shown again later.
 */
#include "battle/terrain/DecalRoot.h"

#include "battle/terrain/Decal.h"
#include "battle/terrain/DecalType.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/core/Random.h"
#include "engine/render/ParticleEffect.h"
#include "foundation/pool/ObjectPoolHelper.h"
#include "foundation/tweens/Tweener.h"

namespace GameFlow {

COMPONENT(DecalRoot)

void DecalRoot::OnEnable() {
    ResetStartRound();
    // Marks of the railgun and the auger show the direction of the shot, so they aren't turned at random.
    if (type != DecalType::RailGun && type != DecalType::Auger)
        RotateDecals();
    ResetTweeners();
}

void DecalRoot::OnDisable() {
    // Gives the pictures back their opacity and length, or a mark reused from the pool would begin
    // faded.
    for (const auto* decals : {&staticDecals, &factureDecals})
        for (const Ref<Decal>& decal : *decals)
            decal->ResetDecal();
    for (const Ref<Tweener>& tweener : tweenersForResetOnShow)
        tweener->SetEnabled(false);
    GetTransform().SetScale(_scaleOnStart);
}

void DecalRoot::ResetStartRound() {
    _startRound = TerrainManager::Instance().GetRoundNumber();
    for (const auto* decals : {&staticDecals, &factureDecals})
        for (const Ref<Decal>& decal : *decals)
            decal->Renew();
}

void DecalRoot::RotateDecals() {
    // Sets the world rotation of each picture by itself, so the pictures of one mark get different
    // angles.
    for (const auto* decals : {&staticDecals, &factureDecals})
        for (const Ref<Decal>& decal : *decals)
            decal->GetTransform().SetWorldRotation(Random::Range(-180.0f, 180.0f));
}

void DecalRoot::ResetTweeners() {
    for (const Ref<Tweener>& tweener : tweenersForResetOnShow) {
        // Goes back to the start of the animation before playing, since a reused mark may have
        // stopped anywhere in it.
        tweener->SetBeginStateImmediately();
        tweener->SwitchOnCurve();
        tweener->style = Tweener::Style::Loop;
        tweener->Play();
    }
}

void DecalRoot::RoundChangeUpdateDacal(int roundNumber) {
    const int age = roundNumber - _startRound;
    // Keeps the number of the turn in which the fade began, while _startRound is read when the
    // fade ends.
    const Callback end = [this, roundNumber] { CheckLifeDecals(roundNumber); };
    // With the default numbers, the effects stop at age 2, the static pictures fade at ages 3, 4
    // and 5, and the facture pictures vanish at age 5.
    if (age > effectRoundCount)
        DisableEffects();
    if (age > roundCountWithoutChangeAlpha)
        SetNewAlpha(end);
    if (age >= factureDecalsRoundCountWithoutChangeAlpha + factureDecalsRoundCountWithChangeAlpha)
        SetNewAlphaForFactures(end);
}

void DecalRoot::DisableEffects() {
    for (const Ref<SceneObject>& effect : effects)
        ParticleEffect::StopAll(*effect);
}

void DecalRoot::SetNewAlpha(const Callback& callback) {
    for (const Ref<Decal>& decal : staticDecals)
        SetNewAlfa(*decal, callback);
}

void DecalRoot::SetNewAlfa(Decal& decal, const Callback& callback) const {
    constexpr float Lowest = 0.02f;
    // The step is a share of the first opacity, not of the present one, so the steps are equal.
    // From 1 with three steps, the opacity goes to about 0.67, 0.33 and then Lowest instead of 0.
    const float step = decal.GetAlfaOnStart() / float(roundCountWithChangeAlpha);
    const float alpha = std::max(float(decal.color.alpha) / 255 - step, Lowest);
    decal.StartChangeColor(decal.color.WithAlpha(alpha), timeForChangingAlfa, callback);
}

void DecalRoot::SetNewAlphaForFactures(const Callback& callback) {
    for (const Ref<Decal>& decal : factureDecals)
        decal->StartChangeColor(decal->color.WithAlpha(0), factureDecalTimeForChangingAlpha, callback);
}

// Removes the mark if it is old enough. While the mark faded, ResetStartRound may have made it young again.
void DecalRoot::CheckLifeDecals(int roundNumber) {
    const int age = roundNumber - _startRound;
    // Both kinds of pictures must have had their time, so the longer one decides. With 2 + 3 turns
    // for both, fades that began at ages 3 and 4 remove nothing, and those of age 5 do.
    if (age < roundCountWithoutChangeAlpha + roundCountWithChangeAlpha ||
        age < factureDecalsRoundCountWithoutChangeAlpha + factureDecalsRoundCountWithChangeAlpha)
        return;
    // The manager has to drop the mark before the pool can hand it out again.
    TerrainManager::Instance().RemoveDecal(GetOwner());
    ObjectPoolHelper::ReturnToPool(GetOwner());
}

}
