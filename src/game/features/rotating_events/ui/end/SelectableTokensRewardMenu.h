#pragma once

#include "game/features/rotating_events/ui/end/SelectableTokenWidget.h"
#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class GalvoraButton;
class ISelectableTokensRewardMenuUIModel;
class ISelectableTokensRewardMenuUIService;
class ParallaxEffect;
class SelectableTokenColorUISettings;

/// Lets a winner of an event choose the ride whose tokens the chest holds. Only a claim closes it.
class SelectableTokensRewardMenu : public MarketMenu, public ISelectableTokenWidgetEventsListener {
public:
    static void Describe(Type<SelectableTokensRewardMenu>& type);

    void Refresh() override;
    bool ShowsHeader() const override { return false; }
    bool CanClose() const override { return false; }
    void OnSelectableTokenButtonClicked(const std::string& tokenId) override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void PreShow() override;

private:
    void RefreshConfirmTab();
    void OnConfirmClicked();

    Inject<ISelectableTokensRewardMenuUIService> _menuService;
    Inject<SelectableTokenColorUISettings> _colorSettings;
    Ref<ParallaxEffect> _backgroundPattern;
    Ref<Label> _prizeNameLabel;
    Ref<SelectableTokenWidgetPool> _selectableTokenWidgetPool;
    Ref<Node> _confirmTab;
    Ref<Label> _confirmTokenNameLabel;
    Ref<Image> _selectedTokenImage;
    Ref<Label> _selectedTokensAmountLabel;
    Ref<GalvoraButton> _confirmButton;
    Ref<Node> _maxLevelInfoPanel;
    Ref<GalvoraButton> _continueButton;
    Ref<ISelectableTokensRewardMenuUIModel> _model;
};

} // namespace game
