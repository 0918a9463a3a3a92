#pragma once

#include "legacy/toolkit/LayoutCellInfo.h"
#include "unused/battle/FBXMesh.h"

namespace GameFlow {

/// A model whose colours go from one to the next from its highest to its lowest corner. It fills the cell of
/// a layout.
class FBXMeshWithGradient : public FBXMesh, public ILayoutCellHandler {
    FIELDS(FBXMeshWithGradient, FBXMesh, gradientTexture, gradientColor)

public:
    std::vector<Color> gradientTexture;  ///< From above.
    Color gradientColor;                 ///< Tints all of them.

    void RepositionForCell(const LayoutCellInfo& cell) override;

protected:
    Mesh BuildMesh() const override;

private:
    Rect GetBounds() const;
};

}
