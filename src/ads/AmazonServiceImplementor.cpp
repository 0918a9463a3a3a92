/*
 * Leaves an entry in the Journal as its whole start.
 */
#include "ads/AmazonServiceImplementor.h"

#include "engine/device/Journal.h"

namespace GameFlow {

void AmazonServiceImplementor::Initialize() const {
    engine::Journal::Write("amazon", "Initialize");
}

}
