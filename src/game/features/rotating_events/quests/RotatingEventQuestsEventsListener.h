/*
 * Declares one handler for each step in the life of a quest, from activation to claim. Apart from
 * its injected services it keeps no state, so the handlers can only work with their arguments and
 * with what those services say at that moment.
 */
#pragma once

#include "game/features/rotating_events/quests/IRotatingEventQuestsEventsListener.h"

namespace game {

class BiGameEventUseCases;
class CurrencyRewardsUseCases;
class GalvoraUISystem;
class IMessageBus;
class IRotatingEventQuestsSystem;
class RotatingEventsService;

/// Refreshes what shows the event's quests, lets their points fly to the bar, and reports each claim.
class RotatingEventQuestsEventsListener : public IRotatingEventQuestsEventsListener {
public:
    static void Describe(Type<RotatingEventQuestsEventsListener>& type);

    // Activating a quest moves no points, so a redraw is all it takes.
    void OnQuestActivated(const std::string& questId) override { RefreshRotatingEventUI(); }
    void OnQuestProgressed(const std::string& questId, double newValue, double oldValue) override;
    // Empty because OnQuestProgressed already announces the completion; a notification here as
    // well could send it twice.
    void OnQuestCompleted(const std::string& questId) override {}
    void OnDailyQuestsRemoved() override { RefreshRotatingEventUI(); }

    void OnQuestClaimedBeforeAddingProgress(const std::string& questId, int points) override;
    // A single claim is a batch of one, so both kinds are refreshed and reported by the same code.
    void OnQuestClaimed(const std::string& questId, int points) override { OnQuestsClaimed({questId}, {points}); }
    void OnQuestsClaimedBeforeAddingProgress(int points) override;
    void OnQuestsClaimed(const List<std::string>& questIds, const List<int>& points) override;

private:
    void RefreshRotatingEventUI();
    // Null when the hub or board that was searched has no card for the quest; ShowTokens accepts
    // that.
    Ref<Node> FindQuestCard(const std::string& questId) const;

    /// From the middle of the screen when there is no source.
    void ShowTokens(int points, const Ref<Node>& source);

    Inject<IRotatingEventQuestsSystem> _rotatingEventQuestsSystem;
    Inject<CurrencyRewardsUseCases> _currencyRewardsUseCases;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IMessageBus> _messageBus;
    Inject<BiGameEventUseCases> _biGameEventUseCases;
    Inject<RotatingEventsService> _rotatingEventsService;
};

} // namespace game
