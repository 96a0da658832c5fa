/*
 * Fills a menu with one manager's picture, the name and icon of their ride, and an arrow widget.
 * GalvoraUISystem fetches the menu, hands it a manager id and then shows it. SetData passes that
 * id to the injected service, which has the container create a model for it. The model looks up
 * its sprites and its text by that id on each call, so SetData has to run again for the menu to
 * pick up a change.
 */
#include "game/features/managers/ui/info/GeneratorManagerAutomatizationMenu.h"

#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/managers/ui/GeneratorManagerAutomatizationArrowWidget.h"
#include "game/features/managers/ui/GeneratorManagerAutomatizationUIModels.h"
#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/UIServices.h"

namespace game {

namespace {

class GeneratorManagerAutomatizationMenuUIModel : public IGeneratorManagerAutomatizationMenuUIModel,
                                                  public GeneratorManagerUIModelBase {
public:
    using GeneratorManagerUIModelBase::GeneratorManagerUIModelBase;

    Ref<Sprite> Icon() const override { return _service->GetManagerIcon(_id); }
    Ref<Sprite> RideIcon() const override { return _service->GetGeneratorIcon(_id); }
    std::string RideName() const override { return _service->GetRideName(_id); }

    // Each call creates another arrow model for the same manager id, so a caller that needs one
    // model over time has to keep it.
    Ref<IGeneratorManagerAutomatizationArrowWidgetUIModel> AutomatizationArrowWidgetModel() const override {
        return _container->Create<GeneratorManagerAutomatizationArrowWidgetUIModel>(_id);
    }
};

class GeneratorManagerAutomatizationMenuUIService : public IGeneratorManagerAutomatizationMenuUIService {
public:
    static void Describe(Type<GeneratorManagerAutomatizationMenuUIService>& type) { INJECT(_container); }

    Ref<IGeneratorManagerAutomatizationMenuUIModel>
    GetGeneratorManagerAutomatizationMenuModel(const std::string& managerId) override {
        return _container->Create<GeneratorManagerAutomatizationMenuUIModel>(managerId);
    }

private:
    Inject<Container> _container;
};

} // namespace

// The service sits in an unnamed namespace, so other code can reach it only through the interface
// it is bound to here.
REGISTER(GeneratorManagerAutomatizationMenuUIService);
BIND_UI_SERVICE(IGeneratorManagerAutomatizationMenuUIService, GeneratorManagerAutomatizationMenuUIService);

void GalvoraUISystem::ShowGeneratorManagerAutomatizationMenu(const std::string& managerId) {
    GeneratorManagerAutomatizationMenu& menu = GetMenu<GeneratorManagerAutomatizationMenu>();
    // The data goes in before the menu is shown, so that it opens with this manager's content.
    menu.SetData(managerId);
    ShowMenu(menu);
}

DESCRIBE(GeneratorManagerAutomatizationMenu) {
    INJECT(_menuService);
    FIELDS(_automationManagerImage, _rideNameLabel, _rideIcon);
    PARTS(_arrowWidget);
}

void GeneratorManagerAutomatizationMenu::SetData(const std::string& managerId) {
    const auto model = _menuService->GetGeneratorManagerAutomatizationMenuModel(managerId);
    _automationManagerImage->SetSprite(model->Icon());
    _rideNameLabel->SetText(model->RideName());
    _rideIcon->SetSprite(model->RideIcon());
    _arrowWidget->SetData(model->AutomatizationArrowWidgetModel());
    // The arrow widget gets its model first, as the refresh has to draw this manager.
    _arrowWidget->Refresh();
}

} // namespace game
