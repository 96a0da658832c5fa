/*
 * Prices purchases through the conversion service and carries them out by one of three routes.
 * Premium research is bought with a server call, local currencies are exchanged directly between
 * their controllers, and other gem purchases go through SpendGems, which pays first and then runs
 * a grant. Prices in gems come together in GetGemsFor, which fixes gems as the sink. The payment
 * and server routes finish in callbacks, so whatever these need is captured by value when the
 * purchase starts.
 */
#include "game/park/currencies/conversion/ConversorsUseCases.h"

#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/ResourceCalls.h"
#include "game/base/services/analytics/AnalyticsEvents.h"
#include "game/base/services/analytics/IAnalyticsProvider.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/features/figures/PremiumResearchesBackup.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/rewards/ui/IRewardsUIService.h"
#include "game/features/rotating_events/RotatingEventBaseController.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/SeasonPassPointsUseCases.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/currencies/SpendPremiumResourceAdapter.h"
#include "game/park/currencies/conversion/IConversorsService.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

namespace {

constexpr const char* Source = "CONVERSOR";
constexpr const char* ManagerTokens = "MANAGER_TOKENS";
// This key and the next serve twice: as the earn resource when the progress is priced, and as the
// label of what was bought when the gems are spent.
constexpr const char* SeasonPassProgress = "SEASON_PASS_PROGRESS";
constexpr const char* RotatingEventProgress = "ROTATING_EVENT_PROGRESS";

} // namespace

DESCRIBE(ConversorsUseCases) {
    INJECT(_currenciesSystem, _conversorsService, _spendPremiumAdapter, _managersSystem, _premiumResearchSystem,
           _premiumResearchesBackup, _callFactory, _marketSystem, _gemsProgress, _rewardsUIService, _seasonPassSystem,
           _seasonPassPoints, _rotatingEventsService, _analyticsProvider, _uiSystem);
}

int ConversorsUseCases::CalculatePremiumResearchConvertPrize(const std::string& researchId, int amount) const {
    const Ref<PremiumResearchStaticModel> research = _premiumResearchSystem->GetResearchStaticModel(researchId);
    // The price depends on the tier and not on the research itself: one of tier 2 is looked up as
    // PREMIUM_RESEARCH_TIER_2, so researches of the same tier cost the same.
    return GetGemsFor(fmt::format("PREMIUM_RESEARCH_TIER_{0}", research->tier), amount);
}

void ConversorsUseCases::ConvertPremiumResearch(const std::string& researchId, int amount,
                                                const Action<bool>& onComplete) {
    // Has to come before the call is made, so that the snapshot shows the state before the
    // purchase.
    _premiumResearchesBackup->TakeSnapshot();
    const int price = CalculatePremiumResearchConvertPrize(researchId, amount);
    // Runs after this method has returned, hence the copies. The captured price is the one sent
    // with the call, so the analytics event reports that sum even if a new calculation would
    // differ.
    const auto bought = [this, researchId, price, onComplete](CallBase& call) {
        _marketSystem->RefreshManagerViews();
        _gemsProgress->AddGemsSinkEvent(price, {Source, "PREMIUM_RESEARCH", researchId});
        // The completion runs before the rewards are shown, so what it does to the menus is done
        // by then.
        onComplete(true);
        _rewardsUIService->ShowRewards(call.As<CallGetPremiumResearch>().prizes);
    };

    const auto call = _callFactory->Create<CallGetPremiumResearch>();
    call->SetResearchId(researchId);
    call->SetResearchAmount(amount);
    call->SetCurrencyType(CurrencyIds::Gems);
    call->SetCurrencyAmount(price);
    // A failed call only reports false: no views are refreshed, no gems are recorded as spent and
    // no rewards are shown.
    call->Call({this, bought}, {this, [onComplete] { onComplete(false); }});
}

int ConversorsUseCases::CalculateResourceConvertPrize(const std::string& sinkId, const std::string& earnId,
                                                      int amount) const {
    return _conversorsService->GetAmountNeededToConvert(sinkId, earnId, static_cast<float>(amount));
}

