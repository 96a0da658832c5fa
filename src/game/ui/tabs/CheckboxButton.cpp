/*
 * Shows a switch as on or off by playing one of two stored sequences, which by default just swap
 * the icon. Show creates them the first time, replacing any set before; Select and Deselect then
 * replay them.
 */
#include "game/ui/tabs/CheckboxButton.h"

#include "engine/ui/graphics/Image.h"

namespace game {

DESCRIBE(CheckboxButton) {
    FIELDS(icon, isSelected);
}

void CheckboxButton::Show() {
    GetNode().SetActive(true);
    if (!std::exchange(_isInitialized, true)) {
        SetSelectedTween(IconChange("icon_control_on"));
        SetDeselectedTween(IconChange("icon_control_off"));
    }
}

void CheckboxButton::Select() {
    isSelected = true;
    _deselectedTween.Pause();
    _selectedTween.Restart();
}

void CheckboxButton::Deselect() {
    isSelected = false;
    if (_deselectedTween) {
        _selectedTween.Pause();
        _deselectedTween.Restart();
    } else {
        // With no deselected sequence, the selected one is played backwards from its end.
        _selectedTween.GoTo(_selectedTween.Duration());
        _selectedTween.PlayBackwards();
    }
}

Sequence CheckboxButton::IconChange(const std::string& spriteName) {
    const Action<> change{this, [this, spriteName] { icon->SetSpriteByName(spriteName); }};
    // Kept alive after completion for replaying, and paused so that creating it does not change
    // the icon. The weak callback keeps the stored sequence from holding its own button alive.
    return NewSequence().SetId("UI").SetLink(*this).SetAutoKill(false).AppendCallback(change.Weakly()).Pause();
}

} // namespace game
