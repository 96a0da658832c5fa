/*
 * Promotes the quality seal to players who already own no ads, and fills in TimedOfferController
 * for its timed offer. Videos of one context are counted in the preferences, and when there are
 * enough of them the menu opens by itself.
 */
#include "game/features/offers/no_ads/QualitySealController.h"

#include "game/base/data/variables/TestABUtils.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/tutorials/TutorialSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "platform/device/Preferences.h"

namespace game {
namespace {

constexpr const char* AdsSeenKey = "QUALITY_SEAL_ADS_SEEN";
constexpr const char* CountedContext = "Investor";
constexpr int InvestorsBetweenShows = 10;

} // namespace

DESCRIBE(QualitySealController) {
    INJECT(_noAdsSale, _tutorialSystem, _uiSystem);
}

bool QualitySealController::HasCurrentIslandQualitySeal() const {
    // Owning the seal means that the island has its gates.
    return _marketSystem->HasCurrentIslandGates();
}

void QualitySealController::OnVideoShownSuccess(const std::string& context) {
    if (!TestABUtils::GoldenGatesPromote() || !_noAdsSale->SkipAds() || context != CountedContext) {
        return;
    }
    SetAdsSeen(AdsSeen() + 1);
    // The count goes back to zero only when the menu opens. If a tutorial is running at the tenth
    // video, the eleventh tries again.
    if (AdsSeen() >= InvestorsBetweenShows && CanShowSale()) {
        _uiSystem->ShowQualitySealMenu();
        SetAdsSeen(0);
    }
}

bool QualitySealController::CanShowSale() const {
    return !HasCurrentIslandQualitySeal() && !_tutorialSystem->IsAnyTutorialRunning();
}

int QualitySealController::AdsSeen() const {
    return platform::Preferences::GetInt(AdsSeenKey);
}

void QualitySealController::SetAdsSeen(int count) {
    platform::Preferences::SetInt(AdsSeenKey, count);
}

TimedOfferConfig QualitySealController::ReadConfig() const {
    const std::string text = Variable("x2_discount_config");
    // The discount settings come first; the purchase settings are used when those are empty.
    return TimedOfferConfig::Parse(text.empty() ? Variable("x2_purchase_config") : text, "gal_vora_quality_seal");
}

std::string QualitySealController::RegularInAppId() const {
    // Read from the current island, so the product changes with it.
    return CurrentIsland().quality_inapp;
}

} // namespace game
