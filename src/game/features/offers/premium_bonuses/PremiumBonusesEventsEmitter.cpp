/*
 * Turns the unlocking of a bonus into an effect on the ride it belongs to. The bonus record names
 * the ride and the kind of bonus, and the kind picks the one thing to update: a part of the ride's
 * view or a quest statistic.
 */
#include "game/features/offers/premium_bonuses/PremiumBonusesEventsEmitter.h"

#include "game/features/offers/premium_bonuses/IPremiumBonusesSystem.h"
#include "game/features/quests/QuestConstants.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/park/generators/views/GeneratorViewBase.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(PremiumBonusesEventsEmitter) {
    INJECT(_marketSystem);
}

void PremiumBonusesEventsEmitter::OnPremiumBonusUnlocked(const IPremiumBonusController& bonus) {
    const Ref<IPremiumBonusStaticModel> record = bonus.Model()->StaticModel();
    const std::string zone = record->GeneratorId();
    const std::optional<ePremiumBonus> kind = ParseEnum<ePremiumBonus>(record->BonusId());
    const Ref<GeneratorControllerBase> ride = _marketSystem->FindController(zone);
    // A BonusId that does not parse as ePremiumBonus, or a ride the market system does not find,
    // ends here with no effect.
    if (!kind || !ride) {
        return;
    }
    switch (*kind) {
    case ePremiumBonus::INCOME_BONUS:
        _marketSystem->FindView(zone)->RefreshTicketOffice();
        break;
    case ePremiumBonus::SPEED_BONUS:
        _marketSystem->FindView(zone)->RefreshPremiumBonusSpeedParticles();
        break;
    case ePremiumBonus::CAPACITY_BONUS:
        // Sends the capacity the ride's model reports now, not the value of the bonus.
        _marketSystem->SetStatistic(QuestConstants::GetBuildCabinStatistic(zone), ride->Model()->GetClientsCapacity());
        break;
    }
}

} // namespace game
