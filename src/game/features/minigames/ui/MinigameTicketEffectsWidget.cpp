/*
 * Plays the effects for tickets gained and spent. General tickets animate the tracker and a delta
 * label together. Specific tickets take two paths: a gain goes to the shared currency reward
 * effect, starting from a source node, while spending uses a delta label. An opened chest shakes
 * one element.
 */
#include "game/features/minigames/ui/MinigameTicketEffectsWidget.h"

#include "engine/animation/Animator.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(MinigameTicketsDeltaWidget) {
    INJECT(_resourcesUIService);
    FIELDS(_ticketImage, _ticketsDeltaLabel, _ticketsDeltaAnimator);
}

void MinigameTicketsDeltaWidget::PlayTicketsAddAnimation(const std::string& ticketId, double amount) {
    Play(ticketId, amount, "Add");
}

void MinigameTicketsDeltaWidget::PlayTicketsSpentAnimation(const std::string& ticketId, double amount) {
    // Callers pass the amount spent as a positive number. The sign is turned here, so 1 becomes -1
    // for the label.
    Play(ticketId, -amount, "Spend");
}

// The one path for gains and losses. The state must name one in the delta's animator.
void MinigameTicketsDeltaWidget::Play(const std::string& ticketId, double delta, const std::string& state) {
    // Icon and text are set before the animation starts, so it does not begin with those of the
    // previous play.
    _ticketImage->SetSprite(_resourcesUIService->GetResourceDefaultIcon(ResourceUtils::ToResource(ticketId)));
    _ticketsDeltaLabel->SetText(NumberUtils::ToReadableValueDelta(delta));
    _ticketsDeltaAnimator->Play(state);
}

DESCRIBE(MinigameTicketEffectsWidget) {
    INJECT(_currencyRewardsUseCases);
    FIELDS(_ticketsTrackerAnimator, _elementToTremble, _pirateTremblingDuration, _pirateTremblingStrength,
           _pirateTremblingVibrato);
    PARTS(_generalTicketsDelta, _specificTicketsDelta);
}

void MinigameTicketEffectsWidget::PlayGeneralTicketAddAnimation(const std::string& ticketId, double amount) {
    // The tracker and the delta label have separate animators, each with its own "Add" and "Spend"
    // states.
    _ticketsTrackerAnimator->Play("Add");
    _generalTicketsDelta->PlayTicketsAddAnimation(ticketId, amount);
}

void MinigameTicketEffectsWidget::PlayGeneralTicketSpentAnimation(const std::string& ticketId, double amount) {
    _ticketsTrackerAnimator->Play("Spend");
    _generalTicketsDelta->PlayTicketsSpentAnimation(ticketId, amount);
}

void MinigameTicketEffectsWidget::PlaySpecificTicketAddAnimation(const std::string& ticketId, double amount,
                                                                 Node& source) {
    _currencyRewardsUseCases->ShowCurrencyReward(ticketId, amount, source);
}

void MinigameTicketEffectsWidget::PlaySpecificTicketSpentAnimation(const std::string& ticketId, double amount) {
    _specificTicketsDelta->PlayTicketsSpentAnimation(ticketId, amount);
}

void MinigameTicketEffectsWidget::PlayPirateChestOpenedAnimation(bool success) {
    // Ends a shake that is still running, so the element is back at rest before the next one
    // starts. Otherwise quick repeats would shake around a displaced position. The first call
    // reaches a Tween that has not been started.
    _trembling.Complete();
    // Equal strength in x and y and none in z, so the element stays in its plane. With the
    // defaults that is 25, 25 and 0.
    _trembling = Tweens::ShakePosition(*_elementToTremble, {_pirateTremblingStrength, _pirateTremblingStrength, 0},
                                       _pirateTremblingDuration, _pirateTremblingVibrato);
}

} // namespace game
