#pragma once

#include "unused/battle/ModelMesh.h"

namespace GameFlow {

/// A part of a piece of scenery, see MeshBatcher.
struct BatchedMesh {
    FIELDS(BatchedMesh, void, type, name, parentId, drawing, fbxMesh, fbxMaterial, position, rotation,
           localScale, color, baseScale, dimensions, anchor)

    /// The first one isn't seen: others hang on it.
    NAMED_MEMBER_ENUM(Type, int, EmptySceneObject = 0, Sprite = 1, TiledSprite = 2, FBXMesh = 3)

    Type type = Type::EmptySceneObject;
    std::string name;
    int parentId = -1;  ///< The part that carries it, counted from 0; -1 for none.

    DrawingName drawing;  ///< Of a sprite.
    ModelMesh fbxMesh;
    MeshMaterial fbxMaterial;

    Vec2 position;
    float rotation = 0;  ///< Degrees.
    Vec2 localScale = {1, 1};
    Vec2 baseScale = {1, 1};  ///< Of itself, but not of what it carries.
    Color color;              ///< Of a sprite.

    // What repeats fills an area, and this point of the area lies at its place: [0.5, 0] is the middle of the
    // lower edge.
    Vec2 dimensions;
    Vec2 anchor;

    bool IsDrawn() const { return type != Type::EmptySceneObject; }

    /// Null if it has none.
    const Drawing* GetSpriteDefinition() const;
};

}
