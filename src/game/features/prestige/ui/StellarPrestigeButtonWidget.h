#pragma once

#include "game/ui/widgets/base/AccessWidget.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Label;
class Slider;
}

namespace game {

class GalvoraButton;
class GalvoraUISystem;
class IPrestigeService;
class ParallaxEffect;

/// The prestige points held, and those that a prestige would bring.
class IStellarPrestigeButtonWidgetUIModel : public virtual Object {
public:
    virtual std::string Multiplier() const = 0;
    virtual std::string TotalAmount() const = 0;
    virtual std::string Amount() const = 0;
    virtual float Progress() const = 0;
};

/// Those of the current island.
class StellarPrestigeButtonWidgetUIModel : public IStellarPrestigeButtonWidgetUIModel {
public:
    static void Describe(Type<StellarPrestigeButtonWidgetUIModel>& type);

    std::string Multiplier() const override;
    std::string TotalAmount() const override;
    std::string Amount() const override;
    float Progress() const override;

private:
    Inject<IPrestigeService> _prestigeService;
};

/// The HUD's way to the stellar prestige.
class StellarPrestigeButtonWidget : public AccessWidget<BaseWidgetOf<IStellarPrestigeButtonWidgetUIModel>> {
public:
    static void Describe(Type<StellarPrestigeButtonWidget>& type);

    /// Makes its own model the first time, and redraws.
    void SetDataAuto();

protected:
    GalvoraButton& AccessButton() const override;
    void OnAccessButtonClicked() override;
    void RefreshInternal() override;

private:
    Inject<GalvoraUISystem> _uiSystem;
    Inject<Container> _diContainer;
    Ref<Label> _amount;
    Ref<Label> _totalAmount;
    Ref<Label> _multiplier;
    Ref<Slider> _progressBar;
    Ref<GalvoraButton> _button;
    Ref<ParallaxEffect> _parallaxEffect;
};

} // namespace game
