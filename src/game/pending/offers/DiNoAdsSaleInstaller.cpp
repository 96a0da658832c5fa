// Not built yet: the offers of no ads, the quality seal and the general manager. None is on sale.

#include "game/features/offers/no_ads/DiNoAdsSaleInstaller.h"

#include "game/features/offers/no_ads/GeneralManagerController.h"
#include "game/features/offers/no_ads/NoAdsQualitySealComboController.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/offers/no_ads/QualitySealController.h"

namespace game {

// Lets the four offer controllers be bound and initialized while they stay idle: every yes-or-no
// question gets false, and what they are told about videos is not kept.
void NoAdsSaleController::Init() {}

// False means that ads are not skipped, so nothing here holds a caller back from showing them.
bool NoAdsSaleController::SkipAds() const {
    return false;
}

bool NoAdsSaleController::HasSeenEnoughAdsForNoAds() const {
    return false;
}

// videosWatched is dropped, so HasSeenEnoughAdsForNoAds() stays false after 0 videos or 1000.
void NoAdsSaleController::SyncAdsSeenStatistic(int videosWatched) {}

void NoAdsSaleController::Finish() {}

void QualitySealController::Initialize() {}

void QualitySealController::OnVideoShownSuccess(const std::string& context) {}

void GeneralManagerController::Initialize() {}

void NoAdsQualitySealComboController::Initialize() {}

// Binds the classes themselves, with no interface between, so users depend on these types
// directly.
void DiNoAdsSaleInstaller::InstallBindings(Container& container) {
    container.Bind<NoAdsSaleController>();
    container.Bind<QualitySealController>();
    container.Bind<GeneralManagerController>();
    container.Bind<NoAdsQualitySealComboController>();
}

bool NoAdsSaleController::ShouldShowOffer() const {
    return false;
}

bool QualitySealController::HasCurrentIslandQualitySeal() const {
    return false;
}

// Independent of the combo's discount below: neither asks the other.
bool GeneralManagerController::IsDiscountActive() const {
    return false;
}

bool NoAdsQualitySealComboController::IsDiscountActive() const {
    return false;
}

} // namespace game
