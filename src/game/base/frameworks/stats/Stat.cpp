/*
 * Keeps a stat as three layers: Equipped is rebuilt from Character, and Modified from Equipped,
 * each by applying its modifiers and then its linkers. A change to one layer goes in directly, and
 * CalculateValue then rebuilds the layers above it. Modifiers and linkers write through
 * InternalSetValue, which rebuilds nothing and so cannot recurse. While the top layer is rebuilt,
 * their writes go to a draft, and only the result reaches the observable that the streams listen
 * to.
 */
#include "game/base/frameworks/stats/Stat.h"

#include "game/base/data/Subscription.h"
#include "game/base/kernel/diagnostics/Debug.h"

namespace game {

namespace {

/// Stands in for a stat that a character lacks.
class NullStat : public IStat {
public:
    StatType Type() const override { return StatType::NONE; }
    float GetValue(EStatValueType layer) const override { return 0; }
    void AddModifier(const Ref<StatModifier>& modifier) override {}
    void DeleteModifier(const Ref<StatModifier>& modifier) override {}
    void ClearModifiers() override {}
    StatStream Where(StatStream::Filter predicate) override { return {}; }
    StatStream SubscribeOnValueChange() override { return {}; }
    StatStream OnValueDecreased() override { return {}; }
};

void ReportUnknownLayer(const char* operation, EStatValueType layer) {
    Debug::AssertFormat("{} not defined for valueType: {}", operation, static_cast<int>(layer));
}

} // namespace

StatStream::StatStream(Stat& source, Filter filter) : _source(source), _filter(std::move(filter)) {}

Ref<IDisposable> StatStream::Subscribe(const Action<float>& observer) const {
    // For an empty stream, or one whose stat is gone, the caller still gets an object to dispose.
    if (!_source) {
        return New<Subscription>(nullptr);
    }
    // The observer is held weakly, so the subscriber must keep it alive for as long as it wants to
    // hear values.
    const Action<float> filtered = Unowned([filter = _filter, observer = observer.Weakly()](float value) {
        if (filter(value)) {
            observer(value);
        }
    });
    return Subscription::To(_source->modifiedValue, *_source, filtered);
}

Ref<IStat> Stat::NullStat() {
    return PerRun<game::NullStat>();
}

Stat::Stat(StatType type, float baseValue)
    : _type(std::move(type)),
      characterValue(baseValue),
      equippedValue(baseValue),
      lastValue(baseValue),
      modifiedValue(baseValue) {}

float Stat::GetValue(EStatValueType layer) const {
    switch (layer) {
    case EStatValueType::Character:
        return characterValue;
    case EStatValueType::Equipped:
        return equippedValue;
    case EStatValueType::Modified:
        // During a rebuild this reads the draft, so that changes build on one another: from 10,
        // adding 2 and then 3 goes through 12 to 15.
        return _draft.value_or(modifiedValue.Value());
    }
    ReportUnknownLayer("AddStatModifier", layer);
    return 0;
}

// A value set on the Equipped layer lasts until CalculateEquippedValue next starts that layer
// again from Character.
void Stat::SetValue(EStatValueType layer, float value) {
    InternalSetValue(layer, value);
    CalculateValue(layer);
}

// Rebuilds only what lies above the given layer, not the layer itself. Nothing lies above
// Modified, so for it there is nothing to do.
void Stat::CalculateValue(EStatValueType layer) {
    if (layer == EStatValueType::Character) {
        CalculateEquippedValue();
    } else if (layer == EStatValueType::Equipped) {
        CalculateModifiedValue();
    } else if (layer != EStatValueType::Modified) {
        ReportUnknownLayer("CalculateValue", layer);
    }
}

void Stat::InternalSetValue(EStatValueType layer, float value) {
    if (layer == EStatValueType::Character) {
        characterValue = value;
    } else if (layer == EStatValueType::Equipped) {
        equippedValue = value;
    } else if (layer != EStatValueType::Modified) {
        ReportUnknownLayer("InternalSetValue", layer);
    } else if (_draft) {
        _draft = value;
    } else {
        // Outside a rebuild the write goes straight to the observable.
        modifiedValue.SetValue(value);
    }
}

void Stat::AddModifier(const Ref<StatModifier>& modifier) {
    if (!modifier) {
        Debug::LogError("#Stats# Received modifier is null");
        return;
    }
    // CalculateValue leaves the modifier's own layer alone, so the change must be applied here
    // first. With Character at 10, an Equipped modifier of 5 makes Equipped 15, and Modified is
    // then rebuilt from 15.
    modifier->ApplyTo(*this);
    // A permanent modifier is not kept. On Character its change stays, but on an upper layer it is
    // gone once that layer is rebuilt.
    if (auto* kept = modifier->IsPermanent ? nullptr : GetModifiers(modifier->valueType)) {
        kept->Add(modifier);
    }
    CalculateValue(modifier->valueType);
}

void Stat::DeleteModifier(const Ref<StatModifier>& modifier) {
    auto* kept = GetModifiers(modifier->valueType);
    // Only a modifier that was kept is undone, so deleting a permanent one, or the same one twice,
    // subtracts nothing.
    if (kept && kept->Remove(modifier)) {
        modifier->UnApplyFrom(*this);
        CalculateValue(modifier->valueType);
    }
}

void Stat::ClearModifiers() {
    // The overload below rebuilds both upper layers, so this list must be emptied before the call.
    equippedModifiers.Clear();
    ClearModifiers(EStatValueType::Modified);
}

void Stat::ClearModifiers(EStatValueType layer) {
    if (auto* kept = GetModifiers(layer)) {
        kept->Clear();
    }
    // The rebuild starts at Character even if only the top layer was cleared. Linkers are still
    // kept and are applied again.
    CalculateEquippedValue();
}

void Stat::AddLinker(const Ref<StatLinker>& linker) {
    if (!linker) {
        Debug::LogError("#Stat# Trying to add a null linker");
        return;
    }
    // The lowest layer is never recomputed, so what is linked into it is applied once.
    if (linker->valueType != EStatValueType::Character) {
        GetLinkers(linker->valueType).Add(linker);
    }
    linker->ApplyTo(*this);
    CalculateValue(linker->valueType);
}

void Stat::RemoveLinker(const Ref<StatLinker>& linker) {
    if (!linker) {
        Debug::LogError("#Stat# Trying to remove a null linker");
        return;
    }
    // A linker of the Character layer was never kept, so it is not found here and its share stays
    // in the stat.
    if (GetLinkers(linker->valueType).Remove(linker)) {
        linker->UnApplyFrom(*this);
        CalculateValue(linker->valueType);
    }
}

void Stat::ClearLinkers() {
    // RemoveLinker changes the lists, so the loop runs over a copy.
    List<Ref<StatLinker>> all = linkers;
    all.AddRange(equippedLinkers);
    for (const Ref<StatLinker>& linker : all) {
        RemoveLinker(linker);
    }
}

StatStream Stat::SubscribeOnValueChange() {
    return Where([](float) { return true; });
}

// The exchange stores the new value while it compares with the old one: with lastValue at 10,
// running the filter over 7, 8 and 8 passes only the 7.
StatStream Stat::OnValueDecreased() {
    // Only this stat ever runs the filter, so it cannot outlive `this`.
    return Where([this](float value) { return value < std::exchange(lastValue, value); });
}

List<Ref<StatModifier>>* Stat::GetModifiers(EStatValueType layer) {
    switch (layer) {
    case EStatValueType::Character:
        Debug::Assert("Only permanent Character modifiers allowed");
        return nullptr;
    case EStatValueType::Equipped:
        return &equippedModifiers;
    case EStatValueType::Modified:
        return &modifiers;
    }
    ReportUnknownLayer("GetModifiers", layer);
    return nullptr;
}

List<Ref<StatLinker>>& Stat::GetLinkers(EStatValueType layer) {
    return layer == EStatValueType::Equipped ? equippedLinkers : linkers;
}

// With Character at 10, an Equipped modifier of 5 and a Modified multiplier of 0.5, Equipped
// becomes 15 and Modified 15 + 7.5 = 22.5.
void Stat::CalculateEquippedValue() {
    equippedValue = characterValue;
    ApplyAllOf(EStatValueType::Equipped);
    CalculateModifiedValue();
}

void Stat::CalculateModifiedValue() {
    _draft = equippedValue;
    ApplyAllOf(EStatValueType::Modified);
    // The draft is emptied before SetValue runs, so an observer that reads or writes the top layer
    // meanwhile reaches the observable and not the draft.
    modifiedValue.SetValue(*std::exchange(_draft, std::nullopt));
}

void Stat::ApplyAllOf(EStatValueType layer) {
    // Only the two upper layers may be passed, as GetModifiers answers null for others.
    for (const Ref<StatModifier>& modifier : *GetModifiers(layer)) {
        modifier->ApplyTo(*this);
    }
    for (const Ref<StatLinker>& linker : GetLinkers(layer)) {
        linker->ApplyTo(*this);
    }
}

} // namespace game
