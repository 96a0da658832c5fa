#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class BrandBonusPrestigeWidget;
class IWorldPrestigeMenuUIModel;
class IWorldPrestigeMenuUIService;

/// The caption over the camera's flight after an inauguration: what the new park multiplies the income by, and the
/// brand bonus rolling up. It never joins the stack of menus.
class WorldPrestigeMenu : public MarketMenu {
public:
    static void Describe(Type<WorldPrestigeMenu>& type);

    bool HideCameraOnShow() const override { return false; }
    void OnAndroidBackButtonClicked() override {}
    void Refresh() override;

protected:
    void PreShow() override;

private:
    bool ShouldShowBrandBonus() const;
    void RefreshTotalMultiplier();

    Inject<IWorldPrestigeMenuUIService> _uiService;
    Ref<Label> _titleLabel;
    Ref<Label> _prestigeMultiplierLabel;
    Ref<BrandBonusPrestigeWidget> _brandBonusPrestigeWidget;
    Ref<Node> _background;
    Ref<Node> _brandBonuses;
    float _updateDelay = 1.5f;
    Ref<IWorldPrestigeMenuUIModel> Model;
};

} // namespace game
