/*
 * Hands out a quest's rewards and shows them flying from its card. ObtainRewards walks two
 * separate lists: gems in the server's list are shown and reported, while the client's list is
 * added to the currencies here. Season points take a path of their own through the season pass. A
 * second class shows progress on a quest, and the installer at the end binds both to their
 * interfaces.
 */
#include "engine/ui/RectTransform.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/features/quests/CurrentQuestModel.h"
#include "game/features/quests/IQuestRewardsService.h"
#include "game/features/quests/MarketQuestStaticModel.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/SeasonPassBonusUseCase.h"
#include "game/features/season_pass/SeasonPassPointsUseCases.h"
#include "game/hud/MainMenu.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/park/effects/QuestProgressFxUseCases.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

/// Pays quests in the park's currencies.
class QuestRewardsService : public IQuestRewardsService {
public:
    static void Describe(Type<QuestRewardsService>& type);

    void ObtainRewards(const MarketQuestStaticModel& quest, const CurrentQuestModel& current) override {
        // The two lists are independent, so a quest may have entries in either or both.
        ShowServerRewards(quest, current);
        for (int index = 0; index < quest.clientRewardResource.Count(); ++index) {
            PayClientReward(quest, current, index);
        }
    }

private:
    void ShowServerRewards(const MarketQuestStaticModel& quest, const CurrentQuestModel& current);
    void PayClientReward(const MarketQuestStaticModel& quest, const CurrentQuestModel& current, int index);
    void ClaimSeasonPoints(int points, const std::string& templateId);
    void Show(eResource resource, double amount, const CurrentQuestModel& current);

    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<CurrencyRewardsUseCases> _currencyRewards;
    Inject<SeasonPassPointsUseCases> _seasonPassPoints;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<GemsProgressUseCases> _gemsProgress;
};

DESCRIBE(QuestRewardsService) {
    INJECT(_currenciesSystem, _currencyRewards, _seasonPassPoints, _uiSystem, _gemsProgress);
}

void QuestRewardsService::ShowServerRewards(const MarketQuestStaticModel& quest, const CurrentQuestModel& current) {
    // Resources and amounts are parallel lists, and the walk ends with the shorter one.
    for (int index = 0; quest.reward_resource.HasIndex(index) && quest.reward_amount.HasIndex(index); ++index) {
        // Other resources in this list get neither an effect nor a report here.
        if (quest.reward_resource[index] != QuestConstants::RESOURCE_GEMS) {
            continue;
        }
        const int gems = quest.reward_amount[index];
        // Only the effect is played and the gain reported; no currency is added on this path,
        // unlike in PayClientReward.
        Show(eResource::GEMS, gems, current);
        _gemsProgress->ReportGain(eGainHardCoinSource::QUEST, quest.id, gems);
    }
}

void QuestRewardsService::PayClientReward(const MarketQuestStaticModel& quest, const CurrentQuestModel& current,
                                          int index) {
    // Adds the currency before its effect is shown. Capturing by reference works because the
    // lambda is called only within this method.
    const auto pay = [&](eResource resource, double amount) {
        // Only money carries the "QUEST" label; discovery points and tickets go in as "UNDEFINED".
        // The quest's id is passed along for every resource.
        const char* source = resource == eResource::MONEY ? "QUEST" : "UNDEFINED";
        _currenciesSystem->Add(ResourceUtils::ToStaticId(resource), amount, {"QUEST", quest.id}, {},
                               /*skipEventProgressCheck=*/false, source);
        Show(resource, amount, current);
    };
    // Compared by text with the names in QuestConstants. A name without a branch below, gems
    // included, pays nothing and raises no error.
    const std::string& reward = quest.clientRewardResource[index];
    const int amount = quest.GetClientResourceRewardAmount(index);
    if (reward == QuestConstants::VIP_MONEY_REWARD) {
        // The template's amount is ignored here: the prize comes from the current quest.
        pay(eResource::MONEY, current.moneyPrize);
    } else if (reward == QuestConstants::RESOURCE_MONEY) {
        pay(eResource::MONEY, amount);
    } else if (reward == QuestConstants::RESOURCE_DISCOVERY_POINTS) {
        pay(eResource::DISCOVERY_POINTS, amount);
    } else if (reward == QuestConstants::RESOURCE_GACHAPON_TICKETS) {
        pay(eResource::GACHAPON_TICKETS, amount);
    } else if (reward == QuestConstants::RESOURCE_SEASON_PASS) {
        // Bypasses pay, so the points neither go through the currencies system nor call Show.
        ClaimSeasonPoints(amount, quest.id);
    }
}

void QuestRewardsService::ClaimSeasonPoints(int points, const std::string& templateId) {
    // The test group decides between points with a particle effect, added to the cache, and points
    // added directly without it.
    if (TestABUtils::SeasonPassRevamp()) {
        _seasonPassPoints->AddPointsToCurrentSeasonPassWithParticle(points, /*addToCache=*/true, templateId);
    } else {
        _seasonPassPoints->AddPointsToCurrentSeasonPass(points, /*addToCache=*/false, templateId);
    }
}

void QuestRewardsService::Show(eResource resource, double amount, const CurrentQuestModel& current) {
    // The card may be absent, in which case the effect starts from the UI container, so a reward
    // is shown either way.
    const Ref<Node> card = _uiSystem->GetMainMenu().GetQuestWidgetPosition(current.currentQuestId);
    _currencyRewards->ShowCurrencyReward(ResourceUtils::ToStaticId(resource), amount,
                                         card ? *card : _uiSystem->UIContainer().GetNode());
}

/// Flies a quest's progress to its card.
class QuestsEventsEmitter : public IQuestsEventsEmitter {
public:
    static void Describe(Type<QuestsEventsEmitter>& type) { INJECT(_progressFx, _uiSystem); }

    void OnQuestProgressed(const CurrentQuestModel& current, double progress) override {
        _progressFx->ShowQuestProgressFx(current.currentQuestId, progress);
        // The menu is refreshed only while it is visible, so that the progress just made appears
        // in it.
        if (const Ref<MarketMenu> seasonPass = _uiSystem->FindVisibleMenu("SeasonPassMenu")) {
            seasonPass->Refresh();
        }
    }

private:
    Inject<QuestProgressFxUseCases> _progressFx;
    Inject<GalvoraUISystem> _uiSystem;
};
REGISTER(QuestsEventsEmitter);

// Both classes are defined in this source file alone, so the bindings have to be made here and
// callers reach them through the interfaces.
void QuestsGameInstaller::InstallBindings(Container& container) {
    container.Bind<IQuestRewardsService>().To<QuestRewardsService>();
    container.Bind<IQuestsEventsEmitter>().To<QuestsEventsEmitter>();
}

} // namespace game
