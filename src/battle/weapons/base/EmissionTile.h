#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(DecalType)
class WeaponGeneral;

/// One piece of a beam: a line of light, particles along it, or a mark that it burns into the ground. Seconds
/// count from the moment in which the beam appears.
struct TileInfo {
    FIELDS(TileInfo, void, effectTemplate, isParticle, isNeedRescaleParticle, startEffectDelay,
           finishEffectDelay, haveTween, startTweenDelay, finishTweenDelay, isDecal, isTiledInUpdate,
           decalType)

    Template<SceneObject>
        effectTemplate;  ///< Points to the right. One that is no particle is 100 units long.
    bool isParticle = false;
    bool isNeedRescaleParticle = false;  ///< Its particles come from the whole length.
    float startEffectDelay = 0;
    float finishEffectDelay = 0.3f;
    bool haveTween = false;  ///< Fades between these moments.
    float startTweenDelay = 0;
    float finishTweenDelay = 0.3f;
    bool isDecal = false;
    bool isTiledInUpdate = false;  ///< A mark that grows behind the weapon.
    DecalType decalType{};
};

/// Draws a beam, a bolt or a streak from one place to another.
class EmissionTile : public Component {
    FIELDS(EmissionTile, Component, slide, tileInfos)

public:
    static constexpr float PieceLength = 100;

    Vec3 slide;  ///< All but marks are moved by this, and particles by twice as much.
    std::vector<TileInfo> tileInfos;

    /// Shows all pieces, at an angle in degrees.
    void Emit(SceneObject& parent, const Vec3& position, float length, float rotation);

    /// Makes the pieces that do not grow by themselves so long.
    void RescaleTileSprites(float length) const;

    /// The marks that grow reach up to the weapon.
    void CustomUpdate(const WeaponGeneral& currentWeapon);

private:
    Task<> ShowPiece(TileInfo tile, Ref<SceneObject> parent, Vec3 position, float length, float rotation);
    SceneObject* CreatePiece(const TileInfo& tile, SceneObject& parent, const Vec3& position, float length,
                             float rotation);

    std::vector<Ref<SceneObject>> _tiledSprites;
    std::vector<Ref<SceneObject>> _tiledInUpdateSprites;
};

}
