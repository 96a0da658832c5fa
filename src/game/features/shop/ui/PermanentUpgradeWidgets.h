/*
 * Declares the family of widgets for lasting purchases. The base draws price and ownership and
 * leaves two things to its children: how to refresh and what a tap buys. One branch reads a
 * product and a research from its fields, the other asks a virtual Offer() about the current
 * island. The manager and the seal differ in their controller, their context and the extra parts
 * they draw.
 */
#pragma once

#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
}

namespace game {

class GalvoraButton;
class GalvoraUISystem;
class GeneralManagerController;
class IGalvoraInAppPurchaseAdapter;
class InAppStaticModel;
class IRewardsUIService;
class IShopUIService;
class IslandStaticModel;
class MarketSystem;
class PremiumResearchSystem;
class QualitySealController;
class RotatingEventsService;
struct OfferTakingResult;

/// A lasting purchase in the shop, which turns into a tick once it is owned.
class OwnableShopWidget : public BaseWidget {
public:
    static void Describe(Type<OwnableShopWidget>& type);

    // Called from outside to redraw, and by the purchase callbacks once a purchase is through.
    virtual void Refresh() = 0;

protected:
    void SubscribeToEventsInternal() override;
    virtual void OnBuyButtonClicked() = 0;
    // Works for products known by id alone; the caller decides what counts as owned.
    void ShowOffer(const std::string& inAppId, bool isOwned);

    Inject<IShopUIService> _shopUIService;
    Inject<PremiumResearchSystem> _premiumResearchSystem;

private:
    Ref<Label> _priceLabel;
    Ref<GalvoraButton> _buyButton;
    Ref<Node> _normalLayout;
    Ref<Node> _purchasedLayout;
};

/// One that its prefab names: a product, and the premium research that it grants.
class PermanentUpgradeShopWidget : public OwnableShopWidget {
public:
    static void Describe(Type<PermanentUpgradeShopWidget>& type);

    void Refresh() override;

protected:
    void OnBuyButtonClicked() override;

private:
    std::string _inAppId;
    std::string _premiumResearchId;
};

/// One that each island has of its own.
class IslandUpgradeShopWidget : public OwnableShopWidget {
public:
    static void Describe(Type<IslandUpgradeShopWidget>& type);

protected:
    // May return null where the island has no such product; Refresh has to check this before it
    // shows the offer or leaves the button in reach.
    virtual Ref<InAppStaticModel> Offer() const = 0;
    // Passed along with the purchase to tell which widget it came from.
    virtual std::string Context() const = 0;

    void OnBuyButtonClicked() override;
    const IslandStaticModel& Island() const;
    void ShowIslandOffer(const std::string& name, const std::string& icon, bool isOwned);

    Inject<GalvoraUISystem> _uiSystem;
    Inject<MarketSystem> _marketSystem;

private:
    // Runs after the store has reported a purchase, with the id remembered from the tap.
    void OnBought(const std::string& inAppId, const OfferTakingResult& result);

    Inject<IGalvoraInAppPurchaseAdapter> _inAppAdapter;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<RotatingEventsService> _rotatingEventsService;
    Ref<Label> _nameLabel;
    Ref<Label> _parkLabel;
    Ref<Image> _mainIcon;
};

class GeneralManagerShopWidget : public IslandUpgradeShopWidget {
public:
    static void Describe(Type<GeneralManagerShopWidget>& type);

    /// It hides on an island that has no manager.
    void Refresh() override;

protected:
    Ref<InAppStaticModel> Offer() const override;
    std::string Context() const override { return "GENERAL_MANAGER"; }

private:
    Inject<GeneralManagerController> _controller;
    Ref<Label> _benefitLabel;
};

// Hides without an offer, like the manager's widget.
class QualitySealShopWidget : public IslandUpgradeShopWidget {
public:
    static void Describe(Type<QualitySealShopWidget>& type);

    void Refresh() override;

protected:
    Ref<InAppStaticModel> Offer() const override;
    std::string Context() const override { return "QUALITY_SEAL"; }

private:
    Inject<QualitySealController> _controller;
    Ref<Label> _descriptionLabel;
    Ref<Image> _moneyIcon;
};

} // namespace game
