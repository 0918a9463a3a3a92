#pragma once

#include "foundation/GameFlow.h"
#include "legacy/toolkit/SizeHelper.h"

namespace engine {
class PolygonCollider;
}

namespace GameFlow {

/// Adapts something to the size of the screen when its object is created:
///
///     ScaleSetter: {scaleFactorType: MaxFactor, destroyAfterInit: true}
class SizeSetter : public Component {
    FIELDS(SizeSetter, Component, destroyAfterInit, roundFloatPreference)

public:
    bool destroyAfterInit = false;  ///< If true, the component is removed after its work. The object stays.
    RoundFloatEnum roundFloatPreference = RoundFloatEnum::DontRoundFloat;

    void Init();  ///< Does nothing after the first call.
    void ForceInit();

    void OnCreate() override { Init(); }

protected:
    virtual void UpdateSize() = 0;

private:
    bool _start = false;
};

class PositionSetter : public SizeSetter {
    FIELDS(PositionSetter, SizeSetter, positionFactorType)

public:
    SizeFactor positionFactorType = SizeFactor::MinFactor;

protected:
    void UpdateSize() override;
};

class ScaleSetter : public SizeSetter {
    FIELDS(ScaleSetter, SizeSetter, scaleFactorType)

public:
    SizeFactor scaleFactorType = SizeFactor::MinFactor;

protected:
    void UpdateSize() override;
};

class SpriteSetter : public PositionSetter {
    FIELDS(SpriteSetter, PositionSetter, spriteFactorType)

public:
    SizeFactor spriteFactorType = SizeFactor::MinFactor;

protected:
    void UpdateSize() override;
};

/// Adapts the area that takes touches, and the position of its object.
class ColliderSetter : public PositionSetter {
    FIELDS(ColliderSetter, PositionSetter, colliderFactorType, colliderFitType)

public:
    SizeFactor colliderFactorType = SizeFactor::MinFactor;
    Fit colliderFitType = Fit::DontFit;

protected:
    void UpdateSize() override;
};

/// Adapts the area outside of which children are cut off, and the position of its object.
class MaskSetter : public PositionSetter {
    FIELDS(MaskSetter, PositionSetter, maskFactorType)

public:
    SizeFactor maskFactorType = SizeFactor::MinFactor;

protected:
    void UpdateSize() override;
};

/// Halves the outline of a PolygonCollider, which was drawn for Retina, unless Retina::isOn is set.
class Polygon2dColliderSetter : public Component {
    FIELDS(Polygon2dColliderSetter, Component, polygonCollider)

public:
    Ref<PolygonCollider> polygonCollider;  ///< If null, the one of the same object.

    void OnCreate() override;
};

}
