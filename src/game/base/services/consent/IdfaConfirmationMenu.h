#pragma once

#include "game/Game.h"

namespace engine {
class Button;
class Label;
} // namespace engine

namespace game {

/// Explains ad tracking before the system asks for it. There is one for the whole run.
class IdfaConfirmationMenu : public Component {
public:
    static void Describe(Type<IdfaConfirmationMenu>& type);
    static Ref<IdfaConfirmationMenu> Instance();

    void Show();
    void Hide();
    void SetText(const std::string& text);
    void SetCallback(const Action<>& callback) { _callback = callback; }
    void OnButtonClicked() { _callback(); }

protected:
    void OnCreate() override;

private:
    void SetIsShown(bool isShown);

    Ref<Button> _button;
    Ref<Label> _label;
    Ref<Node> _background;
    Ref<Node> _content;
    Action<> _callback;
};

} // namespace game
