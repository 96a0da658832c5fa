/*
 * Declares the page that shows the event's quests with its level, progress and set reward. The
 * rows and the set's widget call back through the two listener interfaces, and the page turns
 * those calls into requests to the menu service. Two accessors let other code reach the progress
 * bar and a single quest's widget.
 */
#pragma once

#include "engine/tween/Tween.h"
#include "game/features/quests/ui/rows/IQuestWidgetUIModel.h"
#include "game/features/rotating_events/ui/hub/EventHubSubmenu.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubQuestsSubmenuUIModel.h"
#include "game/features/rotating_events/ui/hub/QuestSetRewardWidget.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class EventHubQuestsScrollerController;
class IQuestRotatingEventHubMenuUIService;
class QuestRotatingEventPrizesProgressBarWidget;
class QuestWidget;

/// The hub's page of quests.
class QuestRotatingEventHubQuestsSubmenu : public EventHubSubmenu<IQuestRotatingEventHubQuestsSubmenuUIModel>,
                                           public IQuestWidgetEventsListener,
                                           public IQuestSetRewardWidgetEventsListener {
public:
    static void Describe(Type<QuestRotatingEventHubQuestsSubmenu>& type);

    // Refers to the page's own widget, so the result must not be used after the page is gone.
    QuestRotatingEventPrizesProgressBarWidget& ProgressBarWidget() const;

    /// Empty unless its row is in sight.
    Ref<QuestWidget> GetQuestWidget(const std::string& questId) const;

    void OnClaimQuestButtonClicked(const std::string& questId) override;
    void OnQuestNavigationButtonClicked(const std::string& questId) override;
    void OnQuestPurchaseTierButtonClicked(const std::string& tierId) override;
    void OnClaimQuestSetRewardButtonClicked() override;

protected:
    void InitializeInternal() override;
    void RefreshInternal() override;
    Sequence ShowFirstTime() override;
    void PostHide() override;

private:
    // Held by interface, so the page does not depend on the service's concrete class.
    Inject<IQuestRotatingEventHubMenuUIService> _menuService;
    Ref<Label> _levelLabel;
    Ref<QuestRotatingEventPrizesProgressBarWidget> _progressBarWidget;
    Ref<QuestSetRewardWidget> _questSetRewardWidget;
    Ref<EventHubQuestsScrollerController> _scrollerController;
    // Passed to PlayFirstTimeAnimation; the default of zero asks for no wait.
    float _firstTimeShowDelay = 0; ///< In seconds.
};

} // namespace game
