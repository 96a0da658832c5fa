/*
 * Declares the offer card, the reward widgets inside it and the models that feed both. The card
 * asks its model for texts, state and rewards, and reports a click to an optional listener.
 * Rewards come in two kinds, and the pool turns a reward's kind into a name by which it is matched
 * with a widget's own type name.
 */
#pragma once

#include "engine/tween/Ease.h"
#include "engine/tween/Tween.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/pools/WidgetMultiTypePool.h"

namespace engine {
class Image;
class Label;
class ScrollRect;
class Sprite;
} // namespace engine

namespace game {

class GalvoraButton;
class ShopOfferWidget;

class IRewardShopOfferWidgetModel : public virtual Object {
public:
    // The pool passes these names on as text, so renaming a value here also means changing the
    // type names stored in the reward widgets.
    enum class eTemplateType { REGULAR, BIG };

    virtual eTemplateType TemplateType() const = 0;
    virtual Ref<Sprite> Icon() const = 0;
    virtual std::string Quantity() const = 0;
    // When false, the reward's widget hides itself on refresh.
    virtual bool HasRewards() const = 0;
};

ENUM_NAMES(IRewardShopOfferWidgetModel::eTemplateType, REGULAR, BIG);

class IShopOfferWidgetModel : public virtual Object {
public:
    virtual Ref<Sprite> Icon() const = 0;
    virtual std::string Price() const = 0;
    // When false, a refresh hides the whole card and leaves price and rewards as they were.
    virtual bool IsOfferActive() const = 0;
    virtual std::string InAppId() const = 0;
    virtual List<Ref<IRewardShopOfferWidgetModel>> Rewards() const = 0;
};

class IShopOfferWidgetEventListener : public virtual Object {
public:
    virtual void OnOfferClicked(ShopOfferWidget& offer) = 0;
};

class RewardShopOfferWidget : public BaseWidgetOf<IRewardShopOfferWidgetModel>, public IMultiTypePoolElement {
public:
    static void Describe(Type<RewardShopOfferWidget>& type);

    std::string SceneObjectType() const override { return _sceneObjectType; }

protected:
    void RefreshInternal() override;

private:
    // Comes from the prefab's fields and has to equal "REGULAR" or "BIG" to match what the pool
    // asks for.
    std::string _sceneObjectType;
    Ref<Image> _icon; ///< May be empty.
    Ref<Label> _quantityLabel;
};

class RewardShopOfferWidgetPool : public WidgetMultiTypePool<RewardShopOfferWidget, IRewardShopOfferWidgetModel> {
protected:
    std::string GetSceneObjectType(const Ref<IRewardShopOfferWidgetModel>& reward) const override {
        return EnumName(reward->TemplateType());
    }
};

/// The card of an event's offer. Left alone, its strip of rewards scrolls to its end and back.
class ShopOfferWidget : public BaseWidgetOf<IShopOfferWidgetModel, IShopOfferWidgetEventListener> {
public:
    static void Describe(Type<ShopOfferWidget>& type);

    void KillSequence();

protected:
    // The sequence reads and moves this card's scroll, so it must not outlive the card.
    void DisposeInternal() override { KillSequence(); }
    void SubscribeToEventsInternal() override;
    void SetDataInternal(const Ref<IShopOfferWidgetModel>& model) override;
    void RefreshInternal() override;
    void TickInternal(float deltaTime) override;
    // Time counted before the card was hidden is dropped, so a card that reappears waits in full.
    void OnEnable() override { _timeWithoutScrollMovement = 0; }

private:
    Ref<Image> _icon; ///< May be empty.
    Ref<Label> _priceLabel;
    Ref<GalvoraButton> _button;
    Ref<RewardShopOfferWidgetPool> _rewardWidgets;
    Ref<ScrollRect> _scroll;
    // Seconds without movement before the strip sets off; the prefab can set this and the next
    // two.
    float _waitTimeForScrollSequence = 6;
    // Seconds for a trip over the full width; a shorter way to the end takes its share of them.
    float _scrollMovementDuration = 3;
    Ease _animationEase = Ease::InOutQuad;
    float _timeWithoutScrollMovement = 0;
    Sequence _scrollMovementSequence;
};

} // namespace game
