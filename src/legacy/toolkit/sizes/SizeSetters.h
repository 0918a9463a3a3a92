#pragma once

#include "foundation/GameFlow.h"
#include "legacy/toolkit/SizeHelper.h"

namespace engine {
class PolygonCollider;
}

namespace GameFlow {

/// Brings its object to the size of this screen when it is created. Each of the classes below does so with
/// something else:
///
///     ScaleSetter: {scaleFactorType: MaxFactor, destroyAfterInit: true}
class SizeSetter : public Component {
    FIELDS(SizeSetter, Component, destroyAfterInit, roundFloatPreference)

public:
    bool destroyAfterInit = false;  ///< Only the component, once it has done its work.
    RoundFloatEnum roundFloatPreference = RoundFloatEnum::DontRoundFloat;

    /// Does it, unless that has happened already.
    void Init();
    void ForceInit();

    void OnCreate() override { Init(); }

protected:
    virtual void UpdateSize() = 0;

private:
    bool _start = false;
};

/// Its place.
class PositionSetter : public SizeSetter {
    FIELDS(PositionSetter, SizeSetter, positionFactorType)

public:
    SizeFactor positionFactorType = SizeFactor::MinFactor;

protected:
    void UpdateSize() override;
};

/// Its scale.
class ScaleSetter : public SizeSetter {
    FIELDS(ScaleSetter, SizeSetter, scaleFactorType)

public:
    SizeFactor scaleFactorType = SizeFactor::MinFactor;

protected:
    void UpdateSize() override;
};

/// Its drawing, and its place.
class SpriteSetter : public PositionSetter {
    FIELDS(SpriteSetter, PositionSetter, spriteFactorType)

public:
    SizeFactor spriteFactorType = SizeFactor::MinFactor;

protected:
    void UpdateSize() override;
};

/// Where it takes touches, and its place.
class ColliderSetter : public PositionSetter {
    FIELDS(ColliderSetter, PositionSetter, colliderFactorType, colliderFitType)

public:
    SizeFactor colliderFactorType = SizeFactor::MinFactor;
    Fit colliderFitType = Fit::DontFit;

protected:
    void UpdateSize() override;
};

/// Where it cuts off what is inside, and its place.
class MaskSetter : public PositionSetter {
    FIELDS(MaskSetter, PositionSetter, maskFactorType)

public:
    SizeFactor maskFactorType = SizeFactor::MinFactor;

protected:
    void UpdateSize() override;
};

/// Halves an outline that things bump into when it is created, unless Retina is on: it was drawn for that.
class Polygon2dColliderSetter : public Component {
    FIELDS(Polygon2dColliderSetter, Component, polygonCollider)

public:
    Ref<PolygonCollider> polygonCollider;  ///< Unless set, that of its object.

    void OnCreate() override;
};

}
