/*
 * Turns a ride's id into the world point for its income label. FindRide gets the controller, and
 * the position is then taken from that controller's view. The spawn service also uses FindRide to
 * get the model behind a label.
 */
#include "game/park/presentation/ProfitsWorldViewPositionService.h"

#include "engine/scene/Node.h"
#include "game/features/legendary_rides/slots/ITokenGeneratorSlotSystem.h"
#include "game/park/generators/controllers/GeneratorControllerToken.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/market/MarketSystem.h"

namespace game {

Ref<GeneratorControllerBase> FindRide(const std::string& shopId, const MarketSystem& market,
                                      const ITokenGeneratorSlotSystem& tokenSlots) {
    // The island's own rides come first, and the token slots are searched only when the market has
    // no match. The second search may also find nothing, so callers must check the result.
    if (const Ref<GeneratorControllerBase> controller = market.FindController(shopId)) {
        return controller;
    }
    return tokenSlots.FindGeneratorControllerToken(shopId);
}

DESCRIBE(ProfitsWorldViewPositionService) {
    INJECT(_marketSystem, _tokenSlots);
}

std::optional<Vec3> ProfitsWorldViewPositionService::GetPositionForProfitsWorldView(const std::string& shopId) const {
    const Ref<GeneratorControllerBase> ride = FindRide(shopId, *_marketSystem, *_tokenSlots);
    return ride ? ride->View()->GetProgressWidgetPosition() : Vec3(0);
}

} // namespace game
