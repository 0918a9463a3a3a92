#pragma once

// All of the engine that most components of a game need. Everybody waits when this list or something on it
// changes: what only a few need is included there.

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
