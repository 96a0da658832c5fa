#pragma once

#include "game/Game.h"

namespace game {

class IPerkStaticModel;
class IPerksRepository;
class IPerksSystem;

/// The perks from which the player may keep one. They stay on offer until one is selected.
class IPerkSelectionService : public virtual Object {
public:
    virtual const List<std::string>& PerksToSelect() const = 0;
    virtual bool HasPerksToSelect() const = 0;

    /// Once for each selection.
    virtual bool CanReRoll() const = 0;
    virtual void ReRoll(int maxTier) = 0;
    virtual void GenerateSelection(int maxTier) = 0;

    /// The index is clamped to the offer.
    virtual void SelectPerk(int index) = 0;
    /// Does nothing for a perk that is not on offer.
    virtual void SelectPerk(const std::string& perkId) = 0;

    virtual void LoadPersistentData(const List<std::string>& perksToSelect) = 0;
};

class PerkSelectionService : public IPerkSelectionService {
public:
    static void Describe(Type<PerkSelectionService>& type);

    static constexpr int MAX_SELECTION_AMOUNT = 3;

    const List<std::string>& PerksToSelect() const override { return _perksToSelect; }
    bool HasPerksToSelect() const override { return !_perksToSelect.IsEmpty(); }

    bool CanReRoll() const override { return _canReRoll; }
    void ReRoll(int maxTier) override;
    void GenerateSelection(int maxTier) override;

    void SelectPerk(int index) override;
    void SelectPerk(const std::string& perkId) override;

    void LoadPersistentData(const List<std::string>& perksToSelect) override { _perksToSelect = perksToSelect; }

private:
    bool IsAllowed(const IPerkStaticModel& perk, int maxTier) const;
    int AmountHeld(const std::string& perkId) const;

    Inject<IPerksSystem> _perksSystem;
    Inject<IPerksRepository> _repository;
    List<std::string> _perksToSelect;
    bool _canReRoll = true;
};

} // namespace game
