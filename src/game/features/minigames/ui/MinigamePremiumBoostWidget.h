/*
 * Declares the offer of a minigame's power-up in three parts: a model that supplies icon, text and
 * price, a listener that hears purchases, and the widget between them. The widget is built on the
 * model's interface and not on the concrete class, so another source of data can take its place.
 * The concrete model works from a minigame's controller and its rewards model, plus injected
 * services.
 */
#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
class Sprite;
}

namespace game {

class BuyButtonBasic;
class IAssetProvider;
class IMinigameController;
class IMinigameRewardsUIModel;
class IMinigamesSystem;
class IResourceUIModel;
class IResourcesUIService;

/// A minigame's power-up and its price.
class IMinigamePremiumBoostWidgetUIModel : public virtual Object {
public:
    virtual std::string MinigameTemplateId() const = 0;
    virtual std::string MinigameId() const = 0;
    virtual Ref<Sprite> BoostIcon() const = 0;
    virtual std::string BoosterInfo() const = 0;
    /// At least `NoPowerupCost` when there is none to buy.
    virtual Ref<IResourceUIModel> Cost() const = 0;
};

// Needs both the controller and the rewards model at construction. The services are injected and
// are not constructor arguments.
class MinigamePremiumBoostWidgetUIModel : public IMinigamePremiumBoostWidgetUIModel {
public:
    static void Describe(Type<MinigamePremiumBoostWidgetUIModel>& type);

    MinigamePremiumBoostWidgetUIModel(Ref<IMinigameController> minigame, Ref<IMinigameRewardsUIModel> rewards);

    std::string MinigameTemplateId() const override;
    std::string MinigameId() const override;
    Ref<Sprite> BoostIcon() const override;
    std::string BoosterInfo() const override;
    Ref<IResourceUIModel> Cost() const override;

private:
    Inject<IMinigamesSystem> _minigamesSystem;
    Inject<IResourcesUIService> _resourcesUIService;
    Inject<IAssetProvider> _assetProvider;
    // Held by Ref and not by Weak, so this model shares in keeping the minigame and its rewards
    // model alive.
    Ref<IMinigameController> _minigame;
    Ref<IMinigameRewardsUIModel> _rewards;
};

/// Hears its button.
class IMinigamePremiumBoostWidgetEventsListener : public virtual Object {
public:
    virtual void OnBuyMinigameBoosterButtonClicked(const std::string& minigameId) = 0;
    // Gets the price alone. Unlike the click above, it does not say which minigame the booster was
    // for.
    virtual void OnBuyMinigameBoosterWithoutResources(int costAmount) = 0;
};

/// Offers a minigame's power-up. For a minigame without one it hides.
class MinigamePremiumBoostWidget
    : public BaseWidgetOf<IMinigamePremiumBoostWidgetUIModel, IMinigamePremiumBoostWidgetEventsListener> {
public:
    static void Describe(Type<MinigamePremiumBoostWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;
    /// It is there only while there is one to buy.
    void TickInternal(float deltaTime) override;

private:
    Ref<Image> _boosterImage;
    Ref<Label> _boosterInfoLabel;
    Ref<BuyButtonBasic> _buyButton;
};

} // namespace game
