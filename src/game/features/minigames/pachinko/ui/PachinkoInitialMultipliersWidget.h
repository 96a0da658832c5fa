/*
 * Declares two button widgets for the initial multiplier. One cycles through the settings' list by
 * itself and applies each step through the use cases; the other shows a value it is given and
 * tells a listener that it was clicked.
 */
#pragma once

#include "game/features/minigames/pachinko/PachinkoMinigameController.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class Image;
class Label;
class Sprite;
}

namespace game {

class AudioSystem;
class GalvoraButton;
class PachinkoSetInitialMultiplierWidget;
class PachinkoUseCases;

/// A button that goes round the initial multipliers.
class PachinkoInitialMultipliersWidget : public BaseWidget {
public:
    static void Describe(Type<PachinkoInitialMultipliersWidget>& type);

    void OnMultiplierButtonWidget();
    void RefreshInitialMultiplierButton();
    void EnableButton();
    void DisableButton();
    void Show();
    void Hide();

protected:
    void SubscribeToEventsInternal() override;

private:
    Inject<PachinkoUseCases> _pachinkoUseCases;
    Inject<PachinkoMinigameController::Settings> _pachinkoSettings;
    Inject<AudioSystem> _audioSystem;
    Ref<Label> initialMultiplierLabel;
    Ref<Image> buttonImage;
    // Read with the same `_index` as the sounds and the settings' multipliers, so entry 2 of each
    // belongs to the third multiplier.
    Array<Ref<Sprite>> multiplierButtonImages;
    Array<std::string> multiplierSounds;
    Ref<GalvoraButton> multiplierButton;
    // Position in the settings' list, not the multiplier's value; it moves on only in
    // OnMultiplierButtonWidget.
    int _index = 0;
};

/// Hears its button.
class IPachinkoSetInitialMultiplierWidgetListener : public virtual Object {
public:
    // The widget offers no getter for its multiplier, so a listener with several buttons tells
    // them apart by this reference.
    virtual void OnSetInitialMultiplierWidgetClicked(PachinkoSetInitialMultiplierWidget& widget) = 0;
};

/// A button for one initial multiplier.
class PachinkoSetInitialMultiplierWidget : public BaseWidget {
public:
    static void Describe(Type<PachinkoSetInitialMultiplierWidget>& type);

    // Replaces any earlier listener. The caller must keep the new one alive, as only a weak
    // reference stays here.
    void SetListener(const Ref<IPachinkoSetInitialMultiplierWidgetListener>& listener) { _listener = listener; }
    void SetMultiplier(int multiplier);
    void EnableButton();
    void DisableButton();

protected:
    void SubscribeToEventsInternal() override;

private:
    void OnClick();

    Ref<Label> multiplierLabel;
    Ref<GalvoraButton> button;
    // Weak, so a listener that owns these widgets forms no ownership cycle with them.
    Weak<IPachinkoSetInitialMultiplierWidgetListener> _listener;
};

} // namespace game
