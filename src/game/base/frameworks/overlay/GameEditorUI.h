#pragma once

#include "engine/ui/immediate/Gui.h"
#include "game/Game.h"

namespace game {

/// Labelled controls for the pages of the overlay. Each answers its value as the user has left it.
class GameEditorUI {
public:
    static void SeparatorWide() { Gui::Box("", {.height = 10, .minHeight = 16}); }
    static void SeparatorMedium() { Gui::Box("", {.height = 8, .minHeight = 10}); }
    static void SeparatorThin() { Gui::Box("", {.height = 4, .minHeight = 6}); }

    static std::string TextField(const std::string& label, const std::string& value);
    static bool Toggle(const std::string& label, bool value);
    static float Slider(const std::string& label, float value, float min, float max);

    // These two skip what cannot be part of the number, and keep the value when no number is left.
    static int IntField(const std::string& label, int value);
    /// It takes no minus sign.
    static float FloatField(const std::string& label, float value);

    /// A section that a click on its heading folds. Draw its content if it is open, and end it in either case.
    static bool StartCollapse(const std::string& label, bool open);
    static void EndCollapse();

    // A choice among at least one name; one that is not among them counts as the first. The caller keeps `isOpen`.
    static int ListPicker(const std::string& label, int currentIndex, const List<std::string>& names, bool& isOpen);
    static std::string ListPicker(const std::string& label, const std::string& currentName,
                                  const List<std::string>& names, bool& isOpen);

    /// Goes back to the page that has pushed this one.
    static bool BackButton();

    /// A scroll view of the pane's size, less the height that the page draws above it. `Gui::End` ends it.
    static Vec2 BeginPaneScrollView(Vec2 position, int headHeight = 0);
};

} // namespace game
