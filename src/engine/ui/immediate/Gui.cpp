/*
 * Turns each stated control into a node that is kept between passes. A call fetches the open
 * group's next control from the `GuiSurface`, writes its size, text or value, and answers what the
 * user has done to it. Controls and groups therefore need a running pass, and each group stays
 * open for the calls that follow until its `End`. Where a control has a value, a pending use lets
 * the node's value win; otherwise the caller's is written in without notifying, so that it does
 * not count as a use.
 */
#include "engine/ui/immediate/Gui.h"

#include "engine/core/Engine.h"
#include "engine/render/Screen.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/controls/InputField.h"
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/controls/Toggle.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/immediate/GuiSurface.h"

namespace engine {
namespace {

constexpr Vec2 ReferenceSize{Screen::DefaultWidth, Screen::DefaultHeight};

GuiControl& Next(std::string_view kind, GuiSize size = {}) {
    GuiControl& control = GuiSurface::Current().Next(kind);
    // The node may be left from an earlier pass with another size, so every setting is written
    // again.
    LayoutElement& layout = *control.GetNode().GetOrAddComponent<LayoutElement>();
    layout.SetPreferredWidth(size.width);
    // A control without a width of its own shares in the spare width; one with a fixed width takes
    // none of it.
    layout.SetFlexibleWidth(size.width == LayoutSizes::None ? 1 : 0);
    layout.SetPreferredHeight(size.height);
    layout.SetMinHeight(size.minHeight);
    return control;
}

Label& ShowText(const GuiControl& control, const std::string& text) {
    Label& label = *control.GetNode().GetComponentInChildren<Label>();
    label.SetFontSize(Gui::Skin().fontSize);
    label.SetText(text);
    return label;
}

void BeginGroup(std::string_view kind) {
    GuiSurface::Current().Open(Next(kind).GetNode());
}

} // namespace

Vec2 Gui::ScreenSize() {
    return Screen::Size() / CanvasScaler::ScaleToFit(ReferenceSize, Screen::Size());
}

GuiSkin& Gui::Skin() {
    return PerRun<GuiSkin>();
}

void Gui::BeginArea(Vec2 topLeft, Vec2 size) {
    Node& area = GuiSurface::Current().Next("Area").GetNode();
    RectTransform& rect = *area.GetComponent<RectTransform>();
    // Callers count y downwards, while anchored positions count it upwards: 20 points from the top
    // become -20.
    rect.SetAnchoredPosition({topLeft.x, -topLeft.y});
    rect.SetSizeDelta(size);
    GuiSurface::Current().Open(area);
}

void Gui::BeginHorizontal(GuiGroup look) {
    BeginGroup(look == GuiGroup::Boxed ? "BoxedRow" : "PlainRow");
}

void Gui::BeginVertical(GuiGroup look) {
    BeginGroup(look == GuiGroup::Boxed ? "BoxedColumn" : "PlainColumn");
}

Vec2 Gui::BeginScrollView(Vec2 position, GuiSize size) {
    GuiControl& control = Next("ScrollView", size);
    ScrollRect& view = *control.GetComponent<ScrollRect>();
    // Only a position that differs from the last answer is an order to scroll. A caller that hands
    // back what it was given leaves the user's scrolling alone.
    if (position != control.answeredScroll) {
        view.StopMovement();
        view.Content()->SetAnchoredPosition(position);
    }
    GuiSurface::Current().Open(view.Content()->GetNode());
    return control.answeredScroll = view.Content()->AnchoredPosition();
}

void Gui::End() {
    GuiSurface::Current().Close();
}

void Gui::Label(const std::string& text, GuiSize size) {
    ShowText(Next("Words", size), text);
}

void Gui::Box(const std::string& text, GuiSize size) {
    ShowText(Next("BoxedWords", size), text);
}

void Gui::Space(float width) {
    Next("Gap", {.width = width, .height = 0}).GetComponent<LayoutElement>()->SetMinWidth(width);
}

bool Gui::Button(const std::string& text, GuiSize size) {
    GuiControl& control = Next("Push", size);
    control.GetNode().SetName(text);
    ShowText(control, text).SetTextAlign(Skin().buttonAlignment);
    return control.TakeUse();
}

bool Gui::Toggle(bool isOn) {
    // The padding counts on both sides of the middle, so 8 gives a square of 16.
    const float side = 2 * Skin().togglePadding;
    GuiControl& control = Next("Tick", {side, side, side});
    engine::Toggle& toggle = *control.GetComponent<engine::Toggle>();
    // After a click the toggle already holds the new state, which the caller's older `isOn` must
    // not overwrite.
    if (!control.TakeUse()) {
        toggle.SetIsOnWithoutNotify(isOn);
    }
    return toggle.IsOn();
}

float Gui::HorizontalSlider(float value, float min, float max) {
    GuiControl& control = Next("Range");
    Slider& slider = *control.GetComponent<Slider>();
    if (control.TakeUse()) {
        // The slider holds a share of the range: between 10 and 20, a share of 0.25 answers 12.5.
        value = Lerp(min, max, slider.Value());
    }
    slider.SetValueWithoutNotify(InverseLerp(min, max, value));
    return value;
}

std::string Gui::TextField(const std::string& text) {
    GuiControl& control = Next("Field");
    InputField& field = *control.GetComponent<InputField>();
    field.TextLabel().SetFontSize(Skin().fontSize);
    // `TakeUse` stands first so that it clears the use even while the field has the focus; behind
    // the focus test, an old use could hold back the caller's text later.
    if (!control.TakeUse() && !field.IsFocused()) {
        field.SetTextWithoutNotify(text);
    }
    return field.Text();
}

} // namespace engine
