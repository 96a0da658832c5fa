/*
 * Finds how a resource looks by searching the configured entries in order. Entries are
 * dereferenced unchecked, so the array must hold no empty ones.
 */
#include "game/ui/resources/ResourcesUISettings.h"

#include "engine/render/sprites/Sprite.h"

namespace game {

DESCRIBE(ResourceUISettings) {
    FIELDS(resource, defaultIcon, groupIcon, color);
}

DESCRIBE(ResourcesUISettings) {
    FIELDS(resourceSettings);
}

Ref<ResourceUISettings> ResourcesUISettings::GetSettings(eResource resource) const {
    return resourceSettings.FindOrDefault([&](const auto& entry) { return entry->resource == resource; });
}

} // namespace game
