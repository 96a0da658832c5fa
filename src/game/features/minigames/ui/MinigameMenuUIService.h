/*
 * Declares what a minigame's frame may ask for, and the service that answers it. The frame gets
 * its data from GetMenuUIModel and sends the player's actions through the other calls, most of
 * which name the minigame by id. The service holds injected collaborators and no state of its own;
 * the claiming flag lives in the UI service.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IMessageBus;
class IMinigameMenuUIModel;
class IMinigamesSystem;
class IMinigamesUIService;
class MinigamesUseCases;
class TutorialSystem;
class WeekdayEventMinigameUseCases;

/// What the frame around a minigame asks and does.
class IMinigameMenuUIService : public virtual Object {
public:
    virtual bool IsClaimingReward() const = 0;
    virtual Ref<IMinigameMenuUIModel> GetMenuUIModel(const std::string& minigameId) const = 0;
    /// Loads it, and then claims a reward that is due.
    virtual void LaunchMinigame(const std::string& minigameId, const Action<>& onMinigameLaunched) = 0;
    virtual void PreHideMinigame() = 0;
    virtual void CloseMinigame() = 0;
    // Ignored when the id matches no current minigame.
    virtual void BuyPremiumBooster(const std::string& minigameId) = 0;
    // Does nothing while a claim is under way, so repeated calls do not start overlapping claims.
    virtual void TryClaimReward() = 0;
};

class MinigameMenuUIService : public IMinigameMenuUIService {
public:
    static void Describe(Type<MinigameMenuUIService>& type);

    bool IsClaimingReward() const override;
    Ref<IMinigameMenuUIModel> GetMenuUIModel(const std::string& minigameId) const override;
    void LaunchMinigame(const std::string& minigameId, const Action<>& onMinigameLaunched) override;
    void PreHideMinigame() override;
    void CloseMinigame() override;
    void BuyPremiumBooster(const std::string& minigameId) override;
    void TryClaimReward() override;

    /// Shows a minigame's rules once, unless a tutorial plays.
    void TryShowMinigameInfoMenu(const std::string& minigameId);

private:
    Inject<Container> _container;
    Inject<IMinigamesUIService> _uiService;
    Inject<IMinigamesSystem> _minigamesSystem;
    Inject<MinigamesUseCases> _useCases;
    Inject<WeekdayEventMinigameUseCases> _eventUseCases;
    Inject<IMessageBus> _messageBus;
    Inject<TutorialSystem> _tutorialSystem;
};

} // namespace game
