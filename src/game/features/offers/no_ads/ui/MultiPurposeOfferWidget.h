#pragma once

#include "engine/tween/Tween.h"
#include "game/features/offers/ProductOffer.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class CanvasGroup;
} // namespace engine

namespace game {

class IInAppsUIService;
class OfferButton;
class PermanentPurchaseService;

/// The base of a panel that sells one permanent purchase inside another menu. It prepares itself when it is shown,
/// and hides itself once the product is bought.
class MultiPurposeOfferWidget : public BaseWidget {
public:
    static void Describe(Type<MultiPurposeOfferWidget>& type);

    /// What the analytics call the place where it stands.
    void SetInAppContext(const std::string& context) { _inAppContext = context; }

    Sequence Show();
    Sequence Hide();
    void ShowInstant();
    void HideInstant();
    bool IsVisible() const { return GetNode().IsActiveSelf(); }

    Event<> onPurchased;

protected:
    virtual ProductOffer CurrentOffer() const = 0;
    virtual std::string DefaultContext() const = 0;
    virtual void OnPurchaseSuccess();

private:
    void Prepare();
    void SubscribeToEventsInternal() override;
    void OnBuyButtonClicked();

    Inject<IInAppsUIService> _inAppsUIService;
    Inject<PermanentPurchaseService> _purchaseService;
    Ref<CanvasGroup> _content;
    Ref<OfferButton> _buyButton;
    std::string _inAppContext;
};

} // namespace game
