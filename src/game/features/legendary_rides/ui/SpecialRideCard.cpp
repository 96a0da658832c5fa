/*
 * Slides cards in and out, singly or as a staggered row. Card and pool each keep their latest
 * sequence and kill it before starting another, so that two runs don't compete.
 */
#include "game/features/legendary_rides/ui/SpecialRideCard.h"

#include "game/ui/animations/UIVisibilityAnimationBase.h"

namespace game {

DESCRIBE(SpecialRideCard) {
    FIELDS(_slideFromRight, _slideFromLeft);
}

Sequence SpecialRideCard::PlayShowAnimation(bool playMovingLeft) {
    _sequence.Kill();
    return _sequence = (playMovingLeft ? _slideFromRight : _slideFromLeft)->Show();
}

Sequence SpecialRideCard::PlayHideAnimation(bool playMovingLeft) {
    _sequence.Kill();
    return _sequence = (playMovingLeft ? _slideFromRight : _slideFromLeft)->Hide();
}

float SpecialRideCard::ShowDuration() const {
    // Measured on the slide from the right alone, so the pool's timing assumes that the left one
    // lasts as long.
    return _slideFromRight->LengthShowAnimation();
}

DESCRIBE(SpecialRideCardsPool) {
    FIELDS(frecuency);
}

Sequence SpecialRideCardsPool::Stagger(Sequence (SpecialRideCard::*play)(bool), bool playMovingLeft) {
    _sequence.Kill();
    // Callbacks take no time, so this interval gives the sequence its length. Three cards with a
    // step of 0.07 start at 0, 0.07 and 0.14; if each takes 0.3, the whole lasts 0.44.
    _sequence = NewSequence().AppendInterval(ShowLength());
    float start = 0;
    for (const Ref<SpecialRideCard>& card : Cards()) {
        _sequence.InsertCallback(start, {this, [card, play, playMovingLeft] { ((*card).*play)(playMovingLeft); }});
        start += frecuency;
    }
    return _sequence;
}

void SpecialRideCardsPool::HideWidgetsInstantly() {
    for (const Ref<SpecialRideCard>& card : Cards()) {
        card->HideInstantly();
    }
}

float SpecialRideCardsPool::WidgetShowLength() const {
    return Cards().IsEmpty() ? 0 : Cards().First()->ShowDuration();
}

float SpecialRideCardsPool::ShowLength() const {
    return frecuency * static_cast<float>(std::max(Cards().Count() - 1, 0)) + WidgetShowLength();
}

} // namespace game
