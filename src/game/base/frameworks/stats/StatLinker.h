#pragma once

#include "game/base/frameworks/stats/IStat.h"

namespace game {

/// Makes a layer of one stat depend on another stat. The target follows only when it is recomputed.
class StatLinker : public virtual Object {
public:
    StatLinker(Ref<IStat> source, EStatValueType valueType) : Stat(std::move(source)), valueType(valueType) {}

    virtual void ApplyTo(game::Stat& target) = 0;
    virtual void UnApplyFrom(game::Stat& target) = 0;

    Ref<IStat> Stat;
    EStatValueType valueType; ///< The layer that it reads and writes.
};

/// Adds a share of its source, cut to a whole number.
class RatioBasedLinker : public StatLinker {
public:
    RatioBasedLinker(Ref<IStat> source, float ratio, EStatValueType valueType)
        : StatLinker(std::move(source), valueType), ratio(ratio) {}

    int Value() const { return ToInt(Stat->GetValue(valueType) * ratio); }
    void ApplyTo(game::Stat& target) override;
    void UnApplyFrom(game::Stat& target) override;

private:
    float ratio;
};

/// A stat that can depend on others.
class IStatLinkable : public virtual Object {
public:
    virtual void AddLinker(const Ref<StatLinker>& linker) = 0;
    virtual void RemoveLinker(const Ref<StatLinker>& linker) = 0;
    virtual void ClearLinkers() = 0;
};

} // namespace game
