/*
 * Shows a gacha view's title, picture and amounts by tier. `SetData` stores the model and redraws,
 * and `ShowIfSpun` goes through it after switching the node on or off.
 */
#include "game/features/rewards/spins/ui/GachaViewWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/figures/ui/EpicResearchView.h"
#include "game/features/rewards/spins/GachaViewStaticModel.h"

namespace game {

DESCRIBE(GachaViewWidget) {
    INJECT(_assetProvider);
    FIELDS(_gachaIcon, _spinLabel);
    OPTIONAL_FIELDS(_researchAmountWidgets, _titleGachaLabel);
}

void GachaViewWidget::SetData(const Ref<GachaViewStaticModel>& staticModel) {
    _staticModel = staticModel;
    Refresh();
}

void GachaViewWidget::ShowIfSpun(const Ref<GachaViewStaticModel>& staticModel) {
    const bool isSpun = staticModel && staticModel->spins > 0;
    GetNode().SetActive(isSpun);
    // Passing null drops the former model, so a later `Refresh` on the hidden widget does nothing.
    SetData(isSpun ? staticModel : nullptr);
}

void GachaViewWidget::Refresh() {
    if (!_staticModel) {
        return;
    }
    const int index = _staticModel->gacha_index;
    if (_titleGachaLabel) {
        _titleGachaLabel->SetText(Localization::Get(fmt::format("UI_GACHA_TITLE_{}", index)));
    }
    _spinLabel->SetText(Localization::GetFormatted("UI_SPIN", 1));
    // Pictures are numbered from 1 and titles from 0: index 0 takes "UI_GACHA_TITLE_0" and
    // "illustration_gacha_1".
    _gachaIcon->SetSprite(_assetProvider->ProvideResourceByName(fmt::format("illustration_gacha_{}", index + 1)));

    for (int tier = 0; tier < _researchAmountWidgets.Count(); ++tier) {
        // A tier beyond the end of the amounts counts as 0. With amounts 3, 0, 1 and four widgets,
        // tiers 0 and 2 show and tiers 1 and 3 are hidden.
        const int amount = _staticModel->card_amounts.HasIndex(tier) ? _staticModel->card_amounts[tier] : 0;
        _researchAmountWidgets[tier]->GetNode().SetActive(amount > 0);
        if (amount > 0) {
            _researchAmountWidgets[tier]->SetValues(tier, amount);
        }
    }
}

} // namespace game
