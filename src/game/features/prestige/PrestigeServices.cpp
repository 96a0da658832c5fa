/*
 * Connects the prestige rules to the rest of the game through small adapters, one for each
 * interface. They read the tuning from the globals, the permission from the island's static model
 * and the bonuses from the premium researches; they also sell bonus levels through the shop and
 * pass news on to the ranking and the menus. The adapters hold only injected references, so each
 * answer reflects the systems behind them at the time of the call. The installer at the end
 * decides which class stands behind which interface.
 */
#include "engine/core/locale/Format.h"
#include "game/base/data/user/UserController.h"
#include "game/features/figures/PremiumResearchController.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/prestige/PrestigePorts.h"
#include "game/features/prestige/RotatingEventPrestigeConstants.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventDynamicModel.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ranking/IFakeRankingSystem.h"
#include "game/features/store/GalvoraInGameAdapter.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/hud/MainMenu.h"
#include "game/park/globals/IGlobalsSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

using Constants = RotatingEventPrestigeConstants;

/// Reads the tuning from the globals.
class PrestigeConstantsProvider : public IPrestigeConstantsProvider {
public:
    static void Describe(Type<PrestigeConstantsProvider>& type) { INJECT(_globals); }

    // The globals are asked at each call and nothing is kept here, so the formula uses whatever
    // value they hold at that moment.
    float PrestigePointsMultiplier() const override { return _globals->GetFloat("PRESTIGE_POINTS_MULTIPLIER"); }
    float MoneyPerPrestigePointDivisor() const override {
        return _globals->GetFloat("MONEY_PER_PRESTIGE_POINT_DIVISOR");
    }
    float MoneyPerPrestigePointExponent() const override {
        return _globals->GetFloat("MONEY_PER_PRESTIGE_POINT_EXPONENT");
    }

private:
    Inject<IGlobalsSystem> _globals;
};
REGISTER(PrestigeConstantsProvider);

/// Asks the island's record.
class PrestigeIslandConditionalService : public IPrestigeIslandConditionalService {
public:
    static void Describe(Type<PrestigeIslandConditionalService>& type) { INJECT(_marketSystem); }

    // The permission is part of the island's static model, so it depends on which island is
    // current and not on the player's progress there.
    bool CanCurrentIslandApplyPrestige() const override {
        return _marketSystem->CurrentIslandModel()->staticModel->allows_prestige;
    }

private:
    Inject<MarketSystem> _marketSystem;
};
REGISTER(PrestigeIslandConditionalService);

/// Reads the bonus from the premium researches.
class PrestigeMultiplierBonusService : public IPrestigeMultiplierBonusService {
public:
    static void Describe(Type<PrestigeMultiplierBonusService>& type) { INJECT(_premiumResearches, _rotatingEvents); }

    // Gives 0 when the research does not count, even if its controller exists. A maximum of 0
    // therefore does not mean that no levels can be bought.
    int GetMaxLevel(const std::string& bonusId) const override {
        const Ref<PremiumResearchController> research = FindCounting(bonusId);
        return research ? research->MaxLevel() : 0;
    }

    int GetCurrentLevel(const std::string& bonusId) const override {
        const Ref<PremiumResearchController> research = FindCounting(bonusId);
        return research ? research->CurrentLevel() : 0;
    }

    // False also when the research does not count at all, which leaves the first level open for
    // purchase.
    bool IsAtMaxLevel(const std::string& bonusId) const override {
        const Ref<PremiumResearchController> research = FindCounting(bonusId);
        return research && research->IsAtMaxLevel();
    }

    // Gives a factor, with 1 as the neutral value, so callers can multiply several of them without
    // a check for a missing research.
    double GetMultiplierBonus(const std::string& bonusId, bool nextLevel) const override {
        if (nextLevel) {
            const Ref<PremiumResearchController> research = _premiumResearches->FindController(bonusId);
            // A research that does not count yet is at level 0, so this asks for the bonus of
            // level 1. At level 2 it asks for level 3, and a bonus of 0.75 there gives 1.75.
            return research ? 1 + research->GetBonusInLevel(GetCurrentLevel(bonusId) + 1) : 1;
        }
        const Ref<PremiumResearchController> research = FindCounting(bonusId);
        return research ? _premiumResearches->GetCurrentLevelResearchMultiplier(research->Type()) : 1;
    }

    // Independent of the running event, since it describes the research and not what the player
    // has of it.
    float GetBonusValuePerLevel(const std::string& researchId) const override {
        const Ref<PremiumResearchController> research = _premiumResearches->FindController(researchId);
        return research ? research->BonusPerLevel() : 0;
    }

private:
    // The single place that decides whether a purchase still counts. A research bought for an
    // earlier event has another event id and gives null, which the methods above turn into level 0
    // or a factor of 1.
    Ref<PremiumResearchController> FindCounting(const std::string& bonusId) const {
        // Without an event there is no id to compare with, and the event controller must not be
        // read.
        if (!_rotatingEvents->hasEvent()) {
            return nullptr;
        }
        const Ref<PremiumResearchController> research = _premiumResearches->FindController(bonusId);
        const std::string& runningEventId = _rotatingEvents->eventController()->model->data->id;
        return research && research->IsActive() && research->EventID() == runningEventId ? research : nullptr;
    }

