#pragma once

#include "game/features/figures/PremiumResearchStaticModel.h"

namespace game {

class IWeekdayEventsSystem;
class RotatingEventsService;

/// A premium research, as those who only report its level see it.
class IPremiumResearchController : public virtual Object {
public:
    virtual const std::string& TemplateId() const = 0;
    virtual int CurrentLevel() const = 0;
};

/// One premium research and what the player owns of it.
class PremiumResearchController : public IPremiumResearchController {
public:
    static void Describe(engine::Type<PremiumResearchController>& type);

    explicit PremiumResearchController(const Ref<PremiumResearchStaticModel>& staticModel)
        : _staticModel(staticModel) {}

    const Ref<PremiumResearchStaticModel>& StaticModel() const { return _staticModel; }
    const std::string& TemplateId() const override { return _staticModel->id; }
    eResearchType Type() const { return _staticModel->Type(); }
    int MaxLevel() const { return _staticModel->max_level; }
    float BonusPerLevel() const { return _staticModel->bonus_per_level; }
    float GetBonusInLevel(int level) const;

    /// Empty while the player has none of it.
    const Ref<PremiumResearchDynamicModel>& DynamicModel() const { return _dynamicModel; }
    void SetDynamicModel(const Ref<PremiumResearchDynamicModel>& dynamicModel) { _dynamicModel = dynamicModel; }

    /// The player has it, and the event that it belongs to, if any, is running.
    bool IsActive() const { return _dynamicModel && IsEventActive(); }

    /// 0 while it is not active.
    int CurrentLevel() const override { return IsActive() ? _dynamicModel->level : 0; }
    bool IsAtMaxLevel() const { return IsActive() && _dynamicModel->level >= MaxLevel(); }
    std::string EventID() const { return _dynamicModel ? _dynamicModel->eventID : std::string(); }

private:
    bool IsEventActive() const;
    bool IsRotatingEventActive() const;
    bool IsWeekdayEventOpen() const;

    Ref<PremiumResearchStaticModel> _staticModel;
    Ref<PremiumResearchDynamicModel> _dynamicModel;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<IWeekdayEventsSystem> _weekdayEventsSystem;
};

} // namespace game
