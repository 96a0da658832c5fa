/*
 * Turns a request to show a reward into a flight of icons from a source node to a counter. The
 * overloads of `ShowCurrencyReward` narrow down to the one that takes a
 * `CurrencyRewardCreateInfo`; it builds both ends of the flight, asks the rewards service for an
 * animation, sets it up and plays it. The number of icons comes from a table of amounts, or from a
 * forced count, and is capped in either case. Nothing is kept between calls, so one request can't
 * affect the next.
 */
#include "game/park/effects/CurrencyRewardsUseCases.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/effects/CurrencyRewardPointsService.h"
#include "game/park/effects/CurrencyRewardTargetsService.h"
#include "game/park/effects/CurrencyRewardsService.h"

namespace game {

namespace {

/// The icons for amounts from `fromAmount` up to the next step.
struct FragmentsStep {
    // Inclusive: an amount of exactly 400 belongs to the step of 400.
    double fromAmount;
    int ofMoney;
    int ofOthers;
};

// Must run from the largest `fromAmount` to the smallest, because the search stops at the first
// step that the amount reaches. The last step starts at 0, so it catches any positive amount that
// the others let through.
constexpr FragmentsStep FragmentsSteps[] = {
    {2500, 20, 100}, {800, 17, 50}, {400, 15, 40}, {200, 12, 30}, {50, 10, 20}, {0, 7, 15},
};

} // namespace

// A rejected count leaves an earlier forced count in force.
void CurrencyRewardCreateInfo::SetForcedFragmentCount(int count) {
    if (count > 0) {
        ForcedFragmentCount = count;
        HasForcedFragmentCount = true;
    }
}

// The step gives an upper limit and the amount itself may lower it. 450 of money reaches the step
// of 400 and gets 15 icons, while 450 of another currency gets 40. An amount of 3 gets 3 icons,
// and 0.5 still gets 1 because the clamp starts there.
int CurrencyRewardAmountsService::CalculateFragmentsCount(const std::string& currencyType, double amount) const {
    for (const FragmentsStep& step : FragmentsSteps) {
        if (amount > 0 && amount >= step.fromAmount) {
            // A small amount flies as one icon for each unit.
            return std::clamp(ToInt(amount), 1, currencyType == CurrencyIds::Money ? step.ofMoney : step.ofOthers);
        }
    }
    // Reached only for an amount that is zero, negative or not a number.
    Debug::LogErrorFormat("Trying to calculate fragments for incorrect amount of {0} {1}.", amount, currencyType);
    return 0;
}

DESCRIBE(CurrencyRewardsUseCases) {
    INJECT(_rewardsService, _pointsService, _targetsService, _amountsService);
}

void CurrencyRewardsUseCases::ShowCurrencyReward(const CurrencyRewardCreateInfo& info, const Action<>& onStarted,
                                                 const Listener& listener) {
    // Written as a negation so that an amount that is not a number is turned away too.
    if (!(info.Amount > 0)) {
        return;
    }
    // The source is dereferenced here, so a request with a positive amount must have one. The
    // target, by contrast, may be left empty.
    const auto origin = _pointsService->CreateOriginPoint(_pointsService->ScopeOf(*info.Source), *info.Source);
    const auto target = CreateTarget(info);
    const auto animation =
        _rewardsService->CreateAnimation(info.CurrencyType, EnumName(info.AnimationType), info.AddGlobalListener);
    // Without an animation there is no flight, so `onStarted` stays silent.
    if (!animation) {
        return;
    }
    // The request's own listener and the one passed beside it both follow the flight, in this
    // order. They are added before `Play`, so that they are in place when the flight starts.
    for (const Listener& extraListener : {info.Listener, listener}) {
        if (extraListener) {
            animation->AddListener(extraListener);
        }
    }
    animation->SetIsAppearanceDelayed(info.IsAppearanceDelayed);
    animation->SetShouldFollowSource(info.ShouldFollowSource);
    animation->SetFragmentsCount(CountFragments(info));
    animation->Play(info.Amount, origin, target, info.ShowLabel);
    onStarted();
}

// The rest keeps the defaults of the request: the currency's usual counter, the global listener
// on, and no label.
void CurrencyRewardsUseCases::ShowCurrencyReward(const std::string& currencyType, double amount,
                                                 const Ref<Node>& source) {
    ShowCurrencyReward({.CurrencyType = currencyType, .Amount = amount, .Source = source});
}

// Mind the order of the last arguments: `addGlobalListener` precedes `amount` here but follows it
// in `ShowCurrencyRewardWithTarget`. A `bool` and a `double` convert into each other silently, so
// a swap would still compile.
void CurrencyRewardsUseCases::ShowCurrencyReward(const std::string& currencyType, const Ref<Node>& source,
                                                 bool isAppearanceDelayed, bool shouldFollowSource,
                                                 const Action<>& onStarted, const Listener& listener,
                                                 bool addGlobalListener, double amount, bool showLabel) {
    ShowCurrencyRewardWithTarget(currencyType, source, nullptr, isAppearanceDelayed, shouldFollowSource, onStarted,
                                 listener, amount, addGlobalListener, showLabel);
}

void CurrencyRewardsUseCases::ShowCurrencyRewardWithTarget(const std::string& currencyType, const Ref<Node>& source,
                                                           const Ref<Node>& target, bool isAppearanceDelayed,
                                                           bool shouldFollowSource, const Action<>& onStarted,
                                                           const Listener& listener, double amount,
                                                           bool addGlobalListener, bool showLabel) {
    // The animation type and the forced count aren't offered as parameters and keep their
    // defaults; a caller that needs them must fill in a request itself.
    const CurrencyRewardCreateInfo info{
        .CurrencyType = currencyType,
        .Amount = amount,
        .Source = source,
        .Target = target,
        .ShouldFollowSource = shouldFollowSource,
        .IsAppearanceDelayed = isAppearanceDelayed,
        .AddGlobalListener = addGlobalListener,
        .ShowLabel = showLabel,
    };
    ShowCurrencyReward(info, onStarted, listener);
}

// An explicit target wins over the currency's counter, and its scope is worked out from the node,
// as for the source.
Ref<ICurrencyRewardTarget> CurrencyRewardsUseCases::CreateTarget(const CurrencyRewardCreateInfo& info) const {
    if (!info.Target) {
        return _targetsService->FindTargetForCurrency(info.CurrencyType);
    }
    return _pointsService->CreateTargetPoint(_pointsService->ScopeOf(*info.Target), *info.Target);
}

// The cap also holds for a forced count. 200 of a currency other than money deserves 30 icons but
// flies with 25; money stays below the cap, since its largest step gives 20.
int CurrencyRewardsUseCases::CountFragments(const CurrencyRewardCreateInfo& info) const {
    const int count = info.HasForcedFragmentCount
                          ? info.ForcedFragmentCount
                          : _amountsService->CalculateFragmentsCount(info.CurrencyType, info.Amount);
    return std::min(count, CurrencyRewardAmountsService::MaxFragments);
}

} // namespace game
