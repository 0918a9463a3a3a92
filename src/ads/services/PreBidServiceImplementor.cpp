/*
 * Starts the bidder with the app id from PreBidSettings and reports success right afterwards,
 * without checking any result.
 */
#include "ads/services/PreBidServiceImplementor.h"

#include "ads/mediation/IPreBid.h"
#include "ads/services/PreBidSettings.h"
#include "foundation/CustomDebug.h"

namespace GameFlow {

void PreBidServiceImplementor::Initialize() {
    _preBid.Start(PreBidSettings::Instance().AppId, "max", CustomDebug::IsEnabled());
    OnServiceInitialized(*this, InitializationStatus::Success);
}

}
