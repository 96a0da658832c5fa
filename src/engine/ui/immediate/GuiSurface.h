#pragma once

#include "engine/scene/Component.h"

namespace engine {

/// One control on a `GuiSurface`. It remembers what the user has done to it until the next pass asks.
class GuiControl : public Component {
public:
    /// Whether it was clicked or changed since this was last asked.
    bool TakeUse() { return std::exchange(_wasUsed, false); }

    std::string kind;
    Vec2 answeredScroll{0}; ///< Of a scroll view. To be given another position is to be told to go there.

protected:
    void OnCreate() override;

private:
    bool _wasUsed = false;
};

/// Runs the passes of the developers' tools once a frame, while it is active, and shows what they state through `Gui`.
///
/// The controls are ordinary nodes, so they are laid out, drawn and touched like any menu. Each is a copy of the
/// template of its kind, and is kept for as long as every pass asks for that kind in that place.
class GuiSurface : public Component {
public:
    static void Describe(Type<GuiSurface>& type);

    Event<> onGui;
    Event<> onGizmos; ///< After the GUI pass, for tools that mark things in the world.

    // For `Gui`.

    /// The surface whose pass is running; throws outside one.
    static GuiSurface& Current();

    /// The next control of the open group.
    GuiControl& Next(std::string_view kind);
    void Open(Node& group);
    void Close();

private:
    struct OpenGroup {
        Ref<Node> node;
        int statedCount = 0;
    };

    void OnUpdate() override;

    Ref<Node> _templates;
    Ref<Node> _controls;
    List<OpenGroup> _openGroups;
};

} // namespace engine
