/*
 * Draws a ride's entry in the building office, with a class for each stage it can be in. The
 * shared Refresh fills title, description and picture, and the derived versions here call it first
 * and then add their price, duration or progress. Clicks travel the other way: SetListener stores
 * four actions, and a state answers its button by calling the one that suits it. SetListener
 * therefore has to run before clicks are expected.
 */
#include "game/park/ui/shop_builder/ShopBuilderStates.h"

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/ui/construction/UnderConstructionWidget.h"
#include "game/ui/buttons/BuyButton.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {
namespace {

// Gives the amount of a single matching entry, not a sum, and 0 when the list has none, so callers
// need no check for an absent resource.
double AmountOf(const List<Ref<IResourceUIModel>>& costs, eResource resource) {
    const Ref<IResourceUIModel> cost =
        costs.FindOrDefault([&](const Ref<IResourceUIModel>& each) { return each->Resource() == resource; });
    return cost ? cost->Amount() : 0;
}

} // namespace

DESCRIBE(ShopBuilderBaseState) {
    FIELDS(_titleLabel, _descriptionLabel, _icon, _canvasGroup);
}

void ShopBuilderBaseState::SetListener(const ShopAction& onPurchaseClicked, const ShopAction& onOpenEvolutionsClicked,
                                       const ShopAction& onStartConstructionClicked,
                                       const ShopAction& onFinishConstructionWithGemsClicked) {
    _onPurchaseClicked = onPurchaseClicked.Weakly();
    _onOpenEvolutionsClicked = onOpenEvolutionsClicked.Weakly();
    _onStartConstructionClicked = onStartConstructionClicked.Weakly();
    _onFinishConstructionWithGemsClicked = onFinishConstructionWithGemsClicked.Weakly();
}

void ShopBuilderBaseState::Refresh() {
    _titleLabel->SetKey("SHOPS:" + _model->TitleKey());
    // A ride may have no description key. The label is then emptied, because the table prefix
    // alone names no entry and the previous text would otherwise stay.
    if (const std::string key = _model->DescriptionKey(); key.empty()) {
        _descriptionLabel->SetText({});
    } else {
        _descriptionLabel->SetKey("SHOPS:" + key);
    }
    _icon->SetSprite(_model->Icon());
    _canvasGroup->SetIsInteractable(IsCanvasInteractable());
}

REGISTER(ShopBuilderBuiltState);

DESCRIBE(ShopBuilderBlockedState) {
    PARTS(_openEvolutionsButton);
}

void ShopBuilderBlockedState::SubscribeToEventsInternal() {
    Listen(_openEvolutionsButton->onClick, {this, &ShopBuilderBlockedState::OnOpenEvolutionsClicked});
}

DESCRIBE(ShopBuilderPricedState) {
    PARTS(_buyButton);
}

void ShopBuilderPricedState::SubscribeToEventsInternal() {
    Listen(_buyButton->onClick, {this, &ShopBuilderPricedState::OnBuyButtonClicked});
}

REGISTER(ShopBuilderToPurchaseState);
REGISTER(ShopBuilderResearchedToPurchaseState);

void ShopBuilderToPurchaseState::Refresh() {
    ShopBuilderBaseState::Refresh();
    RefreshBuildButton();
}

void ShopBuilderToPurchaseState::RefreshBuildButton() {
    // The tutorials point at it by this name.
    _buyButton->GetNode().SetName("Build" + _model->ShopId() + "Button");
    _buyButton->GetNode().SetActive(_model->ShowPriceButton());
    // The price is set only for a button that is shown; a hidden one keeps its last cost.
    if (_model->ShowPriceButton()) {
        _buyButton->SetCost(ResourceUtils::ToResource(_model->MoneyType()), _model->BuildCost());
    }
}

DESCRIBE(ShopBuilderNeedConstructionState) {
    FIELDS(_constructionDurationLabel, _discoveryLabel, _discoveryCost, _moneyLabel);
}

void ShopBuilderNeedConstructionState::Refresh() {
    ShopBuilderBaseState::Refresh();
    const List<Ref<IResourceUIModel>> costs = _model->ConstructionStartCosts();
    const double money = AmountOf(costs, eResource::MONEY);
    const double discoveryPoints = AmountOf(costs, eResource::DISCOVERY_POINTS);
    _buyButton->GetNode().SetName("StartConstruction" + _model->ShopId() + "Button");
    // The button carries only the money; the discovery points are shown separately below.
    _buyButton->SetCost(eResource::MONEY, money);
    _moneyLabel->SetText(NumberUtils::ToReadableValue(money));
    _discoveryLabel->SetText(NumberUtils::ToReadableValue(discoveryPoints));
    // Costs of 500 MONEY alone give 0 discovery points, so this part is hidden; an amount above 0
    // shows it.
    _discoveryCost->SetActive(discoveryPoints > 0);
    _constructionDurationLabel->SetText(_model->ConstructionStartDurationText());
}

DESCRIBE(ShopBuilderUnderConstructionState) {
    PARTS(_underConstructionWidget);
}

void ShopBuilderUnderConstructionState::SubscribeToEventsInternal() {
    _underConstructionWidget->SetListener(this);
}

void ShopBuilderUnderConstructionState::SetDataInternal(const Ref<IShopBuilderWidgetUIModel>& model) {
    // The nested widget needs its own model before Refresh reaches it.
    _underConstructionWidget->SetData(model->UnderConstructionModel());
}

void ShopBuilderUnderConstructionState::Refresh() {
    ShopBuilderBaseState::Refresh();
    _underConstructionWidget->Refresh();
}

void ShopBuilderUnderConstructionState::OnCompleteRideEvolutionButtonClicked(const std::string& rideId) {
    // Passes on the id that the nested widget reports, not the ShopId() of this state's model.
    _onFinishConstructionWithGemsClicked(rideId);
}

} // namespace game
