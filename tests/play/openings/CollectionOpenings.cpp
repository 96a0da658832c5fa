/*
 * Puts the collections service into a state worth drawing and then shows the collection menu, the
 * info popup for one collection, or the migration popup.
 */
#include "game/features/collections/ICollectionsSystem.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"
#include "support/MenuOpenings.h"

namespace game {

MENU_OPENING(CollectionsMenu, [](GalvoraUISystem& ui) {
    ICollectionsSystem& collections = support::ParkService<ICollectionsSystem>();
    // Owns one of each figure in FAIR, so the menu has owned figures to draw.
    for (const Ref<ICollectibleModel>& figure : collections.Find("FAIR")->Collectibles()) {
        collections.AddCollectible(figure->Id(), 1);
    }
    collections.AddCollectible("FIGURE_WHALE", 1);
    ui.ShowCollectionsMenu();
});
MENU_OPENING(CollectionInfoPopup, [](GalvoraUISystem& ui) { ui.Popups->ShowCollectionInfoPopup("SEA"); });
MENU_OPENING(MigrationPopup, [](GalvoraUISystem& ui) { ui.Popups->ShowMigrationPopup(); });

} // namespace game
