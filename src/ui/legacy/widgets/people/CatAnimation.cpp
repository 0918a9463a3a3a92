/*
 * Keeps a cat moving: it starts with the first listed animation, and whenever the skeleton reports
 * a completed one, a random pick from the same list is queued.
 */
#include "ui/legacy/widgets/people/CatAnimation.h"

#include "foundation/extensions/ArrayExtension.h"

namespace GameFlow {

COMPONENT(CatAnimation)

void CatAnimation::OnEnable() {
    Listen(catAnimation->OnNotice, &CatAnimation::CatAnimation_OnNotice);
}

void CatAnimation::OnStart() {
    // The list must hold at least one name, because front() of an empty vector is undefined.
    catAnimation->GetSkeleton().Play(catAnimationNames.front());
}

void CatAnimation::CatAnimation_OnNotice(const Notice& notice) {
    if (notice.kind == Notice::Completed)
        catAnimation->GetSkeleton().Queue(ArrayExtension::RandomObject(catAnimationNames));
}

}
