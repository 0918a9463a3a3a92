#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A camera. Its red light looks for you, and then it takes some pictures.
class Flash : public Mark {
    FIELDS(Flash, Mark, pictures, pictureDelay)

public:
    int pictures = 3;
    float pictureDelay = 0.35f;

protected:
    Task<> Strike() override;
};

}
