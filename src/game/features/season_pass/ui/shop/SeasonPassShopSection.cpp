/*
 * Runs the pass's section of the shop: it gives four cards fresh models, hides itself when none
 * has anything to sell, and starts a purchase on a click. Track cards are bought through the
 * purchase adapter and limited ones through the current pass. Both ways end in OnBought, which
 * redraws the section and then shows the rewards.
 */
#include "game/features/season_pass/ISeasonPassEventSystem.h"
#include "game/features/season_pass/SeasonPassBonusUseCase.h"
#include "game/features/season_pass/ui/ISeasonPassUIService.h"
#include "game/features/season_pass/ui/shop/SeasonPassShopLimitedOfferWidget.h"
#include "game/features/shop/IShopUIService.h"
#include "game/features/shop/ui/ShopOfferWidget.h"
#include "game/features/shop/ui/ShopSectionWidget.h"
#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/ui/InAppMarketMenu.h"
#include "game/ui/PopupsSystem.h"

namespace game {

/// The pass in the shop: the next track to buy, or else the offer that is running.
class SeasonPassShopSection : public ShopSectionWidget,
                              public IShopOfferWidgetEventListener,
                              public ISeasonPassShopLimitedOfferWidgetEventListener {
public:
    static void Describe(Type<SeasonPassShopSection>& type);

    eShopSection ShopSection() const override { return eShopSection::SEASON_PASS; }

    void OnOfferClicked(ShopOfferWidget& card) override {
        // The id is copied now because a refresh may give the card another model before the
        // purchase ends. The rewards shown must be those of the in-app that was clicked.
        const std::string inAppId = card.Model()->InAppId();
        _purchaseAdapter->Purchase(inAppId, {"SHOP"}, ShowPurchaseError(*_popups),
                                   {this, [this, inAppId] { OnBought(inAppId); }});
    }

    void OnSeasonPassShopLimitedOfferWidgetClicked(SeasonPassShopLimitedOfferWidget& card) override {
        // Checked before the id is read, since the card's model reaches its offer through the
        // current pass. A click after the season has ended does nothing.
        if (const Ref<ISeasonPassEventController> pass = _seasonPassEventSystem->GetCurrentSeasonPass()) {
            const std::string inAppId = card.Model()->GetInAppId();
            // The success callback comes before the error one here, the reverse of the adapter's
            // call above.
            pass->PurchaseOffer(inAppId, {this, [this, inAppId] { OnBought(inAppId); }}, ShowPurchaseError(*_popups));
        }
    }

private:
    void InitializeInternal() override {
        ShopSectionWidget::InitializeInternal();
        // The section implements both listener interfaces, so it can serve the track cards and the
        // limited cards alike.
        _premiumOffer->SetListener(this);
        _eliteOffer->SetListener(this);
        _engagedOffer->SetListener(this);
        _endOffer->SetListener(this);
    }

    /// The season may end while the shop is open.
    void OnSecondElapsedInternal() override {
        // While the section is available nothing is redrawn here, and the limited cards update
        // their own countdown. Once it is not, the refresh asks each card again and hides the
        // section if none is active.
        if (!_uiService->IsSectionAvailable(ShopSection())) {
            Refresh();
        }
    }

    void RefreshInternal() override {
        // Each result is stored before they are combined. Calling Show inside the || chain would
        // stop at the first active card and leave the later ones with old data.
        const bool hasPremiumCard = Show(*_premiumOffer, _seasonPassUIService->CreateShopPremiumOfferModel());
        const bool hasEliteCard = Show(*_eliteOffer, _seasonPassUIService->CreateShopEliteOfferModel());
        const bool hasEngagedCard = Show(*_engagedOffer, _seasonPassUIService->CreateShopEngagedOfferModel());
        const bool hasEndCard = Show(*_endOffer, _seasonPassUIService->CreateShopEndOfferModel());
        GetNode().SetActive(hasPremiumCard || hasEliteCard || hasEngagedCard || hasEndCard);
    }

    /// Answers whether the card has something to sell.
    template <class Card, class Model>
    static bool Show(Card& card, const Ref<Model>& model) {
        // The model has to be set before the refresh that draws from it, and it must not be null,
        // as its activity is read below.
        card.SetData(model);
        card.Refresh();
        return model->IsOfferActive();
    }

    void OnBought(const std::string& inAppId) {
        // Redraws first, so the cards behind the rewards already reflect the purchase. Once
        // premium is owned, for example, its card goes and the elite one may take its turn.
        Refresh();
        _seasonPassBonusUseCase->ShowInAppRewards(inAppId);
    }

    Inject<ISeasonPassUIService> _seasonPassUIService;
    Inject<IGalvoraInAppPurchaseAdapter> _purchaseAdapter;
    Inject<ISeasonPassEventSystem> _seasonPassEventSystem;
    Inject<SeasonPassBonusUseCase> _seasonPassBonusUseCase;
    Inject<PopupsSystem> _popups;

    // At most one of the two track cards is active at a time, since premium needs a pass without
    // premium and elite needs one with it.
    Ref<ShopOfferWidget> _premiumOffer;
    Ref<ShopOfferWidget> _eliteOffer;
    Ref<SeasonPassShopLimitedOfferWidget> _engagedOffer;
    Ref<SeasonPassShopLimitedOfferWidget> _endOffer;
};

DESCRIBE(SeasonPassShopSection) {
    INJECT(_seasonPassUIService, _purchaseAdapter, _seasonPassEventSystem, _seasonPassBonusUseCase, _popups);
    PARTS(_premiumOffer, _eliteOffer, _engagedOffer, _endOffer);
}

} // namespace game
