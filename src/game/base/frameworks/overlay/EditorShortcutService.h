#pragma once

#include "engine/input/KeyCode.h"
#include "engine/scene/Scene.h"
#include "game/Game.h"

namespace game {

/// Keys that are held together, and the method that they stand for.
struct EditorShortcutHandler {
    static void Describe(Type<EditorShortcutHandler>& type);

    Array<KeyCode> keys;
    Event<> callback;
};

/// Keeps a scene's keyboard shortcuts in order for an editor. The game itself does not listen for them.
class EditorShortcutService : public Component {
public:
    static void Describe(Type<EditorShortcutService>& type);

    void Initialize() {}
    void Tick(float deltaTime) {}

    /// Sorts its child nodes by name.
    void ReorderShortcuts();

    /// Drops the handlers that have no keys or call nothing.
    void CleanShortcutHandlers();

private:
    List<EditorShortcutHandler> _shortcutHandlers;
};

/// Binds the scene's shortcut service.
class EditorShortcutModuleInstaller : public SceneInstaller {
public:
    static void Describe(Type<EditorShortcutModuleInstaller>& type);

    void InstallBindings(Container& container) override { container.BindInstance(editorShortcutService); }

private:
    Ref<EditorShortcutService> editorShortcutService;
};

} // namespace game
