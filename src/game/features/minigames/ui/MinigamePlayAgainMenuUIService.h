/*
 * Declares the model and the service behind the popup that offers another round. The menu asks the
 * service for a model when it opens, reads the offer from it, and sends the player's choice back.
 * Leaving and playing on take no id, since they act on the open menus and on the minigame being
 * played.
 */
#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

class GalvoraUISystem;
class IMinigameRewardsUIModel;
class IMinigamesSystem;
class IMinigamesUIService;
class IProgressBarLabelModel;
class IResourceUIModel;
class IResourcesUIService;
class MinigameEventController;
class MinigamesTicketsUseCases;
class WeekdayEventMinigameUseCases;

/// The price of more tries, and the reward that they could win.
class IMinigamePlayAgainMenuUIModel : public virtual Object {
public:
    // The controller's own id, not its template's; the menu hands it to ShowMissingResourcesMenu.
    virtual std::string MinigameId() const = 0;
    virtual Ref<Sprite> Illustration() const = 0;
    // The general ticket price, which the menu puts on its play button.
    virtual Ref<IResourceUIModel> Cost() const = 0;
    /// The minigame's own tickets that the cost buys.
    virtual Ref<IResourceUIModel> Tries() const = 0;
    // The menu compares the collected count with the total here to decide whether a goal is left.
    virtual Ref<IMinigameRewardsUIModel> Rewards() const = 0;
    virtual double CurrentProgressAmount() const = 0;
    // Shown after the slash, and hidden by the menu once the rewards are all collected.
    virtual double MaxProgressAmount() const = 0;
};

class MinigamePlayAgainMenuUIModel : public IMinigamePlayAgainMenuUIModel {
public:
    static void Describe(Type<MinigamePlayAgainMenuUIModel>& type);

    // The event must not be null, because the getters use it unchecked. GetMenuUIModel makes sure
    // of that before it creates a model.
    explicit MinigamePlayAgainMenuUIModel(Ref<MinigameEventController> event);

    std::string MinigameId() const override;
    Ref<Sprite> Illustration() const override;
    Ref<IResourceUIModel> Cost() const override;
    Ref<IResourceUIModel> Tries() const override;
    Ref<IMinigameRewardsUIModel> Rewards() const override;
    double CurrentProgressAmount() const override;
    double MaxProgressAmount() const override;

    // Not part of the interface, so the menu, which holds the interface, cannot reach it.
    Ref<IProgressBarLabelModel> ProgressBarModel() const;

private:
    Inject<Container> _container;
    Inject<IMinigamesUIService> _uiService;
    Inject<IResourcesUIService> _resourcesUIService;
    Inject<MinigamesTicketsUseCases> _ticketsUseCases;
    Ref<MinigameEventController> _event;
};

/// Serves the player who has run out of tries.
class IMinigamePlayAgainMenuUIService : public virtual Object {
public:
    /// Nothing for a minigame without an event.
    virtual Ref<IMinigamePlayAgainMenuUIModel> GetMenuUIModel(const std::string& minigameId) const = 0;
    // Opens the ticket shop over the current menu instead of replacing it.
    virtual void ShowMissingResourcesMenu(const std::string& minigameId) = 0;
    /// Closes this menu and then the minigame's.
    virtual void ExitMinigame() = 0;
    /// Turns one general ticket into tries.
    virtual void PlayAgain() = 0;
};

class MinigamePlayAgainMenuUIService : public IMinigamePlayAgainMenuUIService {
public:
    static void Describe(Type<MinigamePlayAgainMenuUIService>& type);

    Ref<IMinigamePlayAgainMenuUIModel> GetMenuUIModel(const std::string& minigameId) const override;
    void ShowMissingResourcesMenu(const std::string& minigameId) override;
    void ExitMinigame() override;
    void PlayAgain() override;

private:
    Inject<Container> _container;
    Inject<GalvoraUISystem> _uiSystem;
    // Gives PlayAgain the minigame being played, whose currency decides what the general ticket
    // turns into.
    Inject<IMinigamesSystem> _minigamesSystem;
    Inject<MinigamesTicketsUseCases> _ticketsUseCases;
    Inject<WeekdayEventMinigameUseCases> _eventUseCases;
};

} // namespace game
