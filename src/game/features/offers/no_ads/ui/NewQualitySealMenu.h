#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class OfferPriceView;

/// Prices and sells the current island's seal.
class INewQualitySealUIService : public virtual Object {
public:
    virtual bool IsDiscountActive() const = 0;
    virtual bool IsEvent() const = 0;
    virtual void Purchase() = 0;
    /// The full price, and the one to pay now.
    virtual std::string GetPriceFormatted() const = 0;
    virtual std::string GetTimedPriceFormatted() const = 0;
    /// The percentage taken off.
    virtual float GetOffValue() const = 0;
};

/// Offers the quality seal.
class NewQualitySealMenu : public MarketMenu {
public:
    static void Describe(Type<NewQualitySealMenu>& type);

    void Refresh() override;
    bool HideCameraOnShow() const override { return false; }

private:
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void OnBuyButtonClicked();

    Inject<INewQualitySealUIService> _uiService;
    Ref<GalvoraButton> _buyButton;
    Ref<OfferPriceView> _priceView;
    Ref<Node> _mainBenefit;
    Ref<Node> _eventBenefit;
};

/// One line of what the seal gives.
class QualitySealBenefitWidget : public Component {
public:
    static void Describe(Type<QualitySealBenefitWidget>& type);

    void SetData();

private:
    void OnEnable() override { SetData(); }

    Ref<Label> _descLabel;
    std::string _localizationKey;
    std::string _localizationSheet = "UI";
};

} // namespace game
