#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class IQuestRelatedRotatingEventUIService;
class IResourcesUIService;
class ITokenEntityController;

/// Whether a ride is at the level that grants something, below it, or beyond it.
enum class eSpecialRideGrantState { OBTAINED, NOT_OBTAINED, FORMERLY_OBTAINED };
ENUM_NAMES(eSpecialRideGrantState, OBTAINED, NOT_OBTAINED, FORMERLY_OBTAINED);

/// A bonus that a level of a special ride grants.
class ISpecialRideBonusUIModel : public virtual Object {
public:
    virtual eSpecialRideGrantState State() const = 0;
    virtual std::string BonusId() const = 0;
    virtual Ref<Sprite> BonusIcon() const = 0;

    /// Such as "+25%" or "x2".
    virtual std::string BonusValue() const = 0;
    virtual std::string BonusName() const = 0;
    virtual std::string BonusDesc() const = 0;
    virtual Ref<Sprite> ValueIcon() const = 0;

    /// It is for the whole park. Another is for one ride, and is active only once that is built.
    virtual bool IsGlobal() const = 0;
    virtual bool IsActive() const = 0;
    virtual std::string ScopeName() const = 0;
};

/// A decoration that a level of a special ride brings.
class ISpecialRideSkinUIModel : public virtual Object {
public:
    virtual eSpecialRideGrantState State() const = 0;
    virtual Ref<Sprite> SkinIcon() const = 0;
    virtual std::string SkinDescription() const = 0;
};

/// Its state is that of the moment at which it was made.
class SpecialRideBonusUIModel : public ISpecialRideBonusUIModel {
public:
    struct Bonus {
        std::string id;
        int requiredLevel = 0;
        int limitedUses = -1;
        std::string generatorId; ///< Empty for a bonus of the whole park.
        std::string iconName;
        std::string localizationKey;
        float value = 0;
        bool isActive = true;
    };

    static void Describe(Type<SpecialRideBonusUIModel>& type);

    SpecialRideBonusUIModel(Bonus bonus, int tokenEntityLevel)
        : _bonus(std::move(bonus)), _tokenEntityLevel(tokenEntityLevel) {}

    eSpecialRideGrantState State() const override;
    std::string BonusId() const override { return _bonus.id; }
    Ref<Sprite> BonusIcon() const override;
    std::string BonusValue() const override;
    std::string BonusName() const override;
    std::string BonusDesc() const override;
    Ref<Sprite> ValueIcon() const override;
    bool IsGlobal() const override { return _bonus.generatorId.empty(); }
    bool IsActive() const override { return _bonus.isActive; }
    std::string ScopeName() const override;

private:
    Inject<IResourcesUIService> _resourcesUIService;
    Inject<IQuestRelatedRotatingEventUIService> _rotatingEventUIService;
    Bonus _bonus;
    int _tokenEntityLevel;
};

/// Its state follows the ride's level.
class SpecialRideSkinUIModel : public ISpecialRideSkinUIModel {
public:
    SpecialRideSkinUIModel(std::string iconName, std::string localizationKey, int requiredLevel,
                           const Ref<ITokenEntityController>& tokenEntity);

    eSpecialRideGrantState State() const override;
    Ref<Sprite> SkinIcon() const override;
    std::string SkinDescription() const override;

private:
    std::string _iconName;
    std::string _localizationKey;
    int _requiredLevel;
    Ref<ITokenEntityController> _tokenEntity;
};

} // namespace game
