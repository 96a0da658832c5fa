/*
 * Decides which sections the shop can show, and lists the client sales it offers.
 * IsSectionAvailable first handles the sections with rules of their own, based on the island, the
 * running tests and other systems; the rest fall to IsUnlockedAndStocked, which asks for a table
 * row, met goals and something to sell. The limited offers are checked against the same list that
 * GetShopActiveClientSales returns, so section and contents agree. Nothing is cached here, so an
 * answer holds for the moment of the call.
 */
#include "game/features/shop/ShopAvailability.h"

#include "game/base/data/sales/SaleDynamicModel.h"
#include "game/base/data/store/InAppStaticModel.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/boosters/drafts/GalvoraDraftBoostersDraftController.h"
#include "game/features/inventory/GalvoraItemStaticModel.h"
#include "game/features/inventory/GalvoraItemType.h"
#include "game/features/offers/no_ads/NoAdsSaleController.h"
#include "game/features/offers/sales/ClientSaleService.h"
#include "game/features/offers/sales/ClientSaleViewRotationService.h"
#include "game/features/offers/sales/SaleService.h"
#include "game/features/offers/sales/SaleStaticModel.h"
#include "game/features/offers/season_sales/GalvoraSeasonSaleEventListener.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/shop/IShopUIService.h"
#include "game/features/shop/ShopSectionsStaticModel.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/hud/IMainMenuUIService.h"
#include "game/park/generators/controllers/GeneratorControllerPremium.h"
#include "game/park/generators/model/GeneratorModelPremium.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/menus/MenuPages.h"

