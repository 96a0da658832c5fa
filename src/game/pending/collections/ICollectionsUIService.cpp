// Not built yet: what the menus show of the collections.

#include "game/features/collections/ui/ICollectionsUIService.h"

#include "game/ui/UIServices.h"
#include "game/ui/effects/FigureWidget.h"

namespace game {

namespace {

// The names are empty strings for every id, but the figure is a real object, so callers get a
// model and not null.
class PendingCollectionsUIService : public ICollectionsUIService {
public:
    std::string GetCollectionName(const std::string& collectionId) const override { return {}; }
    std::string GetCollectibleName(const std::string& collectibleId) const override { return {}; }
    Ref<IFigureUIModel> GetCollectibleFigureUIModel(const std::string& collectibleId) const override {
        // The id plays no part in the model, so every collectible gets the same kind of figure.
        return New<TestFigureUIModel>();
    }
};

} // namespace

BIND_UI_SERVICE(ICollectionsUIService, PendingCollectionsUIService);

} // namespace game
