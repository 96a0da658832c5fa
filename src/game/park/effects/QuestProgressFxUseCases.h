#pragma once

#include "game/park/effects/ICurrencyRewardAnimation.h"

namespace game {

class GalvoraUISystem;
class GameplaySystem;
class ICurrencyRewardPointsService;
class ICurrencyRewardsService;
class IResourcesCacheService;
class MarketQuestsHelper;
class MarketSystem;
class MoneyVanSystem;

/// Flies a quest's progress from its place in the park to its card, whose bar climbs as the icons land.
class QuestProgressFxUseCases : public ICurrencyRewardAnimationEventsListener {
public:
    static void Describe(Type<QuestProgressFxUseCases>& type);

    /// While the park is covered, the progress of each quest adds up and waits.
    void ShowQuestProgressFx(const std::string& questId, double amount);

    /// Plays what has waited.
    void TryShowCache();

    void OnAnimationStarted(ICurrencyRewardAnimation& animation) override;
    void OnAnimationFragmentsReachesTarget(ICurrencyRewardAnimation& animation, int fragmentIndex) override;
    void OnAnimationFinished(ICurrencyRewardAnimation& animation) override {}

private:
    void Play(const std::string& questId, double amount);

    /// Empty for a quest that points at nothing in the park.
    Ref<Node> FindOrigin(const std::string& questId) const;
    Ref<Node> FindTicketOffice(const std::string& generatorId) const;
    void RefreshCard(const std::string& questId);

    Inject<ICurrencyRewardPointsService> _pointsService;
    Inject<ICurrencyRewardsService> _rewardsService;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<GameplaySystem> _gameplaySystem;
    Inject<IResourcesCacheService> _resourcesCache;
    Inject<MarketQuestsHelper> _questsHelper;
    Inject<MarketSystem> _marketSystem;
    Inject<MoneyVanSystem> _moneyVanSystem;
    std::optional<Map<std::string, double>> _cachedEffects; ///< Absent until an effect has had to wait.
};

} // namespace game
