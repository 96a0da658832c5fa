/*
 * Decides what a click on a priced button does and how the button shows whether the player can
 * pay. Setting a cost on a BuyButton stores it as a list, then OnResourcesSet updates whether it
 * can be pressed, and the subclasses that show costs redraw themselves. Clicks, sounds and colours
 * all ask HasEnoughResources, which BuyButton answers from the resources service and
 * OrderBuyButton from the player's stars.
 */
#include "game/ui/buttons/BuyButton.h"

#include "engine/core/Time.h"
#include "engine/core/locale/Localization.h"
#include "engine/ui/events/DoubleTapGuard.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/orders/IOrderSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/widgets/resources/ResourceWidget.h"

namespace game {

void PricedButton::ShowClickFxFeedback() {
    if (HasEnoughResources()) {
        GalvoraButton::ShowClickFxFeedback();
    }
}

void PricedButton::PlaySound() {
    if (HasEnoughResources()) {
        GalvoraButton::PlaySound();
    } else if (_playSound) {
        // A player who cannot pay hears the default click in place of the base class's sound,
        // provided the button plays sounds at all.
        PlayClip(DefaultClickSound);
    }
}

void PricedButton::OnClickInvoke() {
    // Asked again at the moment of the click, since the balance may have changed after the button
    // was last drawn.
    if (HasEnoughResources()) {
        onClick.Invoke();
    } else {
        _notEnoughResourcesAction();
    }
}

DESCRIBE(AffordabilityLook) {
    OPTIONAL_FIELDS(_infoLabel, _changeBackground, _enoughResourceBackground, _notEnoughResourceBackground,
                    _enoughResourceBackgroundColor, _notEnoughResourceBackgroundColor, _enoughResourcesInfoLabelColor,
                    _notEnoughResourcesInfoLabelColor);
}

void AffordabilityLook::SetInfo(const std::string& text) {
    if (_infoLabel) {
        _infoLabel->SetText(text);
    }
}

void AffordabilityLook::ShowBackground(GalvoraButtonBase& button, const Ref<Image>& background, bool isEnough) const {
    // With the flag off, `background` is not touched and may be empty.
    if (!_changeBackground) {
        return;
    }
    button.SetColorBackground(isEnough ? _enoughResourceBackgroundColor : _notEnoughResourceBackgroundColor);
    background->SetSprite(isEnough ? _enoughResourceBackground : _notEnoughResourceBackground);
}

void AffordabilityLook::ShowInfo(bool isEnough) const {
    if (_infoLabel) {
        _infoLabel->SetColor(isEnough ? _enoughResourcesInfoLabelColor : _notEnoughResourcesInfoLabelColor);
    }
}

DESCRIBE(SingleCostLook) {
    OPTIONAL_FIELDS(_resourceImage, _resourceAmountLabel, _enoughResourcesLabelColor, _notEnoughResourcesLabelColor);
}

void SingleCostLook::ShowAmount(const std::string& text, bool isEnough) const {
    if (_resourceAmountLabel) {
        _resourceAmountLabel->SetText(text);
        _resourceAmountLabel->SetColor(isEnough ? _enoughResourcesLabelColor : _notEnoughResourcesLabelColor);
    }
}

DESCRIBE(BuyButton) {
    INJECT(_resourcesUIService);
    INJECT_OPTIONAL(_uiSystem);
    FIELDS(_setInteractableByResources);
}

void BuyButton::InitializeInternal() {
    PricedButton::InitializeInternal();
    // A cost has to be set after initialising, or it is lost here. The emptied list counts as
    // free.
    _resources.Clear();
    RefreshInteractableByResources();
}

void BuyButton::TickInternal(float deltaTime) {
    RefreshInteractableByResources();
}

void BuyButton::SetResources(const List<Ref<IResourceUIModel>>& resources) {
    _resources = resources;
    OnResourcesSet();
}

void BuyButton::SetResources(const Map<eResource, int>& amounts) {
    List<Ref<IResourceUIModel>> resources;
    for (const auto& [resource, amount] : amounts) {
        resources.Add(_resourcesUIService->GetResourceUIModel(resource, amount));
    }
    SetResources(resources);
}

bool BuyButton::IsFree() const {
    double total = 0;
    for (const Ref<IResourceUIModel>& cost : _resources) {
        total += cost->Amount();
    }
    // Unlike resources can be added up because only a total above zero matters: costs of 0 and 20
    // make 20, which is not free, while an empty list makes 0, which is.
    return total <= 0;
}

bool BuyButton::HasEnoughResources() const {
    return _resources.All([&](const Ref<IResourceUIModel>& cost) {
        return _resourcesUIService->HasEnoughResource(cost->Resource(), cost->Amount());
    });
}

void BuyButton::OnClickInvoke() {
    if (CostsGems()) {
        // A click during the rest is dropped whole, with neither `onClick` nor the action for
        // missing resources. If the rest ends at 10.5, a click at 10.2 returns here and one at
        // 10.5 goes through.
        if (Time::RealSinceStart() < _restsUntil) {
            return;
        }
        // Set before the base class checks the balance, so a click the player cannot pay for
        // starts a rest too.
        _restsUntil = Time::RealSinceStart() + DoubleTapGuard::SecondsToSee;
    }
    PricedButton::OnClickInvoke();
}

bool BuyButton::CostsGems() const {
    // A gem cost of 0 does not count, so such a button takes clicks without a rest.
    return _resources.Any(
        [](const Ref<IResourceUIModel>& cost) { return cost->Resource() == eResource::GEMS && cost->Amount() > 0; });
}

void BuyButton::OnResourcesSet() {
    RefreshInteractableByResources();
}

void BuyButton::RefreshInteractableByResources() {
    // With the flag on, each tick overwrites whatever other code last passed to SetInteractable.
    if (_setInteractableByResources) {
        SetInteractable(HasEnoughResources());
    }
}

REGISTER(BuyButtonBasic);
REGISTER(BuyButtonRepeatable);

Ref<IResourceUIModel> BuyButtonBasic::Cost() const {
    return _resources.IsEmpty() ? nullptr : _resources.First();
}

void BuyButtonBasic::SetCost(const Ref<IResourceUIModel>& resource) {
    SetResources(List<Ref<IResourceUIModel>>{resource});
}

void BuyButtonBasic::SetCost(eResource resource, double amount) {
    SetCost(_resourcesUIService->GetResourceUIModel(resource, amount));
}

void BuyButtonBasic::OnResourcesSet() {
    BuyButton::OnResourcesSet();
    Refresh();
}

// Setting a cost leads here by itself. After a change of balance it has to be called, since the
// tick updates only whether the button can be pressed, not its colours or amount.
void BuyButtonBasic::Refresh() {
    RefreshBackground();
    RefreshResourceIcon();
    RefreshCostLabel();
    RefreshInfo();
}

void BuyButtonBasic::RefreshBackground() {
    ShowBackground(*this, _background, HasEnoughResources());
}

void BuyButtonBasic::RefreshResourceIcon() {
    if (!_resourceImage) {
        return;
    }
    // Without a cost the icon keeps its old sprite, and the line below hides it because an empty
    // list is free.
    if (Cost()) {
        _resourceImage->SetSprite(_resourcesUIService->GetResourceDefaultIcon(Cost()->Resource()));
    }
    _resourceImage->GetNode().SetActive(!IsFree());
}

void BuyButtonBasic::RefreshCostLabel() {
    // Cost() is empty only when the list is, and IsFree() is then true, so the amount is read only
    // from a cost that exists.
    ShowAmount(IsFree() ? Localization::Get("UI_FREE") : NumberUtils::ToReadableValue(Cost()->Amount()),
               HasEnoughResources());
}

void BuyButtonBasic::RefreshInfo() {
    ShowInfo(HasEnoughResources());
}

DESCRIBE(BuyButtonMultipleCost) {
    PARTS(_resourceWidgetsPool);
}

void BuyButtonMultipleCost::OnResourcesSet() {
    BuyButton::OnResourcesSet();
    Refresh();
}

void BuyButtonMultipleCost::Refresh() {
    RefreshResources();
    RefreshBackground();
    RefreshInfo();
}

void BuyButtonMultipleCost::RefreshResources() {
    _resourceWidgetsPool->ShowWidgets(_resources);
    // The pool gets one answer for all the costs together, so it is not told which of them falls
    // short.
    _resourceWidgetsPool->SetAffordability(HasResources());
}

void BuyButtonMultipleCost::RefreshBackground() {
    ShowBackground(*this, _background, HasEnoughResources());
}

void BuyButtonMultipleCost::RefreshInfo() {
    ShowInfo(HasEnoughResources());
}

DESCRIBE(OrderBuyButton) {
    INJECT(_orderSystem);
}

void OrderBuyButton::SetCost(double cost) {
    _cost = cost;
    Refresh();
}

void OrderBuyButton::Refresh() {
    RefreshBackground();
    ShowAmount(NumberUtils::ToReadableValue(_cost), HasResources());
    ShowInfo(HasResources());
}

bool OrderBuyButton::HasEnoughResources() const {
    // A cost equal to the stars can be paid: 30 stars cover a cost of 30 but not one of 31.
    return _orderSystem->GetStarsAmount() >= _cost;
}

void OrderBuyButton::RefreshBackground() {
    ShowBackground(*this, _background, HasResources());
}

} // namespace game
