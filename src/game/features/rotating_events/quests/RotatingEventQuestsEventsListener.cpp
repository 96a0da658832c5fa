/*
 * Turns changes in the event's quests into refreshed menus, token animations, a bus message and
 * reported objectives. A claim arrives in two steps: first the tokens are shown, before the points
 * are added, and then OnQuestsClaimed refreshes the menus and reports, when the progress must
 * already include them. Quests are looked up again by id at each step, so the quests system has to
 * be up to date when it calls.
 */
#include "game/features/rotating_events/quests/RotatingEventQuestsEventsListener.h"

#include "engine/ui/RectTransform.h"
#include "game/base/data/variables/TestABUtils.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/server/game_events/BiGameEventUseCases.h"
#include "game/features/prestige/RotatingEventPrestigeConstants.h"
#include "game/features/rotating_events/RotatingEventEvents.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubMenu.h"
#include "game/hud/MainMenu.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/ui/GalvoraUISystem.h"

namespace game {

DESCRIBE(RotatingEventQuestsEventsListener) {
    INJECT(_rotatingEventQuestsSystem, _currencyRewardsUseCases, _uiSystem, _messageBus, _biGameEventUseCases,
           _rotatingEventsService);
}

void RotatingEventQuestsEventsListener::OnQuestProgressed(const std::string& questId, double newValue,
                                                          double oldValue) {
    RefreshRotatingEventUI();
    // A completed quest makes no more progress, so this is the step that has completed it.
    if (_rotatingEventQuestsSystem->CanBeClaimed(questId)) {
        _messageBus->Notify(RotatingEventQuestCompletedEvent{});
    }
}

void RotatingEventQuestsEventsListener::OnQuestClaimedBeforeAddingProgress(const std::string& questId, int points) {
    ShowTokens(points, FindQuestCard(questId));
}

void RotatingEventQuestsEventsListener::OnQuestsClaimedBeforeAddingProgress(int points) {
    // A claim of several quests has no single card to start from, so its tokens leave from the
    // board in the HUD.
    ShowTokens(points, _uiSystem->GetMainMenu().GetQuestRotatingEventBoardWidget().SourceTokens());
}

void RotatingEventQuestsEventsListener::OnQuestsClaimed(const List<std::string>& questIds, const List<int>& points) {
    _uiSystem->RefreshEventProgressMenus();
    RefreshRotatingEventUI();

    // Must be read after the points have been added, since what came before is found by
    // subtraction: with a progress of 150 after a claim worth 30, the event carries 30 and 120.
    const double progress = _rotatingEventsService->eventController()->Progress->CurrentProgress();
    // The two lists run in parallel: points[index] belongs to questIds[index]. Claimed quests must
    // still be found in the system here.
    for (int index = 0; index < questIds.Count(); ++index) {
        // The template's id and not the quest's own, which only tells its place among the quests
        // dealt for one event.
        const std::string& templateId = _rotatingEventQuestsSystem->Find(questIds[index])->Model()->QuestData().id;
        const double earned = points[index];
        _biGameEventUseCases->EnqueueUniqueObjectiveEvent(RotatingEventPrestigeConstants::EARN_POINTS_UNIQUE_OBJECTIVE,
                                                          {earned, progress - earned}, {templateId});
    }
}

void RotatingEventQuestsEventsListener::RefreshRotatingEventUI() {
    if (const auto hub = _uiSystem->FindVisibleMenu<QuestRotatingEventHubMenu>()) {
        // Quests count up with every visitor, which the other pages show only in a tab's badge.
        hub->IsShowing(QuestRotatingEventHubMenu::eSubmenu::QUESTS) ? hub->Refresh() : hub->RefreshAlerts();
    }
    // Checked apart from the hub and not as its alternative, so both are refreshed when both are
    // visible.
    if (MainMenu& hud = _uiSystem->GetMainMenu(); hud.IsVisible()) {
        hud.RefreshQuestRotatingEventBoard();
    }
}

Ref<Node> RotatingEventQuestsEventsListener::FindQuestCard(const std::string& questId) const {
    // An open hub is the only place searched, even when it has no card for the quest. The board in
    // the HUD is asked only while the hub is closed.
    const auto hub = _uiSystem->FindVisibleMenu<QuestRotatingEventHubMenu>();
    const Ref<QuestWidget> card =
        hub ? hub->GetQuestWidget(questId)
            : _uiSystem->GetMainMenu().GetQuestRotatingEventBoardWidget().GetQuestWidget(questId);
    return card ? Ref<Node>(card->GetNode()) : nullptr;
}

void RotatingEventQuestsEventsListener::ShowTokens(int points, const Ref<Node>& source) {
    // A null source is replaced by the UI container's node, so a quest without a visible card
    // still shows its tokens.
    _currencyRewardsUseCases->ShowCurrencyReward({
        .CurrencyType = "quest_event_tokens",
        .Amount = static_cast<double>(points),
        .AnimationType = TestABUtils::CarnivalRevamp() ? EAnimationType::Carnival : EAnimationType::Default,
        .Source = source ? source : Ref<Node>(_uiSystem->UIContainer().GetNode()),
    });
}

} // namespace game
