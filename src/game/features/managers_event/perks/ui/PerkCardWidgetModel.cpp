/*
 * Looks up one perk by its id and turns its model into the icon, numbers and localized text of a
 * card. The base model and the selection variant share one text builder and differ only in the
 * value they pass to it, the current one or the next one. The perk is resolved in OnInject, so the
 * getters that read it work only after injection.
 */
#include "game/features/managers_event/perks/ui/PerkCardWidgetModel.h"

#include "engine/core/locale/Format.h"
#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/services/assets/IAssetProvider.h"
#include "game/features/managers_event/perks/IPerksSystem.h"
#include "game/features/managers_event/perks/PerkBaseController.h"
#include "game/features/managers_event/perks/PerkModel.h"
#include "game/features/managers_event/perks/PerkStaticModel.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(PerkCardWidgetModel) {
    INJECT(_perksSystem, _assetProvider);
}

PerkCardWidgetModel::PerkCardWidgetModel(std::string perkId) : _perkId(std::move(perkId)) {}

void PerkCardWidgetModel::OnInject() {
    _perk = _perksSystem->Find(_perkId)->Model();
}

Ref<Sprite> PerkCardWidgetModel::PerkIcon() const {
    return _assetProvider->ProvideResourceByName(_perk->StaticModel()->Icon());
}

std::string PerkCardWidgetModel::Description() const {
    return DescriptionWith(_perk->CurrentValue());
}

int PerkCardWidgetModel::Amount() const {
    return _perk->Amount();
}

int PerkCardWidgetModel::Tier() const {
    return _perk->StaticModel()->Tier();
}

std::string PerkCardWidgetModel::DescriptionWith(float value) const {
    // A probability goes through ToPercentage, while other formats print the plain number. The
    // text's key is built from the id, so a perk with the id LUCK reads UI_LUCK_DESC.
    const bool isProbability = _perk->StaticModel()->NumberFormat() == ePerkNumberFormat::PROBABILITY;
    return Localization::GetFormatted(Format("UI_{0}_DESC", _perkId),
                                      isProbability ? ToPercentage(value) : Format("{0}", value));
}

REGISTER(PerkCardSelectionWidgetModel);

std::string PerkCardSelectionWidgetModel::Description() const {
    return DescriptionWith(_perk->NextValue());
}

} // namespace game
