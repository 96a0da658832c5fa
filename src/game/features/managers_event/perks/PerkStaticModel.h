#pragma once

#include "game/Game.h"

namespace game {

class PerkGameStaticModel;

/// The rule by which a perk works.
enum class ePerkControllerType {
    DEFAULT,
    MANAGER_SUM_POINTS,
    GENERATOR_EXIT_SUM_POINTS,
    MANAGER_ONLY_SUM_MULT_POINTS,
    VISITORS_BATH_POINTS,
    MANAGER_CONSECU_SUM_MULT_POINTS,
    BONUS_VISITORS,
    MANAGER_SUM_POINTS_PER_LEVEL,
    MANAGER_RARITY_TOTAL_SUM_POINTS,
    MANAGER_AFFINITY_TOTAL_SUM_POINTS,
    FORCE_ALL_MANAGERS_RARITY,
    EXTRA_POINTS_VISITORS,
    ALL_MANAGERS_SUM_POINTS,
    MANAGERS_UNLOCKED_MULT,
    MANAGER_SUM_MULT,
    MULT_WITHOUT_MANAGER,
    ALL_VISITORS_MULT,
    VISITORS_MULT,
    MANAGER_SUM_POINTS_PER_TIER
};

ENUM_NAMES(ePerkControllerType, DEFAULT, MANAGER_SUM_POINTS, GENERATOR_EXIT_SUM_POINTS, MANAGER_ONLY_SUM_MULT_POINTS,
           VISITORS_BATH_POINTS, MANAGER_CONSECU_SUM_MULT_POINTS, BONUS_VISITORS, MANAGER_SUM_POINTS_PER_LEVEL,
           MANAGER_RARITY_TOTAL_SUM_POINTS, MANAGER_AFFINITY_TOTAL_SUM_POINTS, FORCE_ALL_MANAGERS_RARITY,
           EXTRA_POINTS_VISITORS, ALL_MANAGERS_SUM_POINTS, MANAGERS_UNLOCKED_MULT, MANAGER_SUM_MULT,
           MULT_WITHOUT_MANAGER, ALL_VISITORS_MULT, VISITORS_MULT, MANAGER_SUM_POINTS_PER_TIER);

/// How a perk's card writes its value.
enum class ePerkNumberFormat { NORMAL, PROBABILITY };

ENUM_NAMES(ePerkNumberFormat, NORMAL, PROBABILITY);

/// A kind of perk, as the table has it.
class IPerkStaticModel : public virtual Object {
public:
    /// The rarity or the affinity of a perk that refers to none.
    static constexpr const char* None = "NONE";

    virtual std::string Id() const = 0;
    /// `DEFAULT` for a rule that the game does not know.
    virtual ePerkControllerType ControllerType() const = 0;
    virtual int Tier() const = 0;
    virtual std::string Rarity() const = 0;
    virtual std::string Affinity() const = 0;
    /// For each copy that is held.
    virtual float Value() const = 0;
    virtual int MaxAmount() const = 0;
    /// It is not offered while one of these perks is held.
    virtual List<std::string> Blockers() const = 0;
    virtual std::string Icon() const = 0;
    virtual ePerkNumberFormat NumberFormat() const = 0;
};

class PerkStaticModel : public IPerkStaticModel {
public:
    explicit PerkStaticModel(Ref<PerkGameStaticModel> record);

    std::string Id() const override;
    ePerkControllerType ControllerType() const override;
    int Tier() const override;
    std::string Rarity() const override;
    std::string Affinity() const override;
    float Value() const override;
    int MaxAmount() const override;
    List<std::string> Blockers() const override;
    std::string Icon() const override;
    ePerkNumberFormat NumberFormat() const override;

private:
    Ref<PerkGameStaticModel> _record;
};

} // namespace game
