#pragma once

#include "game/ui/buttons/GalvoraButtonBase.h"

namespace engine {
class UIParticles;
}

namespace game {

/// The standard button of the widgets.
class GalvoraButton : public GalvoraButtonBase {
public:
    static void Describe(Type<GalvoraButton>& type);

protected:
    void ShowClickFxFeedback() override;
    Sequence ShowClickReleasedAnimationInternal(bool isValidClick) override;

private:
    Ref<UIParticles> _onClickedUIFx;
};

/// A button that also recolours its label and switches nodes as it becomes interactable or not.
class GalvoraButtonConfigurable : public GalvoraButton {
public:
    struct SceneObjectSetting {
        static void Describe(Type<SceneObjectSetting>& type);

        Ref<Node> sceneObject;
        bool activateWhenEnabled = false;
        bool activateWhenDisabled = false;
    };

    static void Describe(Type<GalvoraButtonConfigurable>& type);

protected:
    void OnInteractableSet() override;

private:
    Ref<Label> _buttonLabel;
    List<SceneObjectSetting> _sceneObjectSettings;
    bool _changeLabelColor = false;
    Color _enabledLabelColor;
    Color _disabledLabelColor;
};

} // namespace game