namespace game {

DESCRIBE(ShopAvailability) {
    INJECT(_clientSaleService, _saleRotation, _boostersDraft, _staticModelProvider, _seasonSales, _mainMenuUIService,
           _seasonPassSystem, _gameStaticModel, _marketSystem, _noAdsSaleController, _saleService);
}

bool ShopAvailability::IsSectionAvailable(eShopSection section) const {
    const bool isAtEvent = _marketSystem->IsCurrentIslandEventIsland();
    switch (section) {
    case eShopSection::LIMITED_OFFERS:
    case eShopSection::BOOSTERS:
        return !isAtEvent && IsUnlockedAndStocked(section);
    case eShopSection::GACHA:
        // Having reached the evolution once is enough by itself, even if the section's row is
        // missing or its goals are unmet. With the statistic at 0, the row decides. Neither helps
        // on an event island or under NewFTUE.
        return !isAtEvent && !TestABUtils::NewFTUE() &&
               (_marketSystem->GetStatistic("REACH_EVOLUTION_MAIN") > 0 || IsUnlockedAndStocked(section));
    case eShopSection::DISCOVERY_POINTS:
        return _mainMenuUIService->ShouldShowDiscoveryPoints();
    case eShopSection::MINIGAMES_TICKETS:
        return _mainMenuUIService->ShouldShowMinigamesTickets();
    case eShopSection::GACHAPON_TICKETS:
        return _mainMenuUIService->ShouldShowGachaponElements();
    case eShopSection::RESOURCES_TEST_MANAGERS:
        return false;
    case eShopSection::TIME_WARP_MONEY_AUTO:
        return true;
    case eShopSection::MANAGERS:
        return !isAtEvent && _mainMenuUIService->ShouldShowGeneratorManagers();
    case eShopSection::VIKING_RIDE:
        return IsVikingRideOnSale();
    case eShopSection::SEASON_PASS:
        return !isAtEvent && _seasonPassSystem->IsAnySeasonPassEventActive();
    // The counterpart of MANAGERS: the same unlock, but on an event island and only with the
    // revamp, so the two sections can't both be available.
    case eShopSection::EVENT_MANAGERS:
        return isAtEvent && TestABUtils::CarnivalRevamp() && _mainMenuUIService->ShouldShowGeneratorManagers();
    case eShopSection::ROTATING_EVENTS:
        return isAtEvent && TestABUtils::CarnivalRevamp();
    // Sections that land here, such as NO_ADS, follow their table row on normal and event islands
    // alike.
    default:
        return IsUnlockedAndStocked(section);
    }
}

bool ShopAvailability::IsUnlockedAndStocked(eShopSection section) const {
    const Ref<ShopSectionsStaticModel> row = _gameStaticModel->GetShopSectionStaticModelB(EnumName(section));
    // The row is tested first because the next check dereferences it; a section without a row is
    // unavailable.
    return row && MeetsShopSectionRequirements(*row) && SectionHasElementsAvailable(section);
}

bool ShopAvailability::MeetsShopSectionRequirements(const ShopSectionsStaticModel& section) const {
    // Parameters and goals pair up by index, and a surplus in the longer list is ignored. A
    // statistic of 9 fails a goal of 10, while 10 meets it. With no pairs the section counts as
    // unlocked.
    for (int index = 0; index < std::min(section.unlockParameters.Count(), section.unlockGoals.Count()); ++index) {
        if (_marketSystem->GetStatistic(section.unlockParameters[index]) < section.unlockGoals[index]) {
            return false;
        }
    }
    return true;
}

bool ShopAvailability::SectionHasElementsAvailable(eShopSection section) const {
    switch (section) {
    case eShopSection::NO_ADS:
        return !_noAdsSaleController->SkipAds();
    case eShopSection::LIMITED_OFFERS:
        // One source is enough: a client sale that the shop would list, a current sale of the sale
        // service, or a season sale.
        return !GetShopActiveClientSales().IsEmpty() || _saleService->GetCurrentActiveSale() ||
               _seasonSales->IsAnySaleActive();
    case eShopSection::BOOSTERS:
        return HasBoosters();
    // Other sections have no stock check, so their row and goals alone decide.
    default:
        return true;
    }
}

bool ShopAvailability::HasBoosters() const {
    const auto hasBooster = [this](const Ref<GalvoraInGameStaticModel>& article) {
        return _staticModelProvider->GetBooster(article->item) != nullptr;
    };
    // The item type isn't enough for a time warp: its item must also carry a positive time. An
    // ordinary booster needs an entry among the static boosters instead.
    const auto hasTime = [this](const auto& article) {
        return _gameStaticModel->GetItem(article->item)->timeAmount > 0;
    };
    return !_boostersDraft->GetCandidateIngames().IsEmpty() ||
           _gameStaticModel->FindIngamesByItemType(GalvoraItemType::Booster.Id).Any(hasBooster) ||
           _gameStaticModel->FindIngamesByItemType(GalvoraItemType::TimeWarp.Id).Any(hasTime);
}

// A ride that has been purchased but not yet built is still among the unbuilt ones, so the
// purchase is checked separately. The section goes once no unbuilt ride is left to buy.
bool ShopAvailability::IsVikingRideOnSale() const {
    return _marketSystem->GetGeneratorsPremiumNotBuiltInCurrentIsland().Any(
        [](const auto& ride) { return !ride->Model()->IsPurchased(); });
}

List<Ref<SaleStaticModel>> ShopAvailability::GetShopActiveClientSales() const {
    // The sale's first in-app decides its category; the others aren't looked at.
    const auto isListed = [this](const Ref<SaleStaticModel>& sale) {
        return _gameStaticModel->GetInApp(sale->in_apps.First())->category_id == COMMON_SALE_CATEGORY_INDEX;
    };
    // Without the new monetization the active sales are listed with no limit per tier.
    if (!TestABUtils::NewMonetization()) {
        return _clientSaleService->GetActiveClientSales().Where(isListed);
    }
    List<Ref<SaleStaticModel>> sales;
    for (const auto& [tier, salesOfTier] : _saleRotation->GetSalesForEachTier()) {
        // Filtering comes before the cut, so that unlisted sales don't use up places. Were the
        // limit 2 and the tier's sales an unlisted one, then A, B and C, the shop would get A and
        // B; cutting first would leave just A.
        List<Ref<SaleStaticModel>> listed = salesOfTier.Where(isListed);
        // The minimum keeps Resize from lengthening a short list with empty references.
        listed.Resize(std::min(listed.Count(), MAX_CLIENT_SALES_IN_SHOP_PER_TIER));
        sales.AddRange(listed);
    }
    return sales;
}

} // namespace game
