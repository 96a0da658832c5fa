/*
 * Edits one line of text, fed by the typed-text and key events it subscribes to while focused. A
 * single shared record names the field that has the keyboard: Focus takes it from the previous
 * owner, and Unfocus gives it up, drops the subscriptions and reports the end of editing. Typing,
 * backspace and SetText all run through SetTextWithoutNotify, which filters the text, restarts the
 * caret's blinking and refreshes the label.
 */
#include "engine/ui/controls/InputField.h"

#include "engine/core/Engine.h"
#include "engine/core/Time.h"
#include "engine/ui/events/EventSystem.h"
#include "engine/ui/graphics/Label.h"

namespace engine {

namespace {

constexpr double CaretBlinkSeconds = 1;

// Shared by the fields, and weak so that it does not keep the focused one alive.
struct Keyboard {
    Weak<InputField> owner;
};

// In UTF-8 the bytes that continue a character have the form 10xxxxxx. A two-byte character such
// as C3 A9 therefore counts once, at C3.
bool StartsCharacter(char byte) {
    return (byte & 0xC0) != 0x80;
}

/// The text without line breaks and other control characters, cut to a number of characters.
std::string SingleLine(const std::string& text, int characterLimit) {
    std::string line;
    int count = 0;
    for (const char byte : text) {
        if (std::iscntrl(static_cast<unsigned char>(byte))) {
            continue;
        }
        // The count rises on a character's first byte, before that byte is added, so the cut never
        // splits a character. A limit of 0 or less means no limit.
        count += StartsCharacter(byte);
        if (characterLimit > 0 && count > characterLimit) {
            break;
        }
        line += byte;
    }
    return line;
}

std::string WithoutLastCharacter(const std::string& text) {
    // The backward search passes over continuation bytes to the first byte of the last character.
    // The base of a reverse iterator lies one past its element, hence the minus one.
    const auto last = std::find_if(text.rbegin(), text.rend(), StartsCharacter);
    return last == text.rend() ? "" : std::string(text.begin(), last.base() - 1);
}

} // namespace

DESCRIBE(InputField) {
    FIELD_AS(_label, "textLabel");
    type.Field("placeholder", &InputField::_placeholder, false);
    type.Field("caret", &InputField::_caret, false);
    FIELD_AS(_text, "value");
    FIELD_AS(_characterLimit, "characterLimit");
    FIELDS(onValueChanged, onSubmit, onEndEdit);
}

void InputField::SetText(const std::string& text) {
    const std::string before = _text;
    SetTextWithoutNotify(text);
    if (_text != before) {
        // Listeners get a copy, so one that sets the text again does not change the string the
        // others are reading.
        onValueChanged.Invoke(std::string(_text));
    }
}

void InputField::SetTextWithoutNotify(const std::string& text) {
    _text = SingleLine(text, _characterLimit);
    _lastEditTime = Time::RealSinceStart();
    ShowText();
}

bool InputField::IsFocused() const {
    return PerRun<Keyboard>().owner == this;
}

void InputField::Focus() {
    if (IsFocused() || !IsActiveAndEnabled() || !IsInteractable()) {
        return;
    }
    // The previous owner must let go before this field takes over, because Unfocus works only for
    // the current owner and turns off the text input that is turned on below.
    if (const Ref<InputField> previous = PerRun<Keyboard>().owner) {
        previous->Unfocus();
    }
    PerRun<Keyboard>().owner = this;
    _lastEditTime = Time::RealSinceStart();
    Input::SetWantsText(true);
    Input::TextTyped().Add({this, &InputField::OnTextTyped});
    Input::KeyPressed().Add({this, &InputField::OnKeyPressed});
}

void InputField::Unfocus() {
    if (!IsFocused()) {
        return;
    }
    PerRun<Keyboard>().owner = nullptr;
    Input::SetWantsText(false);
    Input::TextTyped().RemoveAllOf(this);
    Input::KeyPressed().RemoveAllOf(this);
    // Comes last, so a listener finds the field unfocused and can focus it again without being
    // undone.
    onEndEdit.Invoke(std::string(_text));
}

void InputField::OnPointerClick(PointerEvent& event) {
    if (CanBePressed()) {
        Focus();
    }
}

void InputField::OnEnable() {
    Selectable::OnEnable();
    ShowText();
    ShowCaret();
}

void InputField::OnDisable() {
    Selectable::OnDisable();
    Unfocus();
}

void InputField::OnLateUpdate() {
    // A press ends the editing only when the selected node is not this one, so pressing the field
    // itself keeps the focus.
    if (!IsInteractable() || (Input::WasPressed() && EventSystem::Selected() != &GetNode())) {
        Unfocus();
    }
    ShowCaret();
}

void InputField::OnTextTyped(const std::string& typed) {
    SetText(_text + typed);
}

void InputField::OnKeyPressed(Key key) {
    if (key == Key::Backspace) {
        SetText(WithoutLastCharacter(_text));
    } else if (key == Key::Enter) {
        Unfocus(); // First, so that who does not take the text can let the player go on typing.
        onSubmit.Invoke(std::string(_text));
    }
}

void InputField::ShowText() {
    // Typed markup is shown as plain characters instead of being read as formatting.
    _label->SetIsRichText(false);
    _label->SetText(_text);
    if (_placeholder) {
        _placeholder->SetActive(_text.empty());
    }
}

void InputField::ShowCaret() {
    if (!_caret) {
        return;
    }
    // Counted from the last edit, so the caret is lit right after typing: lit at 0.25 seconds,
    // dark at 0.75, lit again at 1.25.
    const double blinks = (Time::RealSinceStart() - _lastEditTime) / CaretBlinkSeconds;
    const bool isLit = IsFocused() && blinks - std::floor(blinks) < 0.5;
    Node& caret = _caret->GetNode();
    caret.SetActive(isLit);
    if (isLit) {
        const Vec3 textEnd = _label->GetNode().TransformPoint({_label->TextBounds().Max().x + _caret->Width(), 0, 0});
        caret.SetPosition({textEnd.x, caret.Position().y, caret.Position().z});
    }
}

} // namespace engine
