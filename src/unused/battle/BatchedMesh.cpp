/*
 * Looks up a part's drawing by its name, if it has one.
 */
#include "unused/battle/BatchedMesh.h"

#include "engine/render/Art.h"

namespace GameFlow {

const Drawing* BatchedMesh::GetSpriteDefinition() const {
    return drawing.empty() ? nullptr : &Art::Get().GetDrawing(drawing);
}

}
