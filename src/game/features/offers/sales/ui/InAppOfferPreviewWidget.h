#pragma once

#include "engine/tween/Tween.h"
#include "game/features/offers/sales/ui/InAppOfferPreviewWidgetUIModel.h"
#include "game/ui/widgets/pools/WidgetMultiTypePool.h"

namespace engine {
class ScrollRect;
} // namespace engine

namespace game {

class GachaItemWidgetPool;
class InAppOfferPreviewVisibilityAnimation;

/// Hears the buttons of the packs' cards.
class IInAppOfferPreviewWidgetEventsListener : public virtual Object {
public:
    virtual void OnPurchaseInAppButtonClicked(const std::string& inAppId) = 0;
};

/// A face of a pack's card, with its items.
class InAppOfferPreviewBaseState : public StateWidget<IInAppOfferPreviewWidgetUIModel> {
public:
    static void Describe(Type<InAppOfferPreviewBaseState>& type);

    void SetListener(const Ref<IInAppOfferPreviewWidgetEventsListener>& listener) { _listener = listener; }
    void Refresh() override;
    void SetScrollInteractable(bool isInteractable);
    const Ref<InAppOfferPreviewVisibilityAnimation>& VisibilityAnimation() const { return _visibilityAnimation; }

protected:
    void OnStateEnter() override;

    Weak<IInAppOfferPreviewWidgetEventsListener> _listener;

private:
    Ref<GachaItemWidgetPool> _gachaItemWidgetPool;
    Ref<ScrollRect> _scrollRect;
    Ref<InAppOfferPreviewVisibilityAnimation> _visibilityAnimation;
};

class InAppOfferPreviewPurchasedState
    : public StateFor<InAppOfferPreviewBaseState, IInAppOfferPreviewWidgetUIModel::eState::PURCHASED> {};

class InAppOfferPreviewNotPurchasedState
    : public StateFor<InAppOfferPreviewBaseState, IInAppOfferPreviewWidgetUIModel::eState::NOT_PURCHASED> {
public:
    static void Describe(Type<InAppOfferPreviewNotPurchasedState>& type);

    void Refresh() override;

private:
    void SubscribeToEventsInternal() override;

    Ref<InAppOfferButton> _offerButton;
};

/// The card of one pack of a sale.
class InAppOfferPreviewWidget
    : public WidgetWithStates<IInAppOfferPreviewWidgetUIModel, IInAppOfferPreviewWidgetEventsListener>,
      public IMultiTypePoolElement {
public:
    static void Describe(Type<InAppOfferPreviewWidget>& type);

    std::string SceneObjectType() const override { return _tierId; }
    /// Of the face that it shows, if that has one.
    Ref<InAppOfferPreviewVisibilityAnimation> VisibilityAnimation() const;
    void SetScrollInteractable(bool isInteractable);

private:
    void RefreshInternal() override { SetState(_model->State()); }
    void SetListenerInternal(const Ref<IInAppOfferPreviewWidgetEventsListener>& listener) override;

    std::string _tierId;
};

/// The cards of a sale. A tier without a design gets the first.
class InAppOfferPreviewWidgetPool : public WidgetMultiTypePool<InAppOfferPreviewWidget, IInAppOfferPreviewWidgetUIModel,
                                                               IInAppOfferPreviewWidgetEventsListener> {
public:
    static void Describe(Type<InAppOfferPreviewWidgetPool>& type);

    void HideAllInstantly();
    /// Unfolds the cards one after the other.
    Sequence PlayShowAnimation();

private:
    std::string GetSceneObjectType(const Ref<IInAppOfferPreviewWidgetUIModel>& model) const override;

    float showFrecuencyVisibility = 0.08f; ///< Seconds from one card to the next.
};

} // namespace game
