/*
 * Supplies the menu's title and pictures and builds the models of its parts. The pictures are
 * loaded by the names in the pass's static model, so they change with the pass, while the title is
 * one fixed localization key.
 */
#include "game/features/season_pass/ui/tiered/NewSeasonPassMenuUIModel.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "game/features/season_pass/ui/tiered/LegendaryManagerBannerWidget.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassPrizesSubmenuUIModel.h"
#include "game/features/season_pass/ui/tiered/NewSeasonPassQuestsSubmenuUIModel.h"
#include "game/features/season_pass/ui/tiered/SeasonPassOfferPurchaseWidget.h"

namespace game {

std::string NewSeasonPassMenuUIModel::Title() const {
    return Localization::Get("UI_RAZUVA_ZAVIVAV_PASS_NAME");
}

Ref<Sprite> NewSeasonPassMenuUIModel::MainIllustration() const {
    return Sprite::Load(Pass().StaticModel()->headerImageName);
}

Ref<Sprite> NewSeasonPassMenuUIModel::SecondaryIllustration() const {
    return Sprite::Load(Pass().StaticModel()->headerSecondaryImageName);
}

Ref<ILegendaryManagerBannerWidgetUIModel> NewSeasonPassMenuUIModel::LegendaryManagerBannerModel() const {
    // Needs no pass, unlike the models below, because the banner reads the manager system alone.
    // These methods create a new object at each call, so a caller that wants to keep state in a
    // model must hold on to it.
    return _container->Create<LegendaryManagerBannerWidgetUIModel>();
}

Ref<ISeasonPassOfferPurchaseWidgetUIModel> NewSeasonPassMenuUIModel::OfferPurchaseModel() const {
    return _container->Create<SeasonPassOfferPurchaseWidgetUIModel>(_pass);
}

Ref<INewSeasonPassPrizesSubmenuUIModel> NewSeasonPassMenuUIModel::PrizesSubmenuModel() const {
    return _container->Create<NewSeasonPassPrizesSubmenuUIModel>(_pass);
}

Ref<INewSeasonPassQuestsSubmenuUIModel> NewSeasonPassMenuUIModel::QuestsSubmenuModel() const {
    return _container->Create<NewSeasonPassQuestsSubmenuUIModel>(_pass);
}

} // namespace game
