/*
 * Exposes AddCurrency, which takes no arguments, as a described method that passes the currency,
 * amount and source node from the component's described fields to ShowCurrencyReward of the
 * injected use cases.
 */
#include "engine/scene/Node.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"

namespace game {

/// Lets a developer try a flying reward out.
class CurrencyRewardShortcuts : public Component {
public:
    static void Describe(Type<CurrencyRewardShortcuts>& type);

    void AddCurrency() { _useCases->ShowCurrencyReward(_currencyType, _amount, _source); }

private:
    Inject<CurrencyRewardsUseCases> _useCases;
    std::string _currencyType;
    double _amount = 0;
    Ref<Node> _source;
};

DESCRIBE(CurrencyRewardShortcuts) {
    INJECT(_useCases);
    FIELDS(_currencyType, _amount, _source);
    METHODS(AddCurrency);
}

} // namespace game
