#pragma once

#include "battle/terrain/BezierPlatform.h"
#include "battle/terrain/BezierSpline.h"
#include "engine/render/MeshShape.h"

namespace GameFlow {

/// A platform that is filled from its upper edge down to the bottom of the level.
class BezierGround : public BezierPlatform {
    FIELDS(BezierGround, BezierPlatform, body)

public:
    Ref<MeshShape> body;
    BezierSpline groundTop;

    std::string GetTemplateName() const override { return "BezierGround"; }
    std::string Serialize() const override;
    void Deserialize(const std::string& json) override;

    void ConstructPlatform(const BezierSpline& spline) override;
    void ConstructGroundTop() { BezierPlatform::ConstructPlatform(groundTop); }

protected:
    const std::string& GetTextureName() const override { return body->GetDrawing(); }
    void SetTextureName(const std::string& name) override { body->SetDrawing(name); }
};

}
