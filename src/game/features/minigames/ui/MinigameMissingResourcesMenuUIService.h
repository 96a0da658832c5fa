/*
 * Declares the data and the actions behind the ticket shop popup. The service creates a model for
 * a minigame id, the menu reads it, and a purchase goes back to the service by the pack's own id.
 * The model serves a minigame with no event too, so its callers need not check for one first.
 */
#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

class GalvoraUISystem;
class IInGameUIModel;
class IMinigameRankingListWidgetUIModel;
class IShopUIService;
class MinigameEventController;
class MinigamesUISettings;
class WeekdayEventMinigameUseCases;

/// The packs of tickets, and how long there is left to use them.
class IMinigameMissingResourcesMenuUIModel : public virtual Object {
public:
    virtual Ref<IMinigameRankingListWidgetUIModel> RankingList() const = 0;
    // At most three packs, in the order in which the shop service returns them.
    virtual List<Ref<IInGameUIModel>> InGameResourceModels() const = 0;
    // Null when there is no event.
    virtual Ref<Sprite> MinigameIcon() const = 0;
    // Zero when there is no event, so the countdown always has a number to format.
    virtual int TimeLeft() const = 0;
    virtual bool HasRanking() const = 0;
};

class MinigameMissingResourcesMenuUIModel : public IMinigameMissingResourcesMenuUIModel {
public:
    static void Describe(Type<MinigameMissingResourcesMenuUIModel>& type);

    /// The event may be empty.
    explicit MinigameMissingResourcesMenuUIModel(Ref<MinigameEventController> event);

    Ref<IMinigameRankingListWidgetUIModel> RankingList() const override;
    List<Ref<IInGameUIModel>> InGameResourceModels() const override;
    Ref<Sprite> MinigameIcon() const override;
    int TimeLeft() const override;
    // While this is false, the menu hides the ranking widget and does not call RankingList.
    bool HasRanking() const override { return false; }

    /// The template's id.
    std::string MinigameId() const;

private:
    Inject<IShopUIService> _shopUIService;
    Inject<MinigamesUISettings> _uiSettings;
    // May be null for the model's whole life, so a new getter that reads it must test it first, as
    // TimeLeft does.
    Ref<MinigameEventController> _event;
};

/// Sells tickets to the player who has none left.
class IMinigameMissingResourcesMenuUIService : public virtual Object {
public:
    virtual Ref<IMinigameMissingResourcesMenuUIModel> GetMenuUIModel(const std::string& minigameId) const = 0;
    /// The menu closes once the pack is bought.
    virtual void PurchaseInGame(const std::string& inGameId) = 0;
};

class MinigameMissingResourcesMenuUIService : public IMinigameMissingResourcesMenuUIService {
public:
    static void Describe(Type<MinigameMissingResourcesMenuUIService>& type);

    Ref<IMinigameMissingResourcesMenuUIModel> GetMenuUIModel(const std::string& minigameId) const override;
    void PurchaseInGame(const std::string& inGameId) override;

private:
    Inject<Container> _container;
    Inject<IShopUIService> _shopUIService;
    // Needed after a purchase, to find the popup and close it.
    Inject<GalvoraUISystem> _uiSystem;
    Inject<WeekdayEventMinigameUseCases> _eventUseCases;
};

} // namespace game