void ConversorsUseCases::ConvertNonPremiumResources(const std::string& sinkId, const std::string& earnId, int amount,
                                                    const Action<const ConversionResult&>& onComplete) {
    const double price = CalculateResourceConvertPrize(sinkId, earnId, amount);
    const Ref<ICurrencyController> sink = _currenciesSystem->GetCurrencyController(sinkId);
    const Ref<ICurrencyController> earn = _currenciesSystem->GetCurrencyController(earnId);
    // Both controllers are checked before anything is spent. Without the check on the earn side,
    // the player could pay for a currency that cannot be credited.
    const bool isPaid = sink && earn && sink->SpendAmount(price, {Source, earnId});
    if (isPaid) {
        earn->AddAmount(amount, {Source, sinkId});
    }
    // Called on success and failure alike. After a failure the amounts are those that were asked
    // for, not ones that changed hands, so look at Success first.
    onComplete({isPaid, sinkId, earnId, price, static_cast<double>(amount)});
}

int ConversorsUseCases::GetGemsToPurchaseFragments(const std::string& managerId, int fragments) const {
    // The manager's rarity serves as the earn resource, so managers of the same rarity share one
    // price table. The manager has to exist, as the result of Find is used unchecked.
    return GetGemsFor(_managersSystem->Find(managerId)->Model()->StaticModel()->Rarity(), fragments);
}

// Prices each entry on its own and adds up the whole numbers. Two managers of one rarity lacking 3
// and 5 fragments are priced as 3 and as 5, not as 8, which can give another sum when the table is
// not proportional.
int ConversorsUseCases::CalculateConvertPrize(const Fragments& managerFragments, const Resources& resources) const {
    int price = 0;
    for (const auto& [managerId, fragments] : managerFragments) {
        price += GetGemsToPurchaseFragments(managerId, ToInt(fragments));
    }
    for (const auto& [resource, amount] : resources) {
        price += GetGemsFor(ResourceUtils::ToStaticId(resource), ToInt(amount));
    }
    return price;
}

void ConversorsUseCases::Convert(const Fragments& managerFragments, const Resources& resources,
                                 const Action<bool>& onComplete) {
    const int price = CalculateConvertPrize(managerFragments, resources);
    if (!CanAfford(price)) {
        return;
    }
    // Holds copies of both maps, because the payment may finish after the caller's maps are gone.
    // It always answers true, as these goods do not depend on an event that could end.
    const auto grant = [this, managerFragments, resources] {
        AddResources(managerFragments, resources);
        return true;
    };
    SpendGems(price, ManagerTokens, {this, grant}, onComplete);
}

// Gives the goods without taking payment. Convert runs it only once the gems are spent, and a
// direct caller has to settle the price itself.
void ConversorsUseCases::AddResources(const Fragments& managerFragments, const Resources& resources) {
    for (const auto& [managerId, fragments] : managerFragments) {
        _managersSystem->Find(managerId)->AddFragments(ToInt(fragments));
    }
    for (const auto& [resource, amount] : resources) {
        _currenciesSystem->Add(ResourceUtils::ToStaticId(resource), amount, {Source, ManagerTokens});
    }
}

int ConversorsUseCases::GetGemsNeededToReachNextSeasonPassReward() const {
    // A result of 0 also stands for no active season, so it does not by itself mean that the next
    // reward has been reached.
    if (!_seasonPassSystem->IsAnySeasonPassEventActive()) {
        return 0;
    }
    const Ref<ISeasonPassEventController> pass = _seasonPassSystem->GetCurrentSeasonPass();
    return pass ? GetGemsFor(SeasonPassProgress, pass->GetPointsToReachNextReward()) : 0;
}

void ConversorsUseCases::SpendGemsToReachNextSeasonPassReward(const Action<bool>& onComplete) {
    // A season that ends while the payment is under way still pays what has been reached in it.
    const auto reach = [this, offered = _seasonPassSystem->GetCurrentSeasonPass()](int gemsSpent) {
        const Ref<ISeasonPassEventController> current = _seasonPassSystem->GetCurrentSeasonPass();
        return ReachNextSeasonPassReward(current ? current : offered, gemsSpent);
    };
    // The price is fixed here, before the payment, while the points to give are read again when
    // the grant runs.
    BuyProgress(GetGemsNeededToReachNextSeasonPassReward(), SeasonPassProgress, {this, reach}, onComplete);
}

int ConversorsUseCases::GetGemsNeededToReachNextRotatingEventReward() const {
    const Ref<RotatingEventBaseController> event = _rotatingEventsService->eventController();
    // Needs both the flag and the controller, since the controller is used right after.
    if (!_rotatingEventsService->hasEvent() || !event) {
        return 0;
    }
    return GetGemsFor(RotatingEventProgress, ToInt(event->Progress->NextGoalProgressLeft()));
}

