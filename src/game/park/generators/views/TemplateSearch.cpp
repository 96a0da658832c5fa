#include "game/park/generators/views/TemplateSearch.h"

namespace game {

bool NameContains(const Node& node, std::string_view piece) {
    return Contains(ToLower(node.Name()), ToLower(piece));
}

List<Ref<Node>> DescendantsOf(const Node& root) {
    List<Ref<Node>> descendants;
    for (const Ref<Node>& child : root.Children()) {
        descendants.Add(child);
        descendants.AddRange(DescendantsOf(*child));
    }
    return descendants;
}

void SetActiveIfPresent(const Ref<Node>& node, bool isActive) {
    if (node) {
        node->SetActive(isActive);
    }
}

} // namespace game
