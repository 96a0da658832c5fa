/*
 * Declares a market menu that is fed through SetData with a model of the star figures. It is also
 * the listener of its bonus widget, which asks for an upgrade through UpgradeBonus. The prestige
 * itself is left to the injected UI service.
 */
#pragma once

#include "game/features/prestige/ui/StellarBonusWidget.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Label;
class Slider;
} // namespace engine

namespace game {

class MarketButton;
class ParallaxEffect;

/// The older prestige menu: it trades the island's progress for stars, without asking again.
class StellarPrestigeMenu : public MarketMenu, public IStellarBonusWidgetListener {
public:
    static void Describe(Type<StellarPrestigeMenu>& type);

    bool HideCameraOnShow() const override { return false; }
    void SetData(const Ref<IStellarPrestigeMenuModel>& model);
    void Refresh() override;
    // The service hides the topmost menu first and resets only once that hide is done, so this
    // menu should be the topmost one when this is called.
    void DoPrestige() { _uiService->DoPrestige(); }
    void UpgradeBonus(bool canBePurchased) override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;
    void TickInternal(float deltaTime) override;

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
    double _lastRefreshedPrestigePoints = 0;
};

} // namespace game
