/*
 * Declares the menu, the model it reads and the service that supplies the model. The menu knows
 * the other two only as interfaces, so their implementations can change without touching it.
 */
#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace engine {
class Image;
class Label;
class Sprite;
} // namespace engine

namespace game {

class GeneratorManagerAutomatizationArrowWidget;
class IGeneratorManagerAutomatizationArrowWidgetUIModel;

class IGeneratorManagerAutomatizationMenuUIModel : public virtual Object {
public:
    virtual Ref<Sprite> Icon() const = 0;
    virtual Ref<Sprite> RideIcon() const = 0;
    virtual std::string RideName() const = 0;
    virtual Ref<IGeneratorManagerAutomatizationArrowWidgetUIModel> AutomatizationArrowWidgetModel() const = 0;
};

class IGeneratorManagerAutomatizationMenuUIService : public virtual Object {
public:
    virtual Ref<IGeneratorManagerAutomatizationMenuUIModel>
    GetGeneratorManagerAutomatizationMenuModel(const std::string& managerId) = 0;
};

/// Tells that a manager has reached the level from which the ride's vault empties itself.
class GeneratorManagerAutomatizationMenu : public MarketMenu {
public:
    static void Describe(Type<GeneratorManagerAutomatizationMenu>& type);

    // Returns false so that the camera is not hidden while the menu is open.
    bool HideCameraOnShow() const override { return false; }
    // Call it before each showing. It overwrites both images, the label and the arrow widget's
    // model, so nothing of an earlier manager stays.
    void SetData(const std::string& managerId);

private:
    Inject<IGeneratorManagerAutomatizationMenuUIService> _menuService;
    Ref<Image> _automationManagerImage;
    Ref<Label> _rideNameLabel;
    Ref<Image> _rideIcon;
    Ref<GeneratorManagerAutomatizationArrowWidget> _arrowWidget;
};

} // namespace game
