#pragma once

#include "engine/core/Math.h"
#include "engine/render/text/Lettering.h"
#include "engine/ui/layout/Layout.h"

namespace engine {

/// How the controls look from now on. Their texts always wrap, and a toggle is only a picture.
struct GuiSkin {
    float fontSize = 13;
    TextAlign buttonAlignment = TextAlign::Center;
    float togglePadding = 8; ///< On each side of its middle.
};

/// The size that a control asks for. By default it takes the spare width, and the height that it needs.
struct GuiSize {
    float width = LayoutSizes::None;
    float height = LayoutSizes::None;
    float minHeight = LayoutSizes::None;
};

enum class GuiGroup { Plain, Boxed };

/// Controls for developers' tools, which code states anew in every frame, during the pass of a `GuiSurface`:
///
///     if (Gui::Button("Refuel")) {
///         kart.Refuel();
///     }
///     kart.name = Gui::TextField(kart.name);
///
/// Lengths are points of the default window, from the top left, whatever size the screen has.
class Gui {
public:
    static Vec2 ScreenSize();
    static GuiSkin& Skin();

    // Groups. Everything stands in an area, which also keeps touches from what lies under it.

    static void BeginArea(Vec2 topLeft, Vec2 size);
    static void BeginHorizontal(GuiGroup look = GuiGroup::Plain);
    static void BeginVertical(GuiGroup look = GuiGroup::Plain);

    /// Answers how far it is scrolled now.
    static Vec2 BeginScrollView(Vec2 position, GuiSize size);

    /// Ends the group that was begun last.
    static void End();

    // Controls. Each answers its value as the user has left it.

    static void Label(const std::string& text, GuiSize size = {});
    static void Box(const std::string& text, GuiSize size = {});
    static void Space(float width);
    static bool Button(const std::string& text, GuiSize size = {});
    static bool Toggle(bool isOn);
    static float HorizontalSlider(float value, float min, float max);

    /// While it is being typed in, it keeps its own text.
    static std::string TextField(const std::string& text);
};

} // namespace engine
