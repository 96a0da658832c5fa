/*
 * Declares the read-only view that a minigame's frame draws from, and a class that implements it.
 * The model is built around one event controller, gets its container and UI service by injection,
 * and answers through const getters. The progress bars, rewards, tickets and boost come back as
 * further models behind interfaces, so the frame needs no concrete classes for them.
 */
#pragma once

#include "game/Game.h"

namespace game {

class IMinigamePremiumBoostWidgetUIModel;
class IMinigameRewardsUIModel;
class IMinigamesUIService;
class IProgressBarLabelModel;
class IResourceUIModel;
class ITicketsTrackerWidgetUIModel;
class MinigameEventController;

/// What the frame around a minigame shows.
class IMinigameMenuUIModel : public virtual Object {
public:
    virtual std::string MinigameTemplateId() const = 0;
    virtual std::string MinigameId() const = 0;
    virtual std::string Name() const = 0;
    /// The minigames have no ranking, so these two are fixed.
    virtual int Rank() const = 0;
    virtual int Position() const = 0;
    virtual Ref<IProgressBarLabelModel> ProgresBarModel() const = 0;
    virtual Ref<IProgressBarLabelModel> ProgresBarResetModel() const = 0;
    virtual Ref<IMinigameRewardsUIModel> Rewards() const = 0;
    virtual Ref<ITicketsTrackerWidgetUIModel> GeneralTicketsTracker() const = 0;
    virtual Ref<IResourceUIModel> SpecificTicketsResourceModel() const = 0;
    virtual Ref<IMinigamePremiumBoostWidgetUIModel> PremiumBoostModel() const = 0;
};

class MinigameMenuUIModel : public IMinigameMenuUIModel {
public:
    static void Describe(Type<MinigameMenuUIModel>& type);

    explicit MinigameMenuUIModel(Ref<MinigameEventController> event);

    // The constructor receives just the event, so set-up that needs an injected member belongs in
    // this hook.
    void OnInject() override;

    std::string MinigameTemplateId() const override;
    std::string MinigameId() const override;
    std::string Name() const override;
    int Rank() const override { return 0; }
    int Position() const override { return 1; }
    Ref<IProgressBarLabelModel> ProgresBarModel() const override;
    Ref<IProgressBarLabelModel> ProgresBarResetModel() const override;
    Ref<IMinigameRewardsUIModel> Rewards() const override;
    Ref<ITicketsTrackerWidgetUIModel> GeneralTicketsTracker() const override;
    Ref<IResourceUIModel> SpecificTicketsResourceModel() const override;
    Ref<IMinigamePremiumBoostWidgetUIModel> PremiumBoostModel() const override;

private:
    Inject<Container> _container;
    Inject<IMinigamesUIService> _uiService;
    // Given at construction and without a setter here: another minigame needs another model, which
    // MinigameMenuUIService::GetMenuUIModel creates.
    Ref<MinigameEventController> _event;
    Ref<IMinigameRewardsUIModel> _rewards;
};

} // namespace game
