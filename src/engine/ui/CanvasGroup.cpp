/*
 * Combines the enabled groups found on and above a node: their alphas multiply, so 0.5 under 0.5
 * gives 0.25, while one group that refuses interaction or raycasts decides for the node. With no
 * groups, alpha stays 1.
 */
#include "engine/ui/CanvasGroup.h"

namespace engine {

namespace {

List<Ref<CanvasGroup>> GroupsOver(const Node& node) {
    List<Ref<CanvasGroup>> groups;
    for (const Ref<CanvasGroup>& group : node.GetComponentsInParent<CanvasGroup>()) {
        // Skipped before its flag is read, so a disabled group cannot cut off those above it.
        if (!group->IsComponentEnabled()) {
            continue;
        }
        groups.Add(group);
        // Breaks after adding, so this group still counts itself.
        if (group->IgnoresParentGroups()) {
            break;
        }
    }
    return groups;
}

} // namespace

DESCRIBE(CanvasGroup) {
    type.Property("alpha", &CanvasGroup::Alpha, &CanvasGroup::SetAlpha);
    FIELD_AS(_isInteractable, "interactable");
    FIELD_AS(_blocksRaycasts, "blocksRaycasts");
    FIELD_AS(_ignoresParentGroups, "ignoresParentGroups");
}

float CanvasGroup::AlphaAt(const Node& node) {
    float alpha = 1;
    for (const Ref<CanvasGroup>& group : GroupsOver(node)) {
        alpha *= group->_alpha;
    }
    return alpha;
}

bool CanvasGroup::IsInteractableAt(const Node& node) {
    return GroupsOver(node).All([](const Ref<CanvasGroup>& group) { return group->_isInteractable; });
}

bool CanvasGroup::BlocksRaycastsAt(const Node& node) {
    return GroupsOver(node).All([](const Ref<CanvasGroup>& group) { return group->_blocksRaycasts; });
}

} // namespace engine
