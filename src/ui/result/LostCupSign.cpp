/*
 * Picks the next remark and plays the defeat sign once with its sound, then loops it. The
 * animation names are those of ResultPopup, so the skeleton must have them too.
 */
#include "ui/result/LostCupSign.h"

#include "foundation/audio/SoundManager.h"
#include "ui/result/DealLine.h"
#include "ui/result/ResultPopup.h"

namespace GameFlow {

COMPONENT(LostCupSign)

void LostCupSign::OnStart() {
    remark->SetText(DealLine(remarks));
    Skeleton& sign = logo->GetSkeleton();
    sign.Play(ResultPopup::DEFEAT_ANIMATION_APPEAR_NAME);
    sign.Queue(ResultPopup::DEFEAT_ANIMATION_IDLE_NAME, {.loop = true});
    SoundManager::Instance().PlayAudioWithKey("RESULT_LOSE");
}

}
