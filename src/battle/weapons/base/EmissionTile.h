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

    /// Points to the right. A line of light is 100 units long, and is stretched to the length of the beam.
    Template<SceneObject> effectTemplate;
    bool isParticle = false;
    bool isNeedRescaleParticle = false;  ///< If true, the particles appear along the whole beam.
    float startEffectDelay = 0;
    float finishEffectDelay = 0.3f;
    bool haveTween = false;  ///< If true, this part fades out between the next two times.
    float startTweenDelay = 0;
    float finishTweenDelay = 0.3f;
    bool isDecal = false;
    /// If true, CustomUpdate stretches this part.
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

    /// Not called. Changes the length of the parts that CustomUpdate doesn't stretch.
    void RescaleTileSprites(float length) const;

    /// Stretches the parts with isTiledInUpdate up to the flying projectile. Only AugerStrikeEmpty calls
    /// this, in each physics step.
    void CustomUpdate(const WeaponGeneral& currentWeapon);

private:
    Task<> ShowPiece(TileInfo tile, Ref<SceneObject> parent, Vec3 position, float length, float rotation);
    SceneObject* CreatePiece(const TileInfo& tile, SceneObject& parent, const Vec3& position, float length,
                             float rotation);

    std::vector<Ref<SceneObject>> _tiledSprites;
    std::vector<Ref<SceneObject>> _tiledInUpdateSprites;
};

}
