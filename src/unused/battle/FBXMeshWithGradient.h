#pragma once

#include "legacy/toolkit/LayoutCellInfo.h"
#include "unused/battle/FBXMesh.h"

namespace GameFlow {

/// A model that is coloured with a gradient, and fills the cell of a layout.
class FBXMeshWithGradient : public FBXMesh, public ILayoutCellHandler {
    FIELDS(FBXMeshWithGradient, FBXMesh, gradientTexture, gradientColor)

public:
    std::vector<Color> gradientTexture;  ///< From top to bottom.
    Color gradientColor;                 ///< Multiplied with all colours of the gradient.

    void RepositionForCell(const LayoutCellInfo& cell) override;

protected:
    std::vector<Mesh> BuildMeshes() const override;

private:
    Rect GetBounds() const;
};

}
