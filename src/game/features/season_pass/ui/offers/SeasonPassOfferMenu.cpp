/*
 * Runs the menu that sells a single offer, and the call that opens it. ShowSeasonPassOfferMenu
 * hands the menu an offer id and shows it only if SetOffer found a model; PreShow then fills the
 * view from that model. SetOffer has to come first, since both Refresh and the buy button read the
 * model it stores. The menu closes when the service reports that the purchase has been presented.
 */
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/season_pass/ui/SeasonPassMenuBase.h"
#include "game/features/season_pass/ui/offers/SeasonPassOfferMenuUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

/// Sells one offer of the pass: what it gives, and its price beside the usual one.
class SeasonPassOfferMenu : public SeasonPassMenuBase {
public:
    static void Describe(Type<SeasonPassOfferMenu>& type);

    /// False when the current pass has no such offer.
    bool SetOffer(const std::string& offerId) {
        // Replaces the old model even when the lookup fails, so after a false result the menu
        // holds no model and must not be refreshed.
        _model = _service->GetMenuUIModel(offerId);
        return static_cast<bool>(_model);
    }

    bool HideCameraOnShow() const override { return false; }
    // A fixed name for the menu as a whole, not the id of the offer on show.
    std::string OfferId() const override { return "SEASON_PASS"; }

    void Refresh() override {
        _offerIcon->SetSprite(_model->GetOfferIcon());
        _premiumReward->SetActive(_model->HasPremiumReward());
        _eliteReward->SetActive(_model->HasEliteReward());
        _pointsReward->SetActive(_model->HasPointsReward());
        _pointsLabel->SetText(_model->GetPointsReward());
        _offerPriceLabel->SetText(_model->GetOfferPrice());
        _noDiscountPriceLabel->SetText(_model->GetNoDiscountPrice());
        _discountPercentageLabel->SetText(_model->GetOfferDiscountPercentage());
    }

private:
    void SubscribeToEventsInternal() override {
        SeasonPassMenuBase::SubscribeToEventsInternal();
        // The id is read at the click, not at subscription, so a menu reused for another offer
        // buys the one it shows now. Close runs only from the callback.
        const auto buy = [this] { _service->BuyOffer(_model->GetInAppId(), {this, [this] { Close(); }}); };
        Listen(_buyButton->onClick, {this, buy});
    }

    void PreShow() override {
        SeasonPassMenuBase::PreShow();
        Refresh();
    }

    Inject<ISeasonPassOfferMenuUIService> _service;

    Ref<Image> _offerIcon;
    Ref<Node> _premiumReward;
    Ref<Node> _eliteReward;
    Ref<Node> _pointsReward;
    Ref<Label> _pointsLabel;
    Ref<Label> _offerPriceLabel;
    Ref<Label> _noDiscountPriceLabel;
    Ref<Label> _discountPercentageLabel;
    Ref<GalvoraButton> _buyButton;

    Ref<ISeasonPassOfferMenuUIModel> _model;
};

DESCRIBE(SeasonPassOfferMenu) {
    INJECT(_service);
    FIELDS(_offerIcon, _premiumReward, _eliteReward, _pointsReward, _pointsLabel, _offerPriceLabel,
           _noDiscountPriceLabel, _discountPercentageLabel);
    PARTS(_buyButton);
}

void GalvoraUISystem::ShowSeasonPassOfferMenu(const std::string& offerId) {
    SeasonPassOfferMenu& menu = GetMenu<SeasonPassOfferMenu>();
    if (menu.SetOffer(offerId)) {
        ShowMenu(menu);
    }
}

} // namespace game
