#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

class IProgressBarLabelModel;
class IQuestRelatedRotatingEventUIService;
class IRotatingEventQuestsSystem;
class IQuestWidgetUIModel;
class IQuestSetRewardWidgetUIModel;
class IPrizeUIModel;
class RotatingEventsService;

/// The quests on the event's board.
class IEventQuestBoardWidgetUIModel : public virtual Object {
public:
    enum class eState { INPROGRESS, COOLDOWN, COMPLETED };

    virtual eState State() const = 0;
    virtual List<Ref<IQuestWidgetUIModel>> Quests() const = 0;
    virtual int TimeUntilNextQuests() const = 0;
};

ENUM_NAMES(IEventQuestBoardWidgetUIModel::eState, INPROGRESS, COOLDOWN, COMPLETED);

/// What completing the set of quests brings.
class IQuestSetPreviewWidgetUIModel : public virtual Object {
public:
    enum class eState { RIDE, PROGRESS, CLAIMABLE };

    virtual eState State() const = 0;
    virtual Ref<Sprite> RideIcon() const = 0;
    virtual Ref<IQuestSetRewardWidgetUIModel> QuestSetRewardModel() const = 0;
};

ENUM_NAMES(IQuestSetPreviewWidgetUIModel::eState, RIDE, PROGRESS, CLAIMABLE);

/// The prize that the board points to.
class IPrizeNavigationWidgetUIModel : public virtual Object {
public:
    enum class eState { CLAIMABLE, INPROGRESS, CLAIM_QUESTS };

    virtual eState State() const = 0;
    virtual Ref<IPrizeUIModel> PrizeModel() const = 0;
};

ENUM_NAMES(IPrizeNavigationWidgetUIModel::eState, CLAIMABLE, INPROGRESS, CLAIM_QUESTS);

/// The HUD's board on the island of a quest event.
class IQuestRotatingEventBoardWidgetUIModel : public virtual Object {
public:
    virtual int TimeLeft() const = 0;
    virtual std::string RideName() const = 0;
    virtual Ref<IProgressBarLabelModel> ProgressBarModel() const = 0;
    virtual Ref<IQuestSetPreviewWidgetUIModel> QuestSetPreviewModel() const = 0;
    virtual Ref<IPrizeNavigationWidgetUIModel> PrizeNavigationModel() const = 0;
    virtual Ref<IEventQuestBoardWidgetUIModel> EventQuestBoardModel() const = 0;
};

/// The picture on the HUD's offer of the event's pass.
class IQuestRotatingEventOfferWidgetUIModel : public virtual Object {
public:
    virtual Ref<Sprite> EventIcon() const = 0;
};

/// The active quests that have not been claimed.
class EventQuestBoardWidgetUIModel : public IEventQuestBoardWidgetUIModel {
public:
    static void Describe(Type<EventQuestBoardWidgetUIModel>& type);

    eState State() const override;
    List<Ref<IQuestWidgetUIModel>> Quests() const override;
    int TimeUntilNextQuests() const override;

private:
    Inject<Container> _diContainer;
    Inject<IRotatingEventQuestsSystem> _questsSystem;
};

/// The event's ride, until the set's reward can be claimed.
class QuestSetPreviewWidgetUIModel : public IQuestSetPreviewWidgetUIModel {
public:
    static void Describe(Type<QuestSetPreviewWidgetUIModel>& type);

    eState State() const override;
    Ref<Sprite> RideIcon() const override;
    Ref<IQuestSetRewardWidgetUIModel> QuestSetRewardModel() const override;

private:
    Inject<Container> _diContainer;
    Inject<IQuestRelatedRotatingEventUIService> _eventUIService;
};

/// The first prize that waits to be claimed, or else the first of all.
class PrizeNavigationWidgetUIModel : public IPrizeNavigationWidgetUIModel {
public:
    static void Describe(Type<PrizeNavigationWidgetUIModel>& type);

    eState State() const override;
    Ref<IPrizeUIModel> PrizeModel() const override;

private:
    Inject<Container> _diContainer;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<IRotatingEventQuestsSystem> _questsSystem;
    Inject<IQuestRelatedRotatingEventUIService> _eventUIService;
};

/// The board of the running event.
class QuestRotatingEventBoardWidgetUIModel : public IQuestRotatingEventBoardWidgetUIModel {
public:
    static void Describe(Type<QuestRotatingEventBoardWidgetUIModel>& type);

    int TimeLeft() const override;
    std::string RideName() const override;
    Ref<IProgressBarLabelModel> ProgressBarModel() const override;
    Ref<IQuestSetPreviewWidgetUIModel> QuestSetPreviewModel() const override;
    Ref<IPrizeNavigationWidgetUIModel> PrizeNavigationModel() const override;
    Ref<IEventQuestBoardWidgetUIModel> EventQuestBoardModel() const override;

private:
    Inject<Container> _diContainer;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<IQuestRelatedRotatingEventUIService> _eventUIService;
};

/// The ride that the running event rewards.
class QuestRotatingEventOfferWidgetUIModel : public IQuestRotatingEventOfferWidgetUIModel {
public:
    static void Describe(Type<QuestRotatingEventOfferWidgetUIModel>& type);

    Ref<Sprite> EventIcon() const override;

private:
    Inject<IQuestRelatedRotatingEventUIService> _eventUIService;
};

} // namespace game
