#pragma once

#include "game/park/currencies/eResource.h"

namespace game {

class CallFactory;
class GalvoraUISystem;
class GemsProgressUseCases;
class IAnalyticsProvider;
class IConversorsService;
class ICurrenciesSystem;
class IGeneratorManagersSystem;
class IRewardsUIService;
class ISeasonPassEventController;
class ISeasonPassEventSystem;
class MarketSystem;
class PremiumResearchesBackup;
class PremiumResearchSystem;
class RotatingEventsService;
class SeasonPassPointsUseCases;
class SpendPremiumResourceAdapter;

/// How the exchange of one local currency for another has ended.
struct ConversionResult {
    bool Success = false;
    std::string SinkResourceId;
    std::string EarnResourceId;
    double SinkAmount = 0;
    double EarnAmount = 0;
};

/// Prices and performs what the menus let the player buy by conversion. A completion hears whether it was bought.
class ConversorsUseCases : public virtual Object {
public:
    using Fragments = Map<std::string, double>; ///< By the manager's id.
    using Resources = Map<eResource, double>;

    static void Describe(Type<ConversorsUseCases>& type);

    // Tokens of a premium research, for gems. The caller has looked at the balance.
    int CalculatePremiumResearchConvertPrize(const std::string& researchId, int amount = 1) const;
    void ConvertPremiumResearch(const std::string& researchId, int amount = 1, const Action<bool>& onComplete = {});

    // One local currency for another. The amount is the one to get.
    int CalculateResourceConvertPrize(const std::string& sinkId, const std::string& earnId, int amount = 1) const;
    void ConvertNonPremiumResources(const std::string& sinkId, const std::string& earnId, int amount = 1,
                                    const Action<const ConversionResult&>& onComplete = {});

    // The managers' fragments and the resources that the player lacks, for gems.
    int GetGemsToPurchaseFragments(const std::string& managerId, int fragments) const;
    int CalculateConvertPrize(const Fragments& managerFragments, const Resources& resources) const;

    /// Does not call the completion when the player lacks the gems.
    void Convert(const Fragments& managerFragments, const Resources& resources, const Action<bool>& onComplete = {});
    void AddResources(const Fragments& managerFragments, const Resources& resources);

    // The progress to the next reward of the season pass or the rotating event, for gems.
    int GetGemsNeededToReachNextSeasonPassReward() const;
    void SpendGemsToReachNextSeasonPassReward(const Action<bool>& onComplete = {});
    int GetGemsNeededToReachNextRotatingEventReward() const;
    void SpendGemsToReachNextRotatingEventReward(const Action<bool>& onComplete = {});
    void SendReachNextSeasonPassRewardEvent(int gemsSpent, int pointsEarned, int tierBefore, int tierAfter);

private:
    /// Gives what the gems have bought, and answers whether there was still anything to give.
    using Grant = Callback<bool(int gemsSpent)>;

    int GetGemsFor(const std::string& earnId, int amount) const;
    bool CanAfford(int gems) const;
    void SpendGems(int gems, const char* bought, const Grant& grant, const Action<bool>& onComplete);

    /// Offers the shop to a player who lacks the gems.
    void BuyProgress(int gems, const char* progressKey, const Grant& grant, const Action<bool>& onComplete);
    bool ReachNextSeasonPassReward(const Ref<ISeasonPassEventController>& pass, int gemsSpent);
    bool ReachNextRotatingEventReward(int gemsSpent);

    Inject<ICurrenciesSystem> _currenciesSystem;
    Inject<IConversorsService> _conversorsService;
    Inject<SpendPremiumResourceAdapter> _spendPremiumAdapter;
    Inject<IGeneratorManagersSystem> _managersSystem;
    Inject<PremiumResearchSystem> _premiumResearchSystem;
    Inject<PremiumResearchesBackup> _premiumResearchesBackup;
    Inject<CallFactory> _callFactory;
    Inject<MarketSystem> _marketSystem;
    Inject<GemsProgressUseCases> _gemsProgress;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<SeasonPassPointsUseCases> _seasonPassPoints;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<IAnalyticsProvider> _analyticsProvider;
    Inject<GalvoraUISystem> _uiSystem;
};

/// Binds the purchases by conversion.
struct ConversorsUseCasesInstaller {
    static void InstallBindings(Container& container) { container.Bind<ConversorsUseCases>(); }
};

} // namespace game
