#pragma once

#include "engine/tween/Tween.h"
#include "game/Game.h"

namespace engine {
class Image;
}

namespace game {

/// The look of a switch in the settings. Its owner takes the taps and says which way it stands.
class CheckboxButton : public Component {
public:
    static void Describe(Type<CheckboxButton>& type);

    /// Until it has been shown once, selecting changes only the flag.
    void Show();
    void Hide() { GetNode().SetActive(false); }
    void Select();
    void Deselect();

    /// The sequences are played again and again, so they must not be killed on completion.
    void SetSelectedTween(const Sequence& sequence) { std::exchange(_selectedTween, sequence).Kill(); }
    void SetDeselectedTween(const Sequence& sequence) { std::exchange(_deselectedTween, sequence).Kill(); }

    Ref<Image> icon;
    bool isSelected = false;

private:
    Sequence IconChange(const std::string& spriteName);

    Sequence _selectedTween;
    Sequence _deselectedTween;
    bool _isInitialized = false;
};

} // namespace game
