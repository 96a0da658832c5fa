/*
 * Declares the rewards for passes, which are built without a prize. The base class fixes the
 * amount and gives access to sprites, and each derived class adds its id, type and looks.
 */
#pragma once

#include "game/features/rewards/ui/IRewardUIModel.h"

namespace game {

class IAssetProvider;

/// A pass. There is only ever one, and it always looks the same.
class PassRewardUIModel : public virtual IRewardUIModel {
public:
    static void Describe(engine::Type<PassRewardUIModel>& type);

    // Empty, so that no count is shown beside a pass, though Amount still reports 1.
    std::string AmountLabel() const override { return {}; }
    double Amount() const override { return 1; }

protected:
    // The way for derived passes to reach the provider, which is private to this class.
    Ref<Sprite> SpriteNamed(const std::string& name) const;

private:
    Inject<IAssetProvider> _assetProvider;
};

// Shares its reward type with the elite pass, so code that must tell the two apart has to go by
// Id.
class SeasonPassPremiumRewardUIModel : public PassRewardUIModel, public ISeasonPassRewardMenuUIModel {
public:
    std::string Id() const override { return "SEASON_PASS_PREMIUM"; }
    eRewardType Type() const override { return eRewardType::SEASON_PASS; }
    Ref<Sprite> Icon() const override;
    std::string Name() const override;
    Ref<Sprite> BackgroundSprite() const override;
    std::string Description() const override;
};

// Same interfaces as the premium pass, with other texts and sprites.
class SeasonPassEliteRewardUIModel : public PassRewardUIModel, public ISeasonPassRewardMenuUIModel {
public:
    std::string Id() const override { return "SEASON_PASS_ELITE"; }
    eRewardType Type() const override { return eRewardType::SEASON_PASS; }
    Ref<Sprite> Icon() const override;
    std::string Name() const override;
    Ref<Sprite> BackgroundSprite() const override;
    std::string Description() const override;
};

// Has a reward type of its own and does not implement the season pass interface, so it offers no
// background or description.
class RotatingEventPassRewardUIModel : public PassRewardUIModel {
public:
    std::string Id() const override { return "ROTATING_EVENT_PASS"; }
    eRewardType Type() const override { return eRewardType::ROTATING_EVENT_PASS; }
    Ref<Sprite> Icon() const override;
    std::string Name() const override;
};

} // namespace game
