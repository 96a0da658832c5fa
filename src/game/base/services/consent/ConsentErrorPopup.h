#pragma once

#include "game/Game.h"

namespace engine {
class Button;
class Label;
} // namespace engine

namespace game {

/// Shows why the consent form is missing.
class ConsentErrorPopup : public Component {
public:
    static void Describe(Type<ConsentErrorPopup>& type);

    void SetActive(bool isActive) { GetNode().SetActive(isActive); }
    void ShowWithMessage(const std::string& text);

    Action<> OnCloseButton;

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    Ref<Label> _messageLabel;
    Ref<Button> _closeButton;
};

} // namespace game
