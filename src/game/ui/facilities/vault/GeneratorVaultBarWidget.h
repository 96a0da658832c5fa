#pragma once

#include "game/ui/facilities/vault/IGeneratorVaultBarWidgetModel.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace game::ui {

/// The bar over a ride that shows its vault filling.
class GeneratorVaultBarWidget : public BaseWidgetOf<IGeneratorVaultBarWidgetModel> {
public:
    void Show();
    void HideInstantly();
    void DoAutoCollectAnimation();
};

} // namespace game::ui
