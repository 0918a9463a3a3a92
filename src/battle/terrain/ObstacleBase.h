#pragma once

#include "battle/terrain/ObstacleDescription.h"
#include "engine/render/Drawable.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// A piece of a level: it can be written down, and set up again from what was written.
class ObstacleBase : public Drawable {
    FIELDS(ObstacleBase, Drawable)

public:
    virtual std::string GetTemplateName() const { return "Obstacle_Base"; }

    ObstacleDescription GetDescription();
    void SetDescription(const ObstacleDescription& description);

    // What only a piece of its kind knows, as JSON.
    virtual std::string Serialize() const { return {}; }
    virtual void Deserialize(const std::string&) {}

    /// The only one with this id; it keeps it when it is set up again.
    const std::string& GetUID();

    /// While it is not active, physics moves nothing of it.
    bool IsObjectActive() const { return _isObjectActive; }
    void SetObjectActive(bool isActive);

private:
    std::string _uid;  // Empty until somebody wants to know it.
    bool _isObjectActive = true;
};

}
