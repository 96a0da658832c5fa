/*
 * Lets the player choose the initial multiplier, in two forms: one button that steps through the
 * configured list, and a button that shows one given value and reports its clicks to a listener.
 * The stepping button keeps its own index, passes it to the use cases and then redraws itself. The
 * other form leaves the choice entirely to its listener.
 */
#include "game/features/minigames/pachinko/ui/PachinkoInitialMultipliersWidget.h"

#include "engine/core/locale/Format.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/services/audio/AudioSystem.h"
#include "game/features/minigames/pachinko/PachinkoUseCases.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(PachinkoInitialMultipliersWidget) {
    INJECT(_pachinkoUseCases, _pachinkoSettings, _audioSystem);
    FIELDS(initialMultiplierLabel, buttonImage, multiplierButtonImages, multiplierSounds);
    PARTS(multiplierButton);
}

void PachinkoInitialMultipliersWidget::OnMultiplierButtonWidget() {
    // Wraps round: with three multipliers the index goes 0, 1, 2 and back to 0. The settings must
    // list at least one multiplier, as there is no remainder by zero.
    _index = Remainder(_index + 1, _pachinkoSettings->initialMultipliers.Count());
    // The sound belongs to the new index, so the step above has to come first.
    _audioSystem->Play(ArrayUtils::SafeGet(multiplierSounds, _index));
    // Has to precede the refresh, which reads the multiplier back from the use cases for the
    // label.
    _pachinkoUseCases->SetInitialMultiplier(_index);
    RefreshInitialMultiplierButton();
}

void PachinkoInitialMultipliersWidget::RefreshInitialMultiplierButton() {
    // The picture comes from the local `_index` and the text from the use cases, so the two have
    // to refer to the same entry.
    buttonImage->SetSprite(ArrayUtils::SafeGet(multiplierButtonImages, _index));
    initialMultiplierLabel->SetText(Format("x{0}", _pachinkoUseCases->GetCurrentInitialMultiplier()));
}

void PachinkoInitialMultipliersWidget::EnableButton() {
    multiplierButton->SetInteractable(true);
}

void PachinkoInitialMultipliersWidget::DisableButton() {
    multiplierButton->SetInteractable(false);
}

void PachinkoInitialMultipliersWidget::Show() {
    GetNode().SetActive(true);
}

void PachinkoInitialMultipliersWidget::Hide() {
    GetNode().SetActive(false);
}

void PachinkoInitialMultipliersWidget::SubscribeToEventsInternal() {
    Listen(multiplierButton->onClick, {this, &PachinkoInitialMultipliersWidget::OnMultiplierButtonWidget});
}

DESCRIBE(PachinkoSetInitialMultiplierWidget) {
    FIELDS(multiplierLabel);
    PARTS(button);
}

void PachinkoSetInitialMultiplierWidget::SetMultiplier(int multiplier) {
    // A multiplier of 5 reads as "x5".
    multiplierLabel->SetText(Format("x{0}", multiplier));
}

void PachinkoSetInitialMultiplierWidget::EnableButton() {
    button->SetInteractable(true);
}

void PachinkoSetInitialMultiplierWidget::DisableButton() {
    button->SetInteractable(false);
}

void PachinkoSetInitialMultiplierWidget::SubscribeToEventsInternal() {
    Listen(button->onClick, {this, &PachinkoSetInitialMultiplierWidget::OnClick});
}

void PachinkoSetInitialMultiplierWidget::OnClick() {
    // The listener is held weakly, so it may be unset or already gone at the time of the click,
    // which is then ignored.
    if (_listener) {
        _listener->OnSetInitialMultiplierWidgetClicked(*this);
    }
}

} // namespace game
