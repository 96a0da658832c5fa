/*
 * Buys the bonus whose id is set in a field, through a method exposed in the component's
 * description.
 */
#include "game/base/kernel/diagnostics/Debug.h"
#include "game/features/offers/premium_bonuses/PremiumBonusesUseCases.h"
#include "game/features/offers/sales/GalvoraSalesSystem.h"

namespace game {

/// Lets a developer buy a bonus from a scene.
class PremiumBonusesShortcuts : public Component {
public:
    static void Describe(Type<PremiumBonusesShortcuts>& type);

    void Purchase() {
        // The use case repeats this check itself; asking here first is what lets a refusal reach
        // the log.
        if (_useCases->CanPurchasePremiumBonus(_bonusId)) {
            _useCases->PurchasePremiumBonus(_bonusId);
        } else {
            Debug::LogError("#PREMIUM BONUSES# Cannot purchase premium bonus");
        }
    }

private:
    Inject<PremiumBonusesUseCases> _useCases;
    std::string _bonusId;
};

DESCRIBE(PremiumBonusesShortcuts) {
    INJECT(_useCases);
    FIELDS(_bonusId);
    METHODS(Purchase);
}

} // namespace game
