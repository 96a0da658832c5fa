// Models that show the HUD's event widgets without an event.
#pragma once

#include "game/features/rotating_events/ui/hud/QuestRotatingEventBoardWidgetUIModel.h"

namespace engine {
// Sprite is held through Ref below, so its name is enough and its header stays out.
class Sprite;
} // namespace engine

namespace game {

class IPrizeUIModel;
class IProgressBarLabelModel;
class IQuestSetRewardWidgetUIModel;
class IQuestWidgetUIModel;

// Answers from public fields, so a preview picks the look of the quest set by assigning them; no
// getter derives or checks anything.
class TestQuestSetPreviewWidgetUIModel : public IQuestSetPreviewWidgetUIModel {
public:
    eState State() const override { return state; }
    Ref<Sprite> RideIcon() const override { return rideIcon; }
    Ref<IQuestSetRewardWidgetUIModel> QuestSetRewardModel() const override { return questSetRewardModel; }

    // The empty braces give the state the value zero, so a fresh model has a defined state before
    // a preview sets one.
    eState state{};
    Ref<Sprite> rideIcon;
    Ref<IQuestSetRewardWidgetUIModel> questSetRewardModel;
};

// The state and the prize are set separately: changing one does not adjust the other, so a preview
// must keep the pair consistent.
class TestPrizeNavigationWidgetUIModel : public IPrizeNavigationWidgetUIModel {
public:
    eState State() const override { return state; }
    Ref<IPrizeUIModel> PrizeModel() const override { return prizeModel; }

    eState state{};
    Ref<IPrizeUIModel> prizeModel;
};

class TestEventQuestBoardWidgetUIModel : public IEventQuestBoardWidgetUIModel {
public:
    eState State() const override { return state; }
    List<Ref<IQuestWidgetUIModel>> Quests() const override { return quests; }
    int TimeUntilNextQuests() const override { return timeUntilNextQuests; }

    eState state{};
    List<Ref<IQuestWidgetUIModel>> quests;
    // A plain stored number that nothing here counts down, so the preview shows the same time
    // until code assigns another.
    int timeUntilNextQuests = 0;
};

// Root of the board: the last three fields take the set preview, prize and quest models above,
// which can be filled in separately and then attached.
class TestQuestRotatingEventBoardWidgetUIModel : public IQuestRotatingEventBoardWidgetUIModel {
public:
    int TimeLeft() const override { return timeLeft; }
    std::string RideName() const override { return rideName; }
    Ref<IProgressBarLabelModel> ProgressBarModel() const override { return progressBarModel; }
    Ref<IQuestSetPreviewWidgetUIModel> QuestSetPreviewModel() const override { return questSetPreviewModel; }
    Ref<IPrizeNavigationWidgetUIModel> PrizeNavigationModel() const override { return prizeNavigationModel; }
    Ref<IEventQuestBoardWidgetUIModel> EventQuestBoardModel() const override { return eventQuestBoardModel; }

    int timeLeft = 0;
    std::string rideName;
    Ref<IProgressBarLabelModel> progressBarModel;
    Ref<IQuestSetPreviewWidgetUIModel> questSetPreviewModel;
    Ref<IPrizeNavigationWidgetUIModel> prizeNavigationModel;
    Ref<IEventQuestBoardWidgetUIModel> eventQuestBoardModel;
};

class TestQuestRotatingEventOfferWidgetUIModel : public IQuestRotatingEventOfferWidgetUIModel {
public:
    Ref<Sprite> EventIcon() const override { return eventIcon; }

    Ref<Sprite> eventIcon;
};

} // namespace game
