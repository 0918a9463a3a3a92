#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(DecalType)
class WeaponGeneral;

/// A part of a beam: a line of light, particles, or a mark that the beam burns into the ground. Times are in
/// seconds after the beam has appeared.
struct TileInfo {
    FIELDS(TileInfo, void, effectTemplate, isParticle, isNeedRescaleParticle, startEffectDelay,
           finishEffectDelay, haveTween, startTweenDelay, finishTweenDelay, isDecal, isTiledInUpdate,
           decalType)

    /// The template of this part's picture, which has to point to the right. A line of light has to be 100
    /// units long; it is stretched to the length of the beam.
    Template<SceneObject> effectTemplate;
    bool isParticle = false;
    bool isNeedRescaleParticle = false;  ///< If true, the particles appear along the whole beam.
    float startEffectDelay = 0;
    float finishEffectDelay = 0.3f;
    /// If true, this part of the beam fades out between startTweenDelay and finishTweenDelay.
    bool haveTween = false;
    float startTweenDelay = 0;
    float finishTweenDelay = 0.3f;
    bool isDecal = false;
    /// If true, this part of the beam is stretched in each physics step, so that it reaches the flying
    /// projectile.
    bool isTiledInUpdate = false;
    DecalType decalType{};
};

/// A beam, a lightning bolt or another streak from one place to another.
class EmissionTile : public Component {
    FIELDS(EmissionTile, Component, slide, tileInfos)

public:
    static constexpr float PieceLength = 100;

    /// Moves the beam by this distance. Particles are moved twice as far, and marks on the ground not at all.
    Vec3 slide;
    std::vector<TileInfo> tileInfos;

    /// Shows all parts of the beam. The rotation is in degrees.
    void Emit(SceneObject& parent, const Vec3& position, float length, float rotation);

    /// Changes the length of all parts of the beam, except those that are stretched while the projectile
    /// flies. Not used.
    void RescaleTileSprites(float length) const;

    /// Stretches parts of the beam while the projectile flies, so that the beam reaches from its start to the
    /// projectile. Called in each physics step.
    void CustomUpdate(const WeaponGeneral& currentWeapon);

private:
    Task<> ShowPiece(TileInfo tile, Ref<SceneObject> parent, Vec3 position, float length, float rotation);
    SceneObject* CreatePiece(const TileInfo& tile, SceneObject& parent, const Vec3& position, float length,
                             float rotation);

    std::vector<Ref<SceneObject>> _tiledSprites;
    std::vector<Ref<SceneObject>> _tiledInUpdateSprites;
};

}
