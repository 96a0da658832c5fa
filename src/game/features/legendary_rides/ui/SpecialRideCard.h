#pragma once

#include "engine/tween/Tween.h"
#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace game {

class UIVisibilityAnimationBase;

/// A card of something that a level of a special ride grants. It slides in and out as the player pages through the
/// levels.
class SpecialRideCard : public virtual Object {
public:
    static void Describe(Type<SpecialRideCard>& type);

    Sequence PlayShowAnimation(bool playMovingLeft);
    Sequence PlayHideAnimation(bool playMovingLeft);
    void ShowInstantly() { PlayShowAnimation(true).Complete(Callbacks::Run); }
    void HideInstantly() { PlayHideAnimation(true).Complete(Callbacks::Run); }

    /// In seconds.
    float ShowDuration() const;

private:
    Ref<UIVisibilityAnimationBase> _slideFromRight;
    Ref<UIVisibilityAnimationBase> _slideFromLeft;
    Sequence _sequence;
};

/// A card that shows the state which its model names.
template <class T>
class SpecialRideCardOf : public WidgetWithStates<T>, public SpecialRideCard {
protected:
    void InitializeInternal() override {
        WidgetWithStates<T>::InitializeInternal();
        ShowInstantly();
    }

    void RefreshInternal() override { this->SetState(this->_model->State()); }
};

/// The part of a list of cards that moves them, one after another.
class SpecialRideCardsPool : public virtual Object {
public:
    static void Describe(Type<SpecialRideCardsPool>& type);

    Sequence PlayShowAnimation(bool playMovingLeft) {
        return Stagger(&SpecialRideCard::PlayShowAnimation, playMovingLeft);
    }
    Sequence PlayHideAnimation(bool playMovingLeft) {
        return Stagger(&SpecialRideCard::PlayHideAnimation, playMovingLeft);
    }
    void HideWidgetsInstantly();

    // In seconds: between two cards, of one card, and of them all.
    float ShowFrecuency() const { return frecuency; }
    float WidgetShowLength() const;
    float ShowLength() const;

protected:
    virtual List<Ref<SpecialRideCard>> Cards() const = 0;

private:
    Sequence Stagger(Sequence (SpecialRideCard::*play)(bool), bool playMovingLeft);

    float frecuency = 0.07f;
    Sequence _sequence;
};

/// Such a list for one class of card.
template <class Card, class T>
class SpecialRideCardsPoolOf : public WidgetPool<Card, T>, public SpecialRideCardsPool {
private:
    List<Ref<SpecialRideCard>> Cards() const final {
        return this->Widgets().Select([](const Ref<Card>& card) -> Ref<SpecialRideCard> { return card; });
    }
};

} // namespace game
