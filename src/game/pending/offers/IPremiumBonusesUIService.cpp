// Not built yet: what the menus show of the premium bonuses. None can be bought.

#include "game/features/offers/premium_bonuses/ui/IPremiumBonusesUIService.h"

#include "game/ui/UIServices.h"

namespace game {

namespace {

class PendingPremiumBonusesUIService : public IPremiumBonusesUIService {
public:
    bool CanBuyPremiumBonus(const std::string& bonusId) const override { return false; }
};

} // namespace

BIND_UI_SERVICE(IPremiumBonusesUIService, PendingPremiumBonusesUIService);

} // namespace game
