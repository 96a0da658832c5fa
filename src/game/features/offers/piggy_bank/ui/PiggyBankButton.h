#pragma once

#include "game/ui/buttons/MarketButton.h"

namespace engine {
class Image;
class Label;
class Slider;
}

namespace game {

class IColorLibrary;
class IPiggyBankSystem;
class IResourcesCacheService;

/// The HUD's button for the piggy bank, with how full that is and how long it lasts.
class PiggyBankButton : public MarketButton {
public:
    static void Describe(Type<PiggyBankButton>& type);

    static constexpr const char* FULL_KEY = "UI_PIGGY_BANK_FULL";
    static constexpr const char* ENABLE_COLOR_KEY = "New_PiggyBank_Slider_Enabled";
    static constexpr const char* DISABLED_COLOR_KEY = "New_PiggyBank_Slider_Disabled";

    void RefreshData();
    void RefreshTimer();
    void RefreshSlider();

private:
    Inject<IPiggyBankSystem> _bankSystem;
    Inject<IColorLibrary> _colorLibrary;
    Inject<IResourcesCacheService> _resourcesCacheService;
    Ref<Slider> _progressionSlider;
    Ref<Image> _progressionFillImage;
    Ref<Label> _progressionLabel;
    Ref<Node> _timeLeftArea;
    Ref<Label> _timeLeftLabel;
};

} // namespace game
