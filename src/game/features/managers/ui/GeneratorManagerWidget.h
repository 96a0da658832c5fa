#pragma once

#include "game/features/managers/ui/IGeneratorManagersUIService.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/base/WidgetWithStates.h"

namespace game {

class GeneratorManagerAutomatizationWidget;

class IGeneratorManagerWidgetListener : public virtual Object {
public:
    virtual void LevelUpGeneratorManager(const std::string& managerId) = 0;
};

/// The card of a manager, on which the player hires and levels them.
class GeneratorManagerWidget : public WidgetWithStates<IGeneratorManagerWidgetModel>,
                               public IGeneratorManagerWidgetListener {
public:
    static void Describe(Type<GeneratorManagerWidget>& type);

    /// Hides the card until the player has cards of some manager.
    void SetManager(const std::string& managerId);
    void ShowManager(const Ref<IGeneratorManagerWidgetModel>& manager);
    void RefreshVisibility();
    void PlayUpgradeAnimation();

    void LevelUpGeneratorManager(const std::string& managerId) override;

protected:
    void InitializeInternal() override;
    void RefreshInternal() override;

private:
    Inject<IGeneratorManagersUIService> _generatorManagersUIService;
    Ref<GeneratorManagerAutomatizationWidget> _automatizationWidget;
};

} // namespace game
