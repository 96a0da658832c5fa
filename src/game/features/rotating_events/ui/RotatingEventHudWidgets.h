#pragma once

#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/features/rotating_events/ui/QuestRotatingEventBoardWidgetUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game {

/// Hears the preview of the reward for a set of the event's quests.
class IQuestSetPreviewWidgetEventsListener : public virtual Object {
public:
    virtual void OnClaimQuestSetRewardPreviewButtonClicked() = 0;
};

/// Hears the signpost to the event's prizes.
class IPrizeNavigationWidgetEventsListener : public virtual Object {
public:
    virtual void OnPrizeNavigationGoButtonClicked() = 0;
    virtual void OnPrizeNavigationClaimButtonClicked(const std::string& prizeId) = 0;
    virtual void OnPrizeNavigationClaimQuestsButtonClicked() = 0;
};

/// Hears the card of one of the event's quests.
class IQuestWidgetEventsListener : public virtual Object {
public:
    virtual void OnClaimQuestButtonClicked(const std::string& questId) = 0;
    virtual void OnQuestNavigationButtonClicked(const std::string& questId) = 0;
    virtual void OnQuestPurchaseTierButtonClicked(const std::string& tierId) = 0;
};

/// Hears everything on the event's board.
class IQuestRotatingEventBoardWidgetEventsListener : public IQuestSetPreviewWidgetEventsListener,
                                                     public IPrizeNavigationWidgetEventsListener,
                                                     public IQuestWidgetEventsListener {};

/// Hears the button of the event's offer.
class IQuestRotatingEventOfferWidgetEventsListener : public virtual Object {
public:
    virtual void OnQuestRotatingEventOfferButtonClicked() = 0;
};

/// The countdown that leads to the event's island.
class QuestRotatingEventAccessWidget : public BaseWidgetOf<IQuestRotatingEventAccessUIModel> {
public:
    bool IsVisible() const;
    void Show();
    void Hide();
};

// What the HUD shows on the event's island.
class QuestRotatingEventMainMenuWidget : public BaseWidgetOf<Object> {};
class QuestRotatingEventBoardWidget
    : public BaseWidgetOf<IQuestRotatingEventBoardWidgetUIModel, IQuestRotatingEventBoardWidgetEventsListener> {};
class QuestRotatingEventOfferWidget
    : public BaseWidgetOf<IQuestRotatingEventOfferWidgetUIModel, IQuestRotatingEventOfferWidgetEventsListener> {};

} // namespace game
