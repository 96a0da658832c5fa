/*
 * Answers the menus by querying the bonus system and wrapping the matches as view models. The buy
 * check is passed to the use cases, so that the menus and the purchase itself follow one rule.
 */
#include "game/features/offers/premium_bonuses/IPremiumBonusesSystem.h"
#include "game/features/offers/premium_bonuses/PremiumBonusesUseCases.h"
#include "game/features/offers/premium_bonuses/ui/IPremiumBonusesUIService.h"
#include "game/features/offers/premium_bonuses/ui/PremiumBonusWidgetUIModel.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/UIServices.h"

namespace game {

class PremiumBonusesUIService : public IPremiumBonusesUIService {
public:
    static void Describe(Type<PremiumBonusesUIService>& type);

    List<Ref<IPremiumBonusWidgetUIModel>> GetPremiumBonuses(const std::string& generatorId) const override {
        // The bonus system has a controller for each row of the table, whether or not its ride is
        // in the market, so the ride has to be checked separately.
        if (!_marketSystem->FindController(generatorId)) {
            return {};
        }
        const auto isShown = [&](const IPremiumBonusController& bonus) {
            const Ref<IPremiumBonusStaticModel> record = bonus.Model()->StaticModel();
            // A bonus withdrawn from sale stays listed once it is unlocked; withdrawn and still
            // locked, it is left out.
            return record->GeneratorId() == generatorId && (record->IsForSale() || bonus.Model()->IsUnlocked());
        };
        // The filter captures generatorId by reference, which holds because Find applies it before
        // returning.
        return _premiumBonusesSystem->Find(isShown).Select(
            [this](const auto& bonus) -> Ref<IPremiumBonusWidgetUIModel> {
                return _container->Create<PremiumBonusWidgetUIModel>(bonus);
            });
    }

    bool CanBuyPremiumBonus(const std::string& premiumBonusId) const override {
        return _useCases->CanPurchasePremiumBonus(premiumBonusId);
    }

private:
    Inject<Container> _container;
    Inject<MarketSystem> _marketSystem;
    Inject<IPremiumBonusesSystem> _premiumBonusesSystem;
    Inject<PremiumBonusesUseCases> _useCases;
};

BIND_UI_SERVICE(IPremiumBonusesUIService, PremiumBonusesUIService);

DESCRIBE(PremiumBonusesUIService) {
    INJECT(_container, _marketSystem, _premiumBonusesSystem, _useCases);
}

} // namespace game
