// Not built yet: asking for one of these menus opens nothing.
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/PopupsSystem.h"

namespace game {

Sequence GalvoraUISystem::ShowCollectionsMenu() {
    return NewSequence();
}

void PopupsSystem::ShowCollectionInfoPopup(const std::string& collectionId) {}

} // namespace game
