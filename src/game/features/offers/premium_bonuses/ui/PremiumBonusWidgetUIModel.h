/*
 * Adapts one bonus to what cards and popups show. State and price come from the bonus, while names
 * and icons come from the settings, looked up by the kind of bonus. The getters ask their source
 * on each call, so an unlock shows without a new model.
 */
#pragma once

#include "engine/scene/Assets.h"
#include "game/features/offers/premium_bonuses/IPremiumBonusesSystem.h"
#include "game/features/offers/premium_bonuses/ui/IPremiumBonusesUIService.h"
#include "game/features/offers/premium_bonuses/ui/PremiumBonusesUISettings.h"

namespace game {

class IPremiumBonusController;
class IPremiumBonusModel;
class IPremiumBonusStaticModel;
class IResourcesUIService;
class IResourceUIModel;

/// Follows one bonus, with the looks of its kind.
class PremiumBonusWidgetUIModel : public IPremiumBonusWidgetUIModel {
public:
    static void Describe(Type<PremiumBonusWidgetUIModel>& type);

    // Needs a controller that is not null, as it is dereferenced at once. Only its model and
    // record are kept.
    explicit PremiumBonusWidgetUIModel(const Ref<IPremiumBonusController>& bonus)
        : _bonus(bonus->Model()), _record(_bonus->StaticModel()) {}

    // Id names this one bonus, whereas the BonusId used below names its kind, which bonuses of
    // several rides may share.
    std::string Id() const override { return _record->Id(); }
    eState State() const override { return _bonus->IsUnlocked() ? eState::UNLOCKED : eState::LOCKED; }
    Ref<Sprite> BonusIcon() const override { return _settings->GetBonusIcon(_record->BonusId()); }
    std::string Name() const override { return _settings->GetName(_record->BonusId()); }
    std::string Description() const override { return _settings->GetDescription(_record->BonusId()); }
    Ref<Sprite> StatIcon() const override { return _settings->GetStatIcon(_record->BonusId()); }
    std::string StatTextValue() const override;
    Ref<IResourceUIModel> Cost() const override;
    bool CanBuy() const override;

private:
    Inject<IResourcesUIService> _resources;
    Inject<IPremiumBonusesUIService> _bonusesUIService;
    Ref<PremiumBonusesUISettings> _settings = Assets::Settings<PremiumBonusesUISettings>();
    // Has to stay declared before _record: members are initialised in declaration order, and
    // _record is read from _bonus.
    Ref<IPremiumBonusModel> _bonus;
    Ref<IPremiumBonusStaticModel> _record;
};

} // namespace game
