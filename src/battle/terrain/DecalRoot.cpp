#include "battle/terrain/DecalRoot.h"

#include "battle/terrain/Decal.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/core/Random.h"
#include "engine/render/ParticleEffect.h"
#include "foundation/pool/ObjectPoolHelper.h"

namespace GameFlow {

COMPONENT(DecalRoot)

void DecalRoot::OnEnable() {
    ResetStartRound();
    for (const auto* decals : {&staticDecals, &factureDecals})
        for (const Ref<Decal>& decal : *decals)
            decal->ResetDecal();
    // These two follow the line of a shot.
    if (type != DecalType::RailGun && type != DecalType::Auger)
        RotateDecals();
    ShowRandomDecal();
}

void DecalRoot::ResetStartRound() {
    _startRound = TerrainManager::Instance().GetRoundNumber();
}

void DecalRoot::RotateDecals() {
    for (const auto* decals : {&staticDecals, &factureDecals})
        for (const Ref<Decal>& decal : *decals)
            decal->GetTransform().SetWorldRotation(Random::Range(-180.0f, 180.0f));
}

void DecalRoot::ShowRandomDecal() {
    const int choice = Random::Range(0, int(randomDacals.size()));
    for (std::size_t i = 0; i < randomDacals.size(); ++i)
        randomDacals[i]->SetActive(int(i) == choice);
}

void DecalRoot::RoundChangeUpdateDacal(int roundNumber) {
    const int age = roundNumber - _startRound;
    if (age > effectRoundCount)
        for (const Ref<SceneObject>& effect : effects)
            ParticleEffect::StopAll(*effect);
    if (age > roundCountWithoutChangeAlpha)
        for (const Ref<Decal>& decal : staticDecals) {
            const float step = decal->GetAlfaOnStart() / float(roundCountWithChangeAlpha);
            const float alpha = float(decal->color.alpha) / 255 - step;
            decal->FadeTo(std::max(alpha, 0.02f), timeForChangingAlfa);
        }
    const int factureRounds =
        factureDecalsRoundCountWithoutChangeAlpha + factureDecalsRoundCountWithChangeAlpha;
    if (age >= factureRounds)
        for (const Ref<Decal>& decal : factureDecals)
            decal->FadeTo(0, factureDecalTimeForChangingAlpha);
    if (age >= factureRounds && age >= roundCountWithoutChangeAlpha + roundCountWithChangeAlpha)
        Run(EndAfterFading());
}

// Another mark may come here meanwhile and let this one live on.
Task<> DecalRoot::EndAfterFading() {
    const int startRound = _startRound;
    co_await Seconds(std::max(timeForChangingAlfa, factureDecalTimeForChangingAlpha));
    if (startRound != _startRound)
        co_return;
    TerrainManager::Instance().RemoveDecal(GetOwner());
    ObjectPoolHelper::ReturnToPool(GetOwner());
}

}
