#pragma once

#include "game/ui/menus/PopupMenu.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

class BuyButtonBasic;
class FigureWidget;
class IPremiumResearchConfirmationMenuUIModel;
class IPremiumResearchConfirmationMenuUIService;

/// Asks before a figure's tokens are bought, and shows its bonus now and at the next level.
class PremiumResearchConfirmationMenu : public PopupMenu {
public:
    static void Describe(Type<PremiumResearchConfirmationMenu>& type);

    void SetData(const std::string& premiumResearchId, int tokensAmount, const Action<bool>& onPurchased);
    void Refresh() override;

    /// It stays while the server is asked.
    bool CanClose() const override { return PopupMenu::CanClose() && !_isBuying; }

protected:
    void SubscribeToEventsInternal() override;
    void PreShow() override;

private:
    void SetIsBuying(bool isBuying);
    void OnBuyButtonClicked();
    void OnBuyWithoutResourcesButtonClicked();
    void OnAnswer(bool isBought);

    Inject<IPremiumResearchConfirmationMenuUIService> _menuService;
    Ref<FigureWidget> _figureWidget;
    Ref<Image> _bonusIcon;
    Ref<Label> _nameLabel;
    Ref<Label> _bonusNameLabel;
    Ref<Label> _bonusValueLabel;
    Ref<Label> _nextBonusValueLabel;
    Ref<Label> _tokensAmountLabel;
    Ref<Node> _nextLevelTab;
    Ref<Node> _loadingTab;
    Ref<BuyButtonBasic> _buyButton;
    Ref<IPremiumResearchConfirmationMenuUIModel> _model;
    Action<bool> _onPurchased;
    bool _isBuying = false;
};

} // namespace game
