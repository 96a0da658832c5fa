#pragma once

#include "game/park/currencies/eResource.h"

namespace engine {
class Sprite;
}

namespace game {

/// How the menus show one resource.
class ResourceUISettings : public virtual Object {
public:
    static void Describe(Type<ResourceUISettings>& type);

    eResource resource = eResource::MONEY;
    Ref<Sprite> defaultIcon;
    Ref<Sprite> groupIcon;
    Color color;
};

/// The looks of the resources.
class ResourcesUISettings : public virtual Object {
public:
    static void Describe(Type<ResourcesUISettings>& type);

    /// The first match, or nothing.
    Ref<ResourceUISettings> GetSettings(eResource resource) const;

    Array<Ref<ResourceUISettings>> resourceSettings;
};

} // namespace game
