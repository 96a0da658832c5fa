#pragma once

#include "engine/input/Input.h"
#include "engine/ui/controls/Selectable.h"

namespace engine {

class Label;

/// One line of text that the player types at the end of. A click gives it the keyboard; the enter key, or a press
/// elsewhere, ends the editing. Its `placeholder` shows while it is empty, and its `caret` blinks behind the text.
class InputField : public Selectable, public IPointerClickHandler {
public:
    static void Describe(Type<InputField>& type);

    const std::string& Text() const { return _text; }
    void SetText(const std::string& text);
    void SetTextWithoutNotify(const std::string& text);

    Label& TextLabel() const { return *_label; }

    bool IsFocused() const;
    void Focus();
    void Unfocus();

    void OnPointerClick(PointerEvent& event) override;

    Event<const std::string&> onValueChanged;
    Event<const std::string&> onSubmit;
    Event<const std::string&> onEndEdit;

protected:
    void OnEnable() override;
    void OnDisable() override;

private:
    void OnLateUpdate() override;

    void OnTextTyped(const std::string& typed);
    void OnKeyPressed(Key key);
    void ShowText();
    void ShowCaret();

    Ref<Label> _label;
    Ref<Node> _placeholder;
    Ref<RectTransform> _caret;
    std::string _text;
    int _characterLimit = 0;
    double _lastEditTime = 0;
};

} // namespace engine
