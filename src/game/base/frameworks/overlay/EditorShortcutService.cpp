/*
 * Tidies a scene's shortcut data: it numbers the child nodes by name and removes the handlers that
 * could not do anything.
 */
#include "game/base/frameworks/overlay/EditorShortcutService.h"

namespace game {
namespace {

bool IsIncomplete(EditorShortcutHandler& handler) {
    const std::vector<EventBase::Wire>& listeners = handler.callback.Wires();
    // The emptiness test must come before front(), which is undefined on an empty vector.
    return handler.keys.IsEmpty() || listeners.empty() || listeners.front().method.empty();
}

} // namespace

DESCRIBE(EditorShortcutHandler) {
    FIELDS(keys, callback);
}

DESCRIBE(EditorShortcutService) {
    FIELDS(_shortcutHandlers);
    METHODS(ReorderShortcuts, CleanShortcutHandlers);
}

void EditorShortcutService::ReorderShortcuts() {
    List<Ref<Node>> children = GetNode().Children();
    // Lower-casing the names makes the order ignore case, so "apple" comes before "Banana".
    children.SortBy([](const Ref<Node>& child) { return ToLower(child->Name()); });
    for (int index = 0; index < children.Count(); ++index) {
        children[index]->SetSiblingIndex(index);
    }
}

void EditorShortcutService::CleanShortcutHandlers() {
    _shortcutHandlers.RemoveAll(IsIncomplete);
}

DESCRIBE(EditorShortcutModuleInstaller) {
    FIELDS(editorShortcutService);
}

} // namespace game
