/*
 * Declares the popup for a single spin, fed through SetData and driven by its button handlers. The
 * spin, its view and the button behaviour are set together and belong to the same spin, so a
 * caller supplies them through SetData before showing the popup. The methods that refresh, buy and
 * report read them without checking for null.
 */
#pragma once

#include "game/base/server/GachaPrizesModel.h"
#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Image;
class Label;
class RawImage;
} // namespace engine

namespace game {

class EpicResearchTypeWidget;
class GachaButtonBehaviour;
class GachaShopCamera;
class GachaSpinStaticModel;
class GachaViewStaticModel;
class GalvoraSpinsAdapter;
class IAnalyticsProvider;
class IAssetProvider;
class IColorLibrary;
class IGalvoraInAppPurchaseAdapter;
class IRewardsUIService;
class IShopUIService;
class MarketAnalytics;
class MarketButton;
class MarketGameStaticModel;
class MarketSystem;
class PremiumMarketTestABButton;
class PremiumResearchesBackup;
class ShopGachaInAppWidget;
class TutorialSystem;
class UserController;
class WaitingService;

/// One machine: what a spin of it gives, and the button that buys one.
class ShopGachaInfoPopup : public PopupMenu {
public:
    static void Describe(Type<ShopGachaInfoPopup>& type);

    // Can be called again for another spin: it replaces the spin, the view and the behaviour and
    // redraws the popup.
    void SetData(const Ref<GachaSpinStaticModel>& spin);

    /// Launches the spin, and closes to show its prizes. After an error it stays.
    void ProcessPurchase();

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void TickInternal(float deltaTime) override;
    void GainFocusInternal() override;
    void PostHide() override;

private:
    using Prizes = List<Ref<GachaPrizesModel>>;

    // Safe to repeat for the same spin; it recomputes which buttons are visible from the current
    // spin, credit and video state.
    void RefreshButtons();
    void ConfigurePremiumButton(int amount);
    void SetAmountValues(const GachaViewStaticModel& view);

    void OnPurchaseButtonClick();
    void OnInAppPurchaseButtonClick();
    void OnVideoButtonClicked();
    // Shared end of a launched spin and of a claimed video, so both are counted and presented
    // alike.
    void OnSpun(const Prizes& prizes);
    void OnSpinFailed();
    void SendAnalytics();

    // Renders the machine into the texture that _machinePicture displays. It is shown in SetData
    // and hidden in PostHide.
    Inject<GachaShopCamera> _gachaShopCamera;
    Inject<IAssetProvider> _assetProvider;
    Inject<IColorLibrary> _colorLibrary;
    Inject<GalvoraSpinsAdapter> _gachaSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<UserController> _userController;
    Inject<TutorialSystem> _tutorialSystem;
    Inject<IAnalyticsProvider> _analytics;
    Inject<MarketAnalytics> _marketAnalytics;
    Inject<MarketGameStaticModel> _gameStaticModel;
    Inject<IGalvoraInAppPurchaseAdapter> _inAppPurchaseAdapter;
    Inject<IShopUIService> _shopUIService;
    Inject<IRewardsUIService> _rewardsUIService;
    Inject<PremiumResearchesBackup> _researchesBackup;
    Inject<WaitingService> _waitingService;

    Ref<Label> _titleLabel;
    Ref<Label> _priceLabel;
    Ref<Image> _panelImage;
    Ref<RawImage> _machinePicture;
    List<Ref<EpicResearchTypeWidget>> _researchAmountWidgets; ///< One for each tier.
    Ref<MarketButton> _purchaseButton;
    Ref<MarketButton> _freeButton;
    Ref<MarketButton> _inAppButton;
    // Also decides the kind of sale: while it holds a pack, the store button replaces the gem,
    // free and video buttons.
    Ref<ShopGachaInAppWidget> _inAppPrice;
    Ref<PremiumMarketTestABButton> _videoButton;
    Ref<Node> _dailyTab;

    // Gives the id to launch and the price in gems.
    Ref<GachaSpinStaticModel> _gachaSpinModel;
    // Gives the machine's index and the number of cards for each tier.
    Ref<GachaViewStaticModel> _gachaViewModel;
    // Decides whether the price can be paid and handles clicks on the gem and free buttons.
    Ref<GachaButtonBehaviour> _behaviour;
};

} // namespace game
