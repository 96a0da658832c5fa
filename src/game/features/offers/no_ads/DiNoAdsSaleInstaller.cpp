/*
 * Registers the offer controllers with the container, marked eager so that they do not wait for a
 * first request.
 */
#include "game/features/offers/no_ads/DiNoAdsSaleInstaller.h"

#include "game/features/offers/no_ads/GeneralManagerController.h"
#include "game/features/offers/no_ads/NoAdsQualitySealComboController.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/offers/no_ads/QualitySealController.h"

namespace game {

void DiNoAdsSaleInstaller::InstallBindings(Container& container) {
    // The quality seal and the combo below both have this controller injected, so its binding must
    // stay.
    container.Bind<NoAdsSaleController>().Eager();
    container.Bind<QualitySealController>().Eager();
    container.Bind<GeneralManagerController>().Eager();
    container.Bind<NoAdsQualitySealComboController>().Eager();
}

} // namespace game
