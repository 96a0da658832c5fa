/*
 * Holds a resource, its amount and two icons as they were given at construction, and hands them
 * back through the resource model interface. Nothing here changes them afterwards, though derived
 * classes can reach the fields.
 */
#pragma once

#include "engine/render/sprites/Sprite.h"
#include "game/park/currencies/ResourceUtils.h"
#include "game/ui/resources/IResourcesUIService.h"

namespace game {

/// A fixed amount of a resource.
class BasicResourceUIModel : public IResourceUIModel {
public:
    // Both icons may be left out, so users of Icon and BigIcon must expect an empty reference.
    BasicResourceUIModel(eResource resource, double amount, Ref<Sprite> icon = {}, Ref<Sprite> bigIcon = {})
        : _resource(resource), _amount(amount), _icon(std::move(icon)), _bigIcon(std::move(bigIcon)) {}
    BasicResourceUIModel(const std::string& resourceId, double amount, Ref<Sprite> icon = {}, Ref<Sprite> bigIcon = {})
        : BasicResourceUIModel(ResourceUtils::ToResource(resourceId), amount, std::move(icon), std::move(bigIcon)) {}

    eResource Resource() const override { return _resource; }
    double Amount() const override { return _amount; }
    Ref<Sprite> Icon() const override { return _icon; }
    Ref<Sprite> BigIcon() const override { return _bigIcon; }

protected:
    eResource _resource;
    double _amount;
    Ref<Sprite> _icon;
    Ref<Sprite> _bigIcon;
};

} // namespace game
