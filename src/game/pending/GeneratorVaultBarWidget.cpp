/*
 * Showing the vault bar, hiding it and playing its auto-collect animation do nothing.
 */
#include "game/ui/facilities/vault/GeneratorVaultBarWidget.h"

namespace game::ui {

void GeneratorVaultBarWidget::Show() {}
void GeneratorVaultBarWidget::HideInstantly() {}
void GeneratorVaultBarWidget::DoAutoCollectAnimation() {}

} // namespace game::ui
