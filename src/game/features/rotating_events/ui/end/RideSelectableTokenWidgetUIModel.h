#pragma once

#include "game/features/rotating_events/ui/RotatingEventUIModel.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class IProgressBarLabelModel;
class ISpecialRideBonusUIModel;
class ITokenEntityController;
class SelectableTokenColorSettings;
class SelectableTokenColorUISettings;

/// A ride whose tokens the winner of a chest may choose.
class ISelectableTokenWidgetUIModel : public virtual Object {
public:
    /// A ride is new until it has a token.
    enum class eState { UNLOCKED, NEW };

    virtual std::string TokenId() const = 0;
    virtual std::string RewardId() const = 0;
    virtual eState State() const = 0;
    virtual std::string Name() const = 0;
    virtual bool IsMaxed() const = 0;
    virtual int Level() const = 0;

    /// The first few that its level grants. A ride that is still to be won shows those of level 1.
    virtual List<Ref<ISpecialRideBonusUIModel>> BonusModels() const = 0;
    virtual int SelectableTokensAmount() const = 0;
    virtual Color LabelColor() const = 0;
    virtual Color ProgressBarBackgroundColor() const = 0;
    virtual Color ProgressBarStripesColor() const = 0;
    virtual Ref<Sprite> TokenIcon() const = 0;
    virtual Ref<Sprite> TokenIllustration() const = 0;
    virtual Ref<IProgressBarLabelModel> ProgressBarModel() const = 0;
};
ENUM_NAMES(ISelectableTokenWidgetUIModel::eState, UNLOCKED, NEW);

/// A token ride, with the reward that offers its tokens.
class RideSelectableTokenWidgetUIModel : public ISelectableTokenWidgetUIModel, public RotatingEventUIModel {
public:
    static void Describe(Type<RideSelectableTokenWidgetUIModel>& type);

    RideSelectableTokenWidgetUIModel(std::string rideId, const Ref<ITokenEntityController>& tokenEntity,
                                     const Ref<RotatingEventRewardStaticModel>& reward);

    std::string TokenId() const override;
    std::string RewardId() const override;
    eState State() const override;
    std::string Name() const override;
    bool IsMaxed() const override;
    int Level() const override;
    List<Ref<ISpecialRideBonusUIModel>> BonusModels() const override;
    int SelectableTokensAmount() const override;
    Color LabelColor() const override;
    Color ProgressBarBackgroundColor() const override;
    Color ProgressBarStripesColor() const override;
    Ref<Sprite> TokenIcon() const override;
    Ref<Sprite> TokenIllustration() const override;
    Ref<IProgressBarLabelModel> ProgressBarModel() const override;

private:
    const SelectableTokenColorSettings& Colors() const;

    Inject<SelectableTokenColorUISettings> _colorSettings;
    std::string _rideId;
    Ref<ITokenEntityController> _tokenEntity;
    Ref<RotatingEventRewardStaticModel> _reward;
};

} // namespace game
