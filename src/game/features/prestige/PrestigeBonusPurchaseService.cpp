/*
 * Finds the shop article that stands for a level of a bonus research and sells it for gems. The
 * research id picks a format, the level completes it, and the resulting id is looked up in the
 * static data; price, check and purchase all go through this one lookup. The level is passed in by
 * the caller and not kept here.
 */
#include "game/features/prestige/PrestigeBonusPurchaseService.h"

#include "engine/core/locale/Format.h"
#include "game/base/data/user/UserController.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/prestige/RotatingEventPrestigeConstants.h"
#include "game/features/store/GalvoraInGameAdapter.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

namespace {

using Constants = RotatingEventPrestigeConstants;

} // namespace

DESCRIBE(PrestigeBonusPurchaseService) {
    INJECT(_staticModel, _userController, _inGameAdapter, _premiumResearches);
}

int PrestigeBonusPurchaseService::GetGemsPriceForCurrentBonus(const std::string& researchId, int currentLevel) const {
    const Ref<GalvoraInGameStaticModel> article = FindArticle(researchId, currentLevel);
    // A level without an article gets -1 instead of a price.
    return article ? article->amount : NotForSale;
}

int PrestigeBonusPurchaseService::GetGemsPriceForNextBonus(const std::string& researchId, int currentLevel) const {
    // At level 2 this gives the price of level 3; past the last level there is no article, so the
    // answer is NotForSale.
    return GetGemsPriceForCurrentBonus(researchId, currentLevel + 1);
}

bool PrestigeBonusPurchaseService::CanPurchaseNextBonus(const std::string& researchId, int currentLevel) const {
    const int price = GetGemsPriceForNextBonus(researchId, currentLevel);
    // The first test must stay: NotForSale is -1, and a user with 0 gems would pass the comparison
    // with it.
    return price != NotForSale && _userController->GetResourceAmount(CurrencyIds::Gems) >= price;
}

void PrestigeBonusPurchaseService::PurchaseNextBonus(const std::string& researchId, int currentLevel,
                                                     const Action<>& onSuccess, const Action<>& onFail) {
    if (!CanPurchaseNextBonus(researchId, currentLevel)) {
        // Called before PurchaseNextBonus returns, and nothing has been bought.
        onFail();
        return;
    }
    const auto onBought = [this, researchId, onSuccess] {
        // The research is refreshed before onSuccess, so that the caller's code runs with the new
        // level taken in.
        _premiumResearches->RefreshResearch(researchId);
        onSuccess();
    };
    _inGameAdapter->Purchase(FindArticle(researchId, currentLevel + 1), {"STELLAR_PRESTIGE_MULTIPLIER"},
                             {this, onBought}, onFail);
}

Ref<GalvoraInGameStaticModel> PrestigeBonusPurchaseService::FindArticle(const std::string& researchId,
                                                                        int level) const {
    // Built once, on the first call. A further research sold this way needs its own entry here.
    static const Map<std::string, const char*> IdFormats = {
        {Constants::PRESTIGE_BONUS_MULTIPLIER_RESEARCH_ID, Constants::IN_GAME_BONUS_ID_FORMAT},
        {Constants::PRESTIGE_POINTS_MULTIPLIER_RESEARCH_ID, Constants::IN_GAME_POINTS_ID_FORMAT}};
    const std::string id = Format(IdFormats.GetOr(researchId, ""), level);
    // May be null, which the price methods turn into NotForSale.
    return _staticModel->inGames.GetOr(id).As<GalvoraInGameStaticModel>();
}

} // namespace game
