/*
 * Builds labelled controls from immediate-mode Gui calls: a control is drawn and answers its new
 * state in the same call, so the caller has to store the answer and pass it in again next time.
 * Every group that is begun needs its own Gui::End, either inside one function or across a pair
 * such as StartCollapse and EndCollapse. The slider, the back button and the pane's scroll view
 * also reach for the started overlay, so they must not be called without one.
 */
#include "game/base/frameworks/overlay/GameEditorUI.h"

#include "engine/core/locale/Format.h"
#include "game/base/frameworks/overlay/GameEditor.h"
#include "game/base/frameworks/overlay/GameEditorSettings.h"

namespace game {
namespace {

constexpr float SectionIndent = 12;
constexpr float SliderValueShareOfWidth = 0.2f;
constexpr GuiSize MarkSize{.width = 20};

// Drops every character outside the allowed set and keeps the order of the rest: with the digits
// allowed, "1x2" becomes "12".
std::string Keeping(std::string_view allowed, std::string text) {
    std::erase_if(text, [allowed](char letter) { return allowed.find(letter) == std::string_view::npos; });
    return text;
}

bool LeftAlignedButton(const std::string& text) {
    Gui::Skin().buttonAlignment = TextAlign::Left;
    const bool isClicked = Gui::Button(text);
    // The alignment belongs to the skin and not to this button, so it is put back before other
    // buttons are drawn.
    Gui::Skin().buttonAlignment = TextAlign::Center;
    return isClicked;
}

bool ListEntry(const std::string& name, bool isShown) {
    Gui::BeginHorizontal();
    Gui::Label(isShown ? " > " : " - ", MarkSize);
    const bool isClicked = LeftAlignedButton(name);
    Gui::End();
    return isClicked;
}

// Leaves the row open; the caller adds its control and then calls Gui::End.
void BeginLabelledRow(const std::string& label) {
    Gui::BeginHorizontal();
    Gui::Label(label);
}

} // namespace

std::string GameEditorUI::TextField(const std::string& label, const std::string& value) {
    BeginLabelledRow(label);
    std::string edited = Gui::TextField(value);
    Gui::End();
    return edited;
}

bool GameEditorUI::Toggle(const std::string& label, bool value) {
    BeginLabelledRow(label);
    const bool isOn = Gui::Toggle(value);
    Gui::End();
    return isOn;
}

float GameEditorUI::Slider(const std::string& label, float value, float min, float max) {
    // A fifth of the pane's width: 50 for a pane of 250.
    const float valueWidth =
        SliderValueShareOfWidth * static_cast<float>(GameEditor::instance()->settings->menuWidth());
    Gui::BeginVertical(GuiGroup::Boxed);
    BeginLabelledRow(label);
    Gui::Label(FormatNumber(value, "0.000", Culture::Invariant()), {.width = valueWidth});
    Gui::End();
    const float slid = Gui::HorizontalSlider(value, min, max);
    Gui::End();
    return slid;
}

int GameEditorUI::IntField(const std::string& label, int value) {
    return ParseInt(Keeping("-0123456789", TextField(label, std::to_string(value)))).value_or(value);
}

float GameEditorUI::FloatField(const std::string& label, float value) {
    // The invariant culture writes a decimal point, which the filter below keeps. A decimal comma
    // would be filtered out and turn 1,5 into 15.
    const std::string shown = FormatNumber(value, "#.0######", Culture::Invariant());
    return ParseFloat(Keeping("0123456789.", TextField(label, shown))).value_or(value);
}

bool GameEditorUI::StartCollapse(const std::string& label, bool open) {
    Gui::BeginVertical(GuiGroup::Boxed);
    const bool isClicked = LeftAlignedButton((open ? "▼ " : "▷ ") + label);
    Gui::BeginHorizontal();
    Gui::Space(SectionIndent);
    Gui::BeginVertical();
    // A click flips the state: open and clicked gives false. The arrow above was drawn with the
    // earlier state, so it turns in the next pass.
    return open != isClicked;
}

// Closes the inner column, the indented row and the box, which StartCollapse opens even for a
// folded section.
void GameEditorUI::EndCollapse() {
    Gui::End();
    Gui::End();
    Gui::End();
}

int GameEditorUI::ListPicker(const std::string& label, int currentIndex, const List<std::string>& names, bool& isOpen) {
    int shown = names.HasIndex(currentIndex) ? currentIndex : 0;
    Gui::BeginVertical(GuiGroup::Boxed);
    BeginLabelledRow(label);
    if (Gui::Button(names[shown])) {
        isOpen = !isOpen;
    }
    Gui::End();

    // The count is fixed before the loop, so a pick that closes the list still lets the remaining
    // entries be drawn in this pass.
    const int listedCount = isOpen ? names.Count() : 0;
    for (int index = 0; index < listedCount; ++index) {
        if (ListEntry(names[index], index == shown)) {
            isOpen = false;
            shown = index;
        }
    }
    Gui::End();
    return shown;
}

std::string GameEditorUI::ListPicker(const std::string& label, const std::string& currentName,
                                     const List<std::string>& names, bool& isOpen) {
    return names[ListPicker(label, names.IndexOf(currentName), names, isOpen)];
}

bool GameEditorUI::BackButton() {
    const bool isClicked = Gui::Button("Back");
    if (isClicked) {
        GameEditor::instance()->PopMenu();
    }
    return isClicked;
}

Vec2 GameEditorUI::BeginPaneScrollView(Vec2 position, int headHeight) {
    const GameEditorSettings& settings = *GameEditor::instance()->settings;
    // A pane 550 high with a head of 30 leaves 520 for the view.
    const Vec2 size(settings.menuWidth(), settings.menuHeight() - headHeight);
    return Gui::BeginScrollView(position, {size.x, size.y});
}

} // namespace game
