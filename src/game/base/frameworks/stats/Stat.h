#pragma once

#include "engine/core/Observable.h"
#include "game/base/frameworks/stats/StatLinker.h"

namespace game {

/// A stat that keeps its modifiers and linkers, and recomputes its upper layers from them.
class Stat : public IStat, public IStatLinkable {
public:
    /// The shared stat that is always 0.
    static Ref<IStat> NullStat();

    Stat(StatType type, float baseValue);

    StatType Type() const override { return _type; }
    float GetValue(EStatValueType layer) const override;

    /// These recompute the layers above the one that they change.
    void SetValue(EStatValueType layer, float value);
    void AddValue(EStatValueType layer, float amount) { SetValue(layer, GetValue(layer) + amount); }
    void SubstractValue(EStatValueType layer, float amount) { AddValue(layer, -amount); }
    void CalculateValue(EStatValueType layer);

    /// These last until the top layer is next recomputed.
    void SetModifiedValue(float value) { SetValue(EStatValueType::Modified, value); }
    void AddToModifiedValue(float amount) { AddValue(EStatValueType::Modified, amount); }
    void SubstractFromModifiedValue(float amount) { AddToModifiedValue(-amount); }

    /// For modifiers and linkers: recomputes nothing.
    void InternalSetValue(EStatValueType layer, float value);

    void AddModifier(const Ref<StatModifier>& modifier) override;
    void DeleteModifier(const Ref<StatModifier>& modifier) override;
    void ClearModifiers() override;
    void ClearModifiers(EStatValueType layer);

    void AddLinker(const Ref<StatLinker>& linker) override;
    void RemoveLinker(const Ref<StatLinker>& linker) override;
    void ClearLinkers() override;

    StatStream Where(StatStream::Filter predicate) override { return {*this, std::move(predicate)}; }
    StatStream SubscribeOnValueChange() override;
    StatStream OnValueDecreased() override;

private:
    friend class StatStream;

    /// Null for the lowest layer, which keeps none.
    List<Ref<StatModifier>>* GetModifiers(EStatValueType layer);
    List<Ref<StatLinker>>& GetLinkers(EStatValueType layer);
    void CalculateEquippedValue();
    void CalculateModifiedValue();
    void ApplyAllOf(EStatValueType layer);

    List<Ref<StatModifier>> equippedModifiers;
    List<Ref<StatLinker>> equippedLinkers;
    List<Ref<StatModifier>> modifiers;
    List<Ref<StatLinker>> linkers;
    StatType _type;
    float characterValue;
    float equippedValue;
    float lastValue;
    Observable<float> modifiedValue;
    std::optional<float> _draft; ///< The top layer while it is recomputed, so that observers hear only the result.
};

} // namespace game
