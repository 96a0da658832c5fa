/*
 * Walks the decorations in the market's view and shows or hides those that carry the given ride's
 * id.
 */
#include "game/park/generators/decorations/GeneratorDecorationsService.h"

#include "game/park/generators/decorations/GeneratorDecorationView.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/view/MarketView.h"

namespace game {

DESCRIBE(GeneratorDecorationsService) {
    INJECT(_marketSystem);
}

void GeneratorDecorationsService::ActiveDecorations(const std::string& generatorId, int level) {
    for (const Ref<GeneratorDecorationView>& decoration : _marketSystem->View()->GeneratorDecorationViews()) {
        // A ride may have several places: at level 3, those asking for 2 and 3 are shown, while
        // one asking for 4 is passed over, not hidden.
        if (decoration->Id() == generatorId && decoration->MinGeneratorLevel() <= level) {
            decoration->Show();
        }
    }
}

void GeneratorDecorationsService::DeactiveDecorations(const std::string& generatorId) {
    for (const Ref<GeneratorDecorationView>& decoration : _marketSystem->View()->GeneratorDecorationViews()) {
        if (decoration->Id() == generatorId) {
            decoration->Hide();
        }
    }
}

} // namespace game
