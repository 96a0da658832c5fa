/*
 * Declares the seal's menu and a small widget that writes one localized line into a label. The two
 * don't call each other: the menu only switches its benefit nodes on or off, and the widget fills
 * itself.
 */
#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class INewQualitySealUIService;
class OfferButton;

/// Offers the quality seal.
class NewQualitySealMenu : public MarketMenu {
public:
    static void Describe(Type<NewQualitySealMenu>& type);

    void Refresh() override;
    bool HideCameraOnShow() const override { return false; }
    std::string OfferId() const override { return "QUALITY_SEAL"; }

private:
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void OnBuyButtonClicked();

    Inject<INewQualitySealUIService> _uiService;
    Ref<OfferButton> _buyButton;
    Ref<Node> _mainBenefit;
    Ref<Node> _eventBenefit;
};

/// One line of what the seal gives.
class QualitySealBenefitWidget : public Component {
public:
    static void Describe(Type<QualitySealBenefitWidget>& type);

    void SetData();

private:
    // Filling the label on enabling means that no owner has to call SetData() first.
    void OnEnable() override { SetData(); }

    Ref<Label> _descLabel;
    std::string _localizationKey;
    std::string _localizationSheet = "UI";
};

} // namespace game
