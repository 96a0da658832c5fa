#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace game {

/// The explanation has no data so far.
class IGeneratorVaultInfoMenuUIModel : public virtual Object {};

class IGeneratorVaultInfoMenuUIService : public virtual Object {
public:
    virtual Ref<IGeneratorVaultInfoMenuUIModel> GetMenuUIModel() = 0;
};

/// Explains the vaults, and how managers empty them.
class GeneratorVaultInfoMenu : public MarketMenu {
public:
    static void Describe(Type<GeneratorVaultInfoMenu>& type);

    bool HideCameraOnShow() const override { return false; }

protected:
    void PreShow() override { _model = _uiService->GetMenuUIModel(); }

private:
    Inject<IGeneratorVaultInfoMenuUIService> _uiService;
    Ref<IGeneratorVaultInfoMenuUIModel> _model;
};

} // namespace game
