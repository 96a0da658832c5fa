// Not built yet: what the menus show of the premium bonuses. None can be bought.

#include "game/ui/facilities/premium_bonuses/IPremiumBonusesUIService.h"

#include "game/ui/core/installers/UIServices.h"

namespace game::ui {

namespace {

class PendingPremiumBonusesUIService : public IPremiumBonusesUIService {
public:
    bool CanBuyPremiumBonus(const std::string& bonusId) const override { return false; }
};

} // namespace

BIND_UI_SERVICE(IPremiumBonusesUIService, PendingPremiumBonusesUIService);

} // namespace game::ui
