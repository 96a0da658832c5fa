#pragma once

#include "game/park/effects/ICurrencyRewardAnimation.h"

namespace game {

class CurrencyRewardTargetsService;
class ICurrencyRewardPointsService;
class ICurrencyRewardsService;

/// A request for a flying reward.
struct CurrencyRewardCreateInfo {
    /// Ignores a count below 1.
    void SetForcedFragmentCount(int count);

    std::string CurrencyType;
    double Amount = 0;
    EAnimationType AnimationType = EAnimationType::Default;
    Ref<Node> Source; ///< An element of a menu, or an object of the park.
    Ref<Node> Target; ///< Empty for the currency's usual counter.
    bool ShouldFollowSource = false;
    Ref<ICurrencyRewardAnimationEventsListener> Listener;
    int ForcedFragmentCount = -1;
    bool HasForcedFragmentCount = false;
    bool IsAppearanceDelayed = false; ///< The caller has held the amount back from its counter already.
    bool AddGlobalListener = true;    ///< The counters climb as the icons land.
    bool ShowLabel = false;
};

/// Knows how many icons an amount deserves.
class CurrencyRewardAmountsService : public virtual Object {
public:
    /// No flight has more, whatever it deserves.
    static constexpr int MaxFragments = 25;

    int CalculateFragmentsCount(const std::string& currencyType, double amount) const;
};

/// Lets a reward fly to its counter. It changes no balance.
class CurrencyRewardsUseCases : public virtual Object {
public:
    using Listener = Ref<ICurrencyRewardAnimationEventsListener>;

    static void Describe(Type<CurrencyRewardsUseCases>& type);

    /// `onStarted` is called when the icons take off, and not at all when there is nothing to show.
    void ShowCurrencyReward(const CurrencyRewardCreateInfo& info, const Action<>& onStarted = {},
                            const Listener& listener = {});

    void ShowCurrencyReward(const std::string& currencyType, double amount, const Ref<Node>& source);
    void ShowCurrencyReward(const std::string& currencyType, const Ref<Node>& source, bool isAppearanceDelayed,
                            bool shouldFollowSource, const Action<>& onStarted, const Listener& listener,
                            bool addGlobalListener, double amount, bool showLabel);
    void ShowCurrencyRewardWithTarget(const std::string& currencyType, const Ref<Node>& source, const Ref<Node>& target,
                                      bool isAppearanceDelayed, bool shouldFollowSource, const Action<>& onStarted,
                                      const Listener& listener, double amount, bool addGlobalListener, bool showLabel);

private:
    Ref<ICurrencyRewardTarget> CreateTarget(const CurrencyRewardCreateInfo& info) const;
    int CountFragments(const CurrencyRewardCreateInfo& info) const;

    Inject<ICurrencyRewardsService> _rewardsService;
    Inject<ICurrencyRewardPointsService> _pointsService;
    Inject<CurrencyRewardTargetsService> _targetsService;
    Inject<CurrencyRewardAmountsService> _amountsService;
};

} // namespace game
