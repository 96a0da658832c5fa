/*
 * Binds a premium bonuses system that finds no controller. FindFirst returns null without calling
 * the predicate, so a caller must not rely on it having run.
 */
#include "game/modules/offers/premium_bonuses/IPremiumBonusesSystem.h"

namespace game::modules {

namespace {

class PendingPremiumBonusesSystem : public IPremiumBonusesSystem {
public:
    Ref<IPremiumBonusController>
    FindFirst(const std::function<bool(const IPremiumBonusController&)>& predicate) const override {
        return nullptr;
    }
};

} // namespace

void PremiumBonusesModuleInstaller::InstallBindings(Container& container) {
    container.Bind<IPremiumBonusesSystem>().To<PendingPremiumBonusesSystem>();
}

} // namespace game::modules
