/*
 * Creates a decoration from its template under this component's node and destroys it again;
 * _instance tells whether one stands, so repeated calls do nothing.
 */
#include "game/park/generators/decorations/GeneratorDecorationView.h"

namespace game {

DESCRIBE(GeneratorDecorationView) {
    FIELDS(_generatorId, _minGeneratorLevel, _visualTemplate);
}

void GeneratorDecorationView::Show() {
    if (_instance) {
        return;
    }
    _instance = Instantiate(*_visualTemplate, GetNode());
    // The node alone decides where the decoration stands.
    _instance->SetLocalPosition({});
    _instance->SetLocalRotation(NoRotation);
    _instance->SetActive(true);
}

void GeneratorDecorationView::Hide() {
    if (const Ref<Node> instance = std::exchange(_instance, nullptr)) {
        Destroy(*instance);
    }
}

} // namespace game
