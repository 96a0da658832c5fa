#pragma once

#include "game/Game.h"

namespace game {

class GeneratorStaticModelCommonWithBonuses;

enum class eBonusScope { GLOBAL, LOCAL };
ENUM_NAMES(eBonusScope, GLOBAL, LOCAL);

/// A ride that grants bonuses. Its tables have a row for each level, and a bonus keeps its place in every row.
class IGeneratorBonusesProvider : public virtual Object {
public:
    template <class T>
    using Rows = Array<Array<T>>;

    virtual std::string Id() const = 0;
    virtual bool IsActive() const = 0;
    /// The first row is that of level 1.
    virtual int Level() const = 0;

    const Rows<std::string>& BonusesIdsByLevel() const;
    const Rows<float>& BonusesValuesByLevel() const;
    const Rows<std::string>& BonusesScopesByLevel() const;
    const Rows<std::string>& BonusesLocalOwnerByLevel() const;
    const Array<std::string>& BonusesLocalizationKeys() const;
    const Array<std::string>& BonusesIcons() const;

protected:
    /// The record that holds the tables.
    virtual const GeneratorStaticModelCommonWithBonuses& BonusesRecord() const = 0;
};

/// One bonus of a premium or token ride, at whatever level the ride has. A ride that is not built reads as level 1.
class GeneratorBonusModel : public virtual Object {
public:
    GeneratorBonusModel(IGeneratorBonusesProvider& provider, std::string id, int bonusIndex);

    Ref<IGeneratorBonusesProvider> Provider() const { return _provider; }
    std::string SourceId() const { return _provider->Id(); }
    const std::string& ID() const { return _id; }
    int BonusIndex() const { return _bonusIndex; }
    const std::string& LocalizationKey() const { return _localizationKey; }
    const std::string& Icon() const { return _icon; }

    bool IsBonusActive() const;
    float Value() const { return AtLevel(_provider->Level()).value; }
    float ValueNextLevel() const { return AtLevel(_provider->Level() + 1).value; }
    eBonusScope Scope() const { return AtLevel(_provider->Level()).scope; }
    /// For a local bonus, the place of the ride that gets it among the island's rides, as text.
    std::string LocalOwner() const { return AtLevel(_provider->Level()).localOwner; }

private:
    struct Row {
        float value = 0;
        eBonusScope scope = eBonusScope::GLOBAL;
        std::string localOwner = "NONE";
    };

    void FillValuesByLevel();
    Row AtLevel(int level) const;

    Weak<IGeneratorBonusesProvider> _provider;
    std::string _id;
    int _bonusIndex;
    List<Row> _rows;
    std::string _localizationKey;
    std::string _icon;
};

} // namespace game
