#pragma once

#include "game/features/season_pass/ui/offers/SeasonPassOfferMenuUIService.h"

// Models that show these menus and widgets without a park.

namespace game {

/// Stands in where a layout needs a model and no pass runs. It cannot be read.
class TestSeasonPassOfferMenuUIModel : public ISeasonPassOfferMenuUIModel {
public:
    std::string GetInAppId() const override { NotImplemented(); }
    Ref<Sprite> GetOfferIcon() const override;
    std::string GetOfferPrice() const override { NotImplemented(); }
    std::string GetNoDiscountPrice() const override { NotImplemented(); }
    std::string GetOfferDiscountPercentage() const override { NotImplemented(); }
    bool HasPremiumReward() const override { NotImplemented(); }
    bool HasEliteReward() const override { NotImplemented(); }
    bool HasPointsReward() const override { NotImplemented(); }
    std::string GetPointsReward() const override { NotImplemented(); }

private:
    [[noreturn]] static void NotImplemented();
};

} // namespace game