    Inject<PremiumResearchSystem> _premiumResearches;
    Inject<RotatingEventsService> _rotatingEvents;
};
REGISTER(PrestigeMultiplierBonusService);

/// Sells each level as an article of the shop.
class PrestigeBonusPurchaseService : public IPrestigeBonusPurchaseService {
public:
    static void Describe(Type<PrestigeBonusPurchaseService>& type) {
        INJECT(_staticModel, _userController, _inGameAdapter, _premiumResearches);
    }

    // Gives the price of the article for exactly the level passed in, or NotForSale when the shop
    // has none.
    int GetGemsPriceForCurrentBonus(const std::string& researchId, int currentLevel) const override {
        const Ref<GalvoraInGameStaticModel> article = FindArticle(researchId, currentLevel);
        return article ? article->amount : NotForSale;
    }

    int GetGemsPriceForNextBonus(const std::string& researchId, int currentLevel) const override {
        // The next level's price is the current price one level up: at level 2 this looks for the
        // article of level 3. Past the last article the answer is NotForSale.
        return GetGemsPriceForCurrentBonus(researchId, currentLevel + 1);
    }

    bool CanPurchaseNextBonus(const std::string& researchId, int currentLevel) const override {
        const int price = GetGemsPriceForNextBonus(researchId, currentLevel);
        // NotForSale has to be ruled out first, because it is -1 and any amount of gems would
        // cover it. Gems equal to the price are enough.
        return price != NotForSale && _userController->GetResourceAmount("gems") >= price;
    }

    void PurchaseNextBonus(const std::string& researchId, int currentLevel, const Action<>& onSuccess,
                           const Action<>& onFail) override {
        // Checked here too, so that a caller who skipped CanPurchaseNextBonus gets onFail. It also
        // makes sure there is an article to hand to the shop.
        if (!CanPurchaseNextBonus(researchId, currentLevel)) {
            onFail();
            return;
        }
        // Captures the id and the callback by value, because the parameters are references that
        // may be gone when the purchase ends. The refresh comes before onSuccess, so a callback
        // that reads the new level or multiplier runs after it.
        const auto onBought = [this, researchId, onSuccess] {
            _premiumResearches->RefreshResearch(researchId);
            onSuccess();
        };
        _inGameAdapter->Purchase(FindArticle(researchId, currentLevel + 1), {"STELLAR_PRESTIGE_MULTIPLIER"},
                                 {this, onBought}, onFail);
    }

private:
    // Builds the shop id from the research's own format and the level, then looks it up among the
    // static model's articles. Gives null when there is no such article. A further research needs
    // its format in this map before its levels can be sold.
    Ref<GalvoraInGameStaticModel> FindArticle(const std::string& researchId, int level) const {
        static const Map<std::string, const char*> IdFormats = {
            {Constants::PRESTIGE_BONUS_MULTIPLIER_RESEARCH_ID, Constants::IN_GAME_BONUS_ID_FORMAT},
            {Constants::PRESTIGE_POINTS_MULTIPLIER_RESEARCH_ID, Constants::IN_GAME_POINTS_ID_FORMAT}};
        const std::string id = Format(IdFormats.GetOr(researchId, ""), level);
        return _staticModel->inGames.GetOr(id).As<GalvoraInGameStaticModel>();
    }

    Inject<MarketGameStaticModel> _staticModel;
    Inject<UserController> _userController;
    Inject<GalvoraInGameAdapter> _inGameAdapter;
    Inject<PremiumResearchSystem> _premiumResearches;
};
REGISTER(PrestigeBonusPurchaseService);

/// Keeps the prestige menu, its button and the event's ranking up to date.
class PrestigeEventsEmitter : public IPrestigeEventsEmitter {
public:
    static void Describe(Type<PrestigeEventsEmitter>& type) { INJECT(_rotatingEvents, _uiSystem); }

    void OnPrestigePointsAdded(double points) override {
        // An event may have no ranking, or there may be no event; the button is refreshed in
        // either case.
        if (const Ref<IFakeRankingController> ranking = _rotatingEvents->rankingController()) {
            ranking->AddPoints(points);
        }
        _uiSystem->GetMainMenu().RefreshPrestigeButton();
    }

    // Called for each amount of money added on an island with prestige, so work put here runs
    // often.
    void OnPrestigePointsProgressRefreshed() override {
        _uiSystem->RefreshStellarPrestigeMenu();
        _uiSystem->GetMainMenu().RefreshPrestigeButton();
    }

private:
    Inject<RotatingEventsService> _rotatingEvents;
    Inject<GalvoraUISystem> _uiSystem;
};
REGISTER(PrestigeEventsEmitter);

// PrestigeService knows only the interfaces, so another implementation can be put in place by
// changing its line here.
void PrestigeServicesInstaller::InstallBindings(Container& container) {
    container.Bind<IPrestigeConstantsProvider>().To<PrestigeConstantsProvider>();
    container.Bind<IPrestigeIslandConditionalService>().To<PrestigeIslandConditionalService>();
    container.Bind<IPrestigeMultiplierBonusService>().To<PrestigeMultiplierBonusService>();
    container.Bind<IPrestigeBonusPurchaseService>().To<PrestigeBonusPurchaseService>();
    container.Bind<IPrestigeEventsEmitter>().To<PrestigeEventsEmitter>();
}

} // namespace game
