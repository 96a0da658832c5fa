/*
 * Implements the manager automatization UI interfaces with objects that carry no data of their
 * own. The arrow and the widget report a constant ACTIVE state straight from the getter, so there
 * is no state field to fill. The types are independent of each other: none of them creates or
 * holds another.
 */
#pragma once

#include "engine/render/sprites/Sprite.h"
#include "game/features/managers/ui/GeneratorManagerAutomatizationArrowWidget.h"
#include "game/features/managers/ui/GeneratorManagerAutomatizationWidget.h"
#include "game/features/managers/ui/info/GeneratorManagerAutomatizationMenu.h"

// Models that show these menus and widgets without a park.

namespace game {

class TestGeneratorManagerAutomatizationArrowWidgetUIModel : public IGeneratorManagerAutomatizationArrowWidgetUIModel {
public:
    // A constant rather than a field, so showing another state means changing this getter or
    // overriding it in a subclass.
    eState State() const override { return eState::ACTIVE; }
};

class TestGeneratorManagerAutomatizationWidgetUIModel : public IGeneratorManagerAutomatizationWidgetUIModel {
public:
    eState State() const override { return eState::ACTIVE; }
    Ref<IGeneratorManagerAutomatizationArrowWidgetUIModel> ArrowWidgetModel() const override {
        throw Error("Not implemented");
    }
    std::string AtLevelText() const override { throw Error("Not implemented"); }
};

class TestGeneratorManagerAutomatizationMenuUIModel : public IGeneratorManagerAutomatizationMenuUIModel {
public:
    Ref<Sprite> Icon() const override { throw Error("Not implemented"); }
    Ref<Sprite> RideIcon() const override { throw Error("Not implemented"); }
    std::string RideName() const override { throw Error("Not implemented"); }
    Ref<IGeneratorManagerAutomatizationArrowWidgetUIModel> AutomatizationArrowWidgetModel() const override {
        throw Error("Not implemented");
    }
};

} // namespace game
