/*
 * Shows a beam as a set of parts that appear, fade and end on their own times. Emit starts one
 * coroutine for each part, and CreatePiece places, turns and stretches it and may enter it in one
 * of two lists. RescaleTileSprites and CustomUpdate change lengths through these lists. Entries
 * stay there after a part has ended, so both test each one.
 */
#include "battle/weapons/base/EmissionTile.h"

#include "battle/terrain/Decal.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/render/ParticleEffect.h"
#include "engine/render/Sprite.h"

namespace GameFlow {

COMPONENT(EmissionTile)

namespace {

// A decal sets its own length. Other parts are scaled along x only: a length of 250 gives a scale
// of 2.5.
void SetLength(SceneObject& piece, float length) {
    if (auto* mark = piece.FindInChildren<Decal>())
        return mark->SetLength(length);
    const Vec3 scale = piece.transform.GetScale();
    piece.transform.SetScale({length / EmissionTile::PieceLength, scale.y, scale.z});
}

void SpreadParticles(SceneObject& piece, float length) {
    if (auto* particles = piece.FindInChildren<ParticleEffect>()) {
        particles->area.x = length;
        Transform& transform = particles->GetTransform();
        // Moves the emitter by half the length, to the middle of the beam. This adds to the
        // position, so it may run only once for each piece.
        transform.SetPosition(transform.GetPosition() + Vec3{length / 2, 0, 0});
    }
}

}

void EmissionTile::Emit(SceneObject& parent, const Vec3& position, float length, float rotation) {
    for (const TileInfo& tile : tileInfos)
        Run(ShowPiece(tile, parent, position, length, rotation));
}

// Takes its arguments by value, because it goes on after Emit has returned and the caller's data
// may be gone.
Task<> EmissionTile::ShowPiece(TileInfo tile, Ref<SceneObject> parent, Vec3 position, float length,
                               float rotation) {
    if (tile.startEffectDelay > 0)
        co_await Seconds(tile.startEffectDelay);
    // The parent may have disappeared during the delay.
    const Ref<SceneObject> piece = parent ? CreatePiece(tile, *parent, position, length, rotation) : nullptr;
    // Decals are not destroyed here, so their finish time has no effect.
    if (!piece || tile.isDecal)
        co_return;
    if (tile.haveTween)
        if (auto* sprite = piece->FindInChildren<Sprite>())
            Tween(*sprite)
                .Wait(Duration(tile.startTweenDelay - tile.startEffectDelay))
                .Alpha(0, Duration(tile.finishTweenDelay - tile.startTweenDelay));
    co_await Seconds(tile.finishEffectDelay - tile.startEffectDelay);
    if (piece)
        piece->Destroy();
}

SceneObject* EmissionTile::CreatePiece(const TileInfo& tile, SceneObject& parent, const Vec3& position,
                                       float length, float rotation) {
    SceneObject* piece = tile.isDecal
                             ? TerrainManager::Instance().AddDecalWithType(position, tile.decalType, 1)
                             : &Instantiate(*tile.effectTemplate, parent, position);
    if (!piece)
        return nullptr;
    piece->transform.SetWorldRotation(rotation);
    if (!tile.isDecal)
        piece->transform.SetPosition(piece->transform.GetPosition() +
                                     slide * (tile.isParticle ? 2.0f : 1.0f));
    if (!tile.isParticle)
        SetLength(*piece, length);
    else if (tile.isNeedRescaleParticle)
        SpreadParticles(*piece, length);
    // Particles without isTiledInUpdate enter neither list, so they keep their first length.
    if (tile.isTiledInUpdate)
        _tiledInUpdateSprites.push_back(*piece);
    else if (!tile.isParticle)
        _tiledSprites.push_back(*piece);
    return piece;
}

void EmissionTile::RescaleTileSprites(float length) const {
    for (const Ref<SceneObject>& piece : _tiledSprites)
        if (piece)
            SetLength(*piece, length);
}

void EmissionTile::CustomUpdate(const WeaponGeneral& currentWeapon) {
    for (const Ref<SceneObject>& piece : _tiledInUpdateSprites)
        if (piece)
            SetLength(
                *piece,
                (currentWeapon.GetPosition() - piece->transform.GetWorldPosition()).GetFlat().GetLength());
}

}
