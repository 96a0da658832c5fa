#pragma once

#include "game/features/prestige/ui/IStellarPrestigeUIService.h"
#include "game/ui/menus/MarketMenu.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
class Slider;
} // namespace engine

namespace game {

class ButtonPriceReactive;
class MarketButton;
class ParallaxEffect;

class IStellarBonusWidgetListener : public virtual Object {
public:
    virtual void UpgradeBonus(bool canBePurchased) = 0;
};

/// What a star is worth now and at the next level, and the button that buys that.
class StellarBonusWidget : public BaseWidgetOf<IStellarBonusWidgetUIModel, IStellarBonusWidgetListener> {
public:
    static void Describe(Type<StellarBonusWidget>& type);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    Ref<Node> _currentBonusTab;
    Ref<Node> _maxTab;
    Ref<Node> _arrow;
    Ref<Label> _currentBonus;
    Ref<Label> _nextBonus;
    Ref<ButtonPriceReactive> _buyButton;
};

/// The older prestige menu: it trades the island's progress for stars, without asking again.
class StellarPrestigeMenu : public MarketMenu, public IStellarBonusWidgetListener {
public:
    static void Describe(Type<StellarPrestigeMenu>& type);

    bool HideCameraOnShow() const override { return false; }
    void SetData(const Ref<IStellarPrestigeMenuModel>& model);
    void Refresh() override;
    void DoPrestige() { _uiService->DoPrestige(); }
    void UpgradeBonus(bool canBePurchased) override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;

private:
    Inject<IStellarPrestigeUIService> _uiService;
    Ref<Label> _totalStarsLabel;
    Ref<Label> _bonusLabel;
    Ref<Label> _descriptionLabel;
    Ref<Label> _prestigleStarsLabel;
    Ref<Slider> _prestigeProgressBar;
    Ref<StellarBonusWidget> _stellarBonusWidget;
    Ref<MarketButton> _prestigeButton;
    Ref<Node> _prestigeCondition;
    Ref<Label> _minStarsNeededLabel;
    Ref<ParallaxEffect> _parallax;
    Ref<IStellarPrestigeMenuModel> _model;
};

} // namespace game
