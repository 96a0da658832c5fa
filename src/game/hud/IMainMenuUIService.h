/*
 * The abstract boundary between the HUD and the features behind it. Callers ask whether an element
 * shows, fetch a model for its widget, and send the player's claims back through the same
 * interface. Everything is pure virtual and the models are only declared here, so including this
 * header doesn't pull in the features.
 */
#pragma once

#include "game/Game.h"

namespace game {

// Names are enough for the return types below. Code that calls a method on a model has to include
// that model's own header.
class IArcadeAccessWidgetUIModel;
class IEvolutionTrackUIModel;
class IGachaponAccessUIModel;
class IOrdersAccessWidgetUIModel;
class IQuestExtraRewardPopupUIModel;
class IQuestRotatingEventOfferWidgetUIModel;
class IQuestsBoardUIModel;
class ISeasonPassAccessWidgetUIModel;
class ISuperVideoOfferAccessWidgetUIModel;
class IWorldEvolutionTrackWidgetUIModel;
class IWeekdayEventMainMenuWidgetUIModel;

/// Decides what the HUD shows, makes the models of its widgets and claims its quests. It keeps nothing.
class IMainMenuUIService : public virtual Object {
public:
    // A new model on every call.
    virtual Ref<IGachaponAccessUIModel> GetGachaponAccessModel() const = 0;
    virtual Ref<IArcadeAccessWidgetUIModel> GetArcadeAccessModel() const = 0;
    virtual Ref<IEvolutionTrackUIModel> GetEvolutionTrackModel() const = 0;
    virtual Ref<IWorldEvolutionTrackWidgetUIModel> GetWorldEvolutionTrackModel() const = 0;
    virtual Ref<IQuestExtraRewardPopupUIModel> GetExtraRewardPopupModel() const = 0;
    virtual Ref<IQuestsBoardUIModel> GetQuestsBoardModel() const = 0;
    virtual Ref<ISeasonPassAccessWidgetUIModel> GetSeasonPassAccessWidgetUIModel() const = 0;
    virtual Ref<IOrdersAccessWidgetUIModel> GetOrdersAccessWidgetUIModel() const = 0;
    virtual Ref<ISuperVideoOfferAccessWidgetUIModel> GetSuperVideoOfferAccessWidgetUIModel() const = 0;
    virtual Ref<IQuestRotatingEventOfferWidgetUIModel> GetRotatingEventOfferModel() const = 0;
    virtual Ref<IWeekdayEventMainMenuWidgetUIModel> GetManagersEventWidgetUIModel() const = 0;
    // The odd one out in this group: it returns an id by value, not a model.
    virtual std::string GetWorldMapFocusEvolutionId() const = 0;

    // What shows.
    virtual bool ShouldShowManagersEventWidget() const = 0;
    // These queries are const and return a plain bool with no change notification, so a caller has
    // to ask again when it refreshes.
    virtual bool ShouldShowStellarPrestigeButton() const = 0;
    virtual bool ShouldShowQuestRotatingEventVipOfferButton() const = 0;
    virtual bool ShouldShowLabButton() const = 0;
    virtual bool ShouldShowCollectionsButton() const = 0;
    // Also read by VipCampaignRewardAlertCondition, so its answer affects a badge as well as a
    // button.
    virtual bool ShouldShowGeneratorManagers() const = 0;
    virtual bool ShouldShowGachaponElements() const = 0;
    virtual bool ShouldShowDailyPrizesButton() const = 0;
    virtual bool ShouldShowPermanentResearchesButton() const = 0;
    virtual bool ShouldShowPremiumResearchesButton() const = 0;
    virtual bool ShouldShowDiscoveryPoints() const = 0;
    virtual bool ShouldShowPrestigeCoins() const = 0;
    virtual bool ShouldShowMinigamesTickets() const = 0;
    virtual bool ShouldShowArcadeCenter() const = 0;
    virtual bool ShouldShowOrders() const = 0;
    virtual bool ShouldShowSuperVideoOffer() const = 0;
    virtual bool ShouldShowSeasonPass() const = 0;
    virtual bool ShouldShowBuildAlert() const = 0;
    virtual bool ShouldShowRoulette() const = 0;

    // The buttons of the quest boards.
    virtual void ClaimQuest(const std::string& questDynamicId, const Action<bool>& onQuestClaimed) = 0;
    // Unlike ClaimQuest, the claims from here on take no callback and return nothing, so the
    // caller gets no result from the call itself.
    virtual void ClaimExtraRewardQuest() = 0;
    virtual void ClaimQuestSetReward() = 0;
    virtual void ClaimRotatingEventQuest(const std::string& questId) = 0;
    virtual void ClaimAllRotatingEventQuests() = 0;
    // Takes the same kind of argument as ClaimRotatingEventQuest but leads the player to the quest
    // and claims nothing.
    virtual void NavigateToRotatingEventQuest(const std::string& questId) = 0;
};

} // namespace game
