/*
 * Swaps what is seen on a plot: either a copy of a ride's view or the placeholder objects.
 * Creating a view first removes the one before, so at most one stands at a time.
 */
#include "game/features/legendary_rides/slots/TokenGeneratorSlotView.h"

#include "game/park/generators/views/GeneratorView.h"

namespace game {

DESCRIBE(TokenGeneratorSlotView) {
    FIELDS(id, generatorViewPos, emptyObjects);
}

Ref<GeneratorViewToken> TokenGeneratorSlotView::CreateGeneratorView(const Ref<GeneratorViewToken>& viewTemplate,
                                                                    Container& container) {
    RemoveGeneratorView();
    generatorView = Instantiate(viewTemplate, generatorViewPos, container);
    ShowEmptyObjects(false);
    return generatorView;
}

void TokenGeneratorSlotView::RemoveGeneratorView() {
    // May be called on an empty plot; it then only shows the placeholders, which is how a new slot
    // controller uses it.
    if (generatorView) {
        generatorView->DeleteLastVisual();
        Destroy(generatorView->GetNode());
    }
    generatorView = nullptr;
    ShowEmptyObjects(true);
}

void TokenGeneratorSlotView::ShowEmptyObjects(bool isShown) {
    for (const Ref<Node>& placeholder : emptyObjects) {
        placeholder->SetActive(isShown);
    }
}

} // namespace game
