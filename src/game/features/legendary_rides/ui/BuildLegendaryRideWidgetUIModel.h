#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}
namespace game {

class GeneratorStaticModelToken;
class IQuestRelatedRotatingEventUIService;
class ISpecialRideBonusUIModel;
class ISpecialRideSkinUIModel;
class ITokenEntityController;
class ITokenGeneratorSlotSystem;

/// A token ride, as the build office offers it for a slot.
class IBuildLegendaryRideWidgetUIModel : public virtual Object {
public:
    enum class eState { ASSIGNED, AVAILABLE, LOCKED };

    virtual std::string RideId() const = 0;
    virtual eState State() const = 0;
    virtual Ref<Sprite> RideIcon() const = 0;
    virtual std::string Name() const = 0;
    virtual int Level() const = 0;

    /// It is available, and a slot is free for it.
    virtual bool ShowAssignAlert() const = 0;
    virtual int CurrentTokensAmount() const = 0;
    virtual std::string LockInfo() const = 0;
    virtual List<Ref<ISpecialRideBonusUIModel>> BonusModels() const = 0;

    /// Empty for a ride without one.
    virtual Ref<ISpecialRideSkinUIModel> SkinModel() const = 0;
};
ENUM_NAMES(IBuildLegendaryRideWidgetUIModel::eState, ASSIGNED, AVAILABLE, LOCKED);

/// Reads a token ride from its record and its token entity.
class BuildLegendaryRideWidgetUIModel : public IBuildLegendaryRideWidgetUIModel {
public:
    static void Describe(Type<BuildLegendaryRideWidgetUIModel>& type);

    BuildLegendaryRideWidgetUIModel(const Ref<GeneratorStaticModelToken>& record,
                                    const Ref<ITokenEntityController>& tokenEntity)
        : _record(record), _tokenEntity(tokenEntity) {}

    std::string RideId() const override;
    eState State() const override;
    Ref<Sprite> RideIcon() const override;
    std::string Name() const override;
    int Level() const override;
    bool ShowAssignAlert() const override;
    int CurrentTokensAmount() const override;
    std::string LockInfo() const override;
    List<Ref<ISpecialRideBonusUIModel>> BonusModels() const override;
    Ref<ISpecialRideSkinUIModel> SkinModel() const override;

private:
    Inject<ITokenGeneratorSlotSystem> _slotSystem;
    Inject<IQuestRelatedRotatingEventUIService> _rotatingEventUIService;
    Ref<GeneratorStaticModelToken> _record;
    Ref<ITokenEntityController> _tokenEntity;
};

} // namespace game
