#pragma once

#include "game/features/legendary_rides/ui/SpecialRideBonusUIModel.h"
#include "game/ui/widgets/pools/WidgetMultiTypePool.h"

namespace engine {
class Image;
class Label;
} // namespace engine

namespace game {

/// A bonus of a legendary ride in brief, with those of its pieces that its layout has.
class LegendaryRideBonusWidget : public BaseWidgetOf<ISpecialRideBonusUIModel>, public IMultiTypePoolElement {
public:
    static void Describe(Type<LegendaryRideBonusWidget>& type);

    std::string SceneObjectType() const override { return _sceneObjectType; }

protected:
    void RefreshInternal() override;

private:
    std::string _sceneObjectType = "Default";
    Ref<Image> _bonusImage;
    Ref<Label> _bonusValueLabel;
    Ref<Label> _bonusDescLabel;
    Ref<Label> _nameLabel;
    Ref<Image> _valueImage;
};

/// Shows all in its first template.
class LegendaryRideBonusWidgetPool : public WidgetMultiTypePool<LegendaryRideBonusWidget, ISpecialRideBonusUIModel> {
protected:
    std::string GetSceneObjectType(const Ref<ISpecialRideBonusUIModel>& bonus) const override;
};

/// The same with a look for an active bonus and one for an inactive one.
class StatsLegendaryRideBonusWidgetPool
    : public WidgetMultiTypePool<LegendaryRideBonusWidget, ISpecialRideBonusUIModel> {
public:
    static constexpr const char* OBJECT_TYPE_ACTIVE = "Active";
    static constexpr const char* OBJECT_TYPE_INACTIVE = "Inactive";

protected:
    std::string GetSceneObjectType(const Ref<ISpecialRideBonusUIModel>& bonus) const override {
        return bonus->IsActive() ? OBJECT_TYPE_ACTIVE : OBJECT_TYPE_INACTIVE;
    }
};

} // namespace game