void ConversorsUseCases::SpendGemsToReachNextRotatingEventReward(const Action<bool>& onComplete) {
    // Binds no event at this point, unlike the season pass purchase: the grant looks up the
    // controller when it runs.
    BuyProgress(GetGemsNeededToReachNextRotatingEventReward(), RotatingEventProgress,
                {this, &ConversorsUseCases::ReachNextRotatingEventReward}, onComplete);
}

// Used for the season pass and the rotating event alike, so both are sent under the same event
// name and parameter names.
void ConversorsUseCases::SendReachNextSeasonPassRewardEvent(int gemsSpent, int pointsEarned, int tierBefore,
                                                            int tierAfter) {
    const Map<std::string, std::string> parameters = {
        {"gems_spent", std::to_string(gemsSpent)},
        {"spp_granted", std::to_string(pointsEarned)},
        {"tier_before", std::to_string(tierBefore)},
        {"tier_after", std::to_string(tierAfter)},
    };
    _analyticsProvider->SendEvent(DesignEvent("pass_levelskip_buy", parameters));
}

int ConversorsUseCases::GetGemsFor(const std::string& earnId, int amount) const {
    return CalculateResourceConvertPrize(CurrencyIds::Gems, earnId, amount);
}

bool ConversorsUseCases::CanAfford(int gems) const {
    return _currenciesSystem->GetPremiumCurrencyController(CurrencyIds::Gems)->CanAffordPremiumPrice(gems);
}

// Keeps the order of payment and goods: the grant runs only once the adapter reports the gems as
// spent, and its answer becomes the completion's. If the payment fails, the grant is not run and
// the completion hears false.
void ConversorsUseCases::SpendGems(int gems, const char* bought, const Grant& grant, const Action<bool>& onComplete) {
    const auto spent = [gems, grant, onComplete] { onComplete(grant(gems)); };
    const auto failed = [onComplete] { onComplete(false); };
    _spendPremiumAdapter->SpendGems(gems, {this, spent}, {this, failed}, Source, {Source, bought});
}

// Differs from Convert when gems are short: it opens the popup with the full price and still calls
// the completion, so a waiting menu gets an answer.
void ConversorsUseCases::BuyProgress(int gems, const char* progressKey, const Grant& grant,
                                     const Action<bool>& onComplete) {
    if (!CanAfford(gems)) {
        _uiSystem->Popups->ShowBuyTokensPopup(gems);
        onComplete(false);
        return;
    }
    SpendGems(gems, progressKey, grant, onComplete);
}

bool ConversorsUseCases::ReachNextSeasonPassReward(const Ref<ISeasonPassEventController>& pass, int gemsSpent) {
    if (!pass) {
        return false;
    }
    // Has to be read before the points are added, because adding them can move the reward index.
    // The event below reads the index again for the tier after.
    const int tierBefore = pass->Model()->GetCurrentRewardIndex();
    // Counts what is missing now, not when the price was set. If 40 points were priced and 10 were
    // earned during the payment, 30 are added here.
    const int points = pass->GetPointsToReachNextReward();
    _seasonPassPoints->AddPointsToSeasonPass(*pass, points, false, Source);
    SendReachNextSeasonPassRewardEvent(gemsSpent, points, tierBefore, pass->Model()->GetCurrentRewardIndex());
    return true;
}

bool ConversorsUseCases::ReachNextRotatingEventReward(int gemsSpent) {
    const Ref<RotatingEventBaseController> event = _rotatingEventsService->eventController();
    if (!event) {
        return false;
    }
    IRotatingEventsProgressSubController& progress = *event->Progress;
    // The goal and the progress left are both taken before the progress is added. Afterwards
    // NextGoal may be a later goal, and its remainder would be the wrong amount to report.
    const int goalBefore = progress.GetGoalIndex(progress.NextGoal());
    const double progressLeft = progress.NextGoalProgressLeft();
    _rotatingEventsService->AddPaidProgress(progressLeft);
    const int goalAfter = progress.GetGoalIndex(progress.NextGoal());
    SendReachNextSeasonPassRewardEvent(gemsSpent, ToInt(progressLeft), goalBefore - 1, goalAfter);
    return true;
}

} // namespace game
