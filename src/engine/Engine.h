#pragma once

// Includes the engine headers that most components of a game need. Changing this list or one of its headers
// recompiles nearly everything, so include a header here only if most components need it.

#include "engine/animation/SkeletonAnimation.h"
#include "engine/animation/Tween.h"
#include "engine/core/Component.h"
#include "engine/core/Enum.h"
#include "engine/core/Instantiate.h"
#include "engine/core/Next.h"
#include "engine/core/Scene.h"
#include "engine/core/SceneObject.h"
#include "engine/core/Template.h"
#include "engine/core/Time.h"
#include "engine/core/Wait.h"
#include "engine/render/Sprite.h"
#include "engine/render/Text.h"
#include "engine/ui/Button.h"
#include "engine/ui/List.h"

#include <algorithm>
#include <map>
