#pragma once

#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/buttons/HoldToRepeat.h"

namespace game {

/// Makes a widget button click for as long as it is held. All its clicks come from the hold, and none from the release.
template <class Base>
class Repeatable : public Base, public HoldToRepeat {
public:
    /// Clicks no more until the next press.
    void EndHold() {
        if (this->_isPressedDown) {
            ReleaseClick(false);
        }
    }

protected:
    void StartClick() override {
        Base::StartClick();
        if (this->Interactable()) {
            BeginHold();
        }
    }

    void ReleaseClick(bool isValidClick) override {
        this->_isPressedDown = false;
        StopPulse(this->GetNode());
        this->ShowClickReleasedAnimation(isValidClick);
    }

    void ShowClickFxFeedback() override {
        if (TakeFxTurn()) {
            Base::ShowClickFxFeedback();
        }
    }

    void PlaySound() override {
        if (TakeSoundTurn()) {
            Base::PlaySound();
        }
    }

    Sequence ShowClickDownAnimationInternal() override { return this->PressAnimation(Ease::Flash, PulseLegs); }

private:
    void OnUpdate() override {
        if (!this->_isPressedDown) {
            return;
        }
        if (!this->CanBePressed()) {
            ReleaseClick(false);
        } else if (this->IsPointerInside() && !this->_isDragging && TakeDueClick(this->TimeLastClick())) {
            this->OnClickDetected();
            if (this->_isPressedDown) {
                Pulse(this->GetNode());
            }
        }
    }
};

/// A standard button that repeats while it is held.
class GalvoraRepeatableButton : public Repeatable<GalvoraButton> {};

} // namespace game
