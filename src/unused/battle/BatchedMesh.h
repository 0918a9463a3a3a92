#pragma once

#include "unused/battle/ModelMesh.h"

namespace GameFlow {

/// One part of the scenery that a MeshBatcher draws.
struct BatchedMesh {
    FIELDS(BatchedMesh, void, type, name, parentId, drawing, fbxMesh, fbxMaterial, position, rotation,
           localScale, color, baseScale, dimensions, anchor)

    /// The kinds of parts. An EmptySceneObject isn't drawn: it only moves the parts that are attached to it.
    NAMED_MEMBER_ENUM(Type, int, EmptySceneObject = 0, Sprite = 1, TiledSprite = 2, FBXMesh = 3)

    Type type = Type::EmptySceneObject;
    std::string name;
    int parentId = -1;  ///< The index of the part to which this one is attached, or -1.

    DrawingName drawing;  ///< For the types Sprite and TiledSprite.
    ModelMesh fbxMesh;
    MeshMaterial fbxMaterial;

    Vec2 position;
    float rotation = 0;  ///< In degrees.
    Vec2 localScale = {1, 1};
    Vec2 baseScale = {1, 1};  ///< Scales only this part, and not the parts attached to it.
    Color color;              ///< For the types Sprite and TiledSprite.

    // A TiledSprite fills an area of this size. The anchor is the point of the area that lies at the part's
    // position: [0.5, 0] is the middle of the lower edge.
    Vec2 dimensions;
    Vec2 anchor;

    bool IsDrawn() const { return type != Type::EmptySceneObject; }

    /// Null if no drawing is set.
    const Drawing* GetSpriteDefinition() const;
};

}
