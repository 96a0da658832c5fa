#pragma once

#include "game/park/ui/generators/IGeneratorsUIService.h"
#include "game/ui/widgets/base/WidgetWithStates.h"
#include "game/ui/widgets/pools/WidgetMultiTypePool.h"

namespace game {

class GeneratorUpgradeStateAnimationData;

/// Hears the button of an upgrade card. While that is held it clicks again and again, and is released once.
class IGeneratorUpgradeWidgetEventsListener : public virtual Object {
public:
    virtual void OnUpgradeButtonClicked(const std::string& generatorId, const std::string& upgrade) = 0;
    virtual void OnUpgradeButtonReleased(const std::string& generatorId, const std::string& upgrade) = 0;
};

/// The card of one upgrade: for sale, locked, or at its maximum.
class GeneratorUpgradeWidget
    : public WidgetWithStates<IGeneratorUpgradeWidgetUIModel, IGeneratorUpgradeWidgetEventsListener>,
      public IMultiTypePoolElement {
public:
    static void Describe(Type<GeneratorUpgradeWidget>& type);

    std::string SceneObjectType() const override { return _sceneObjectType; }

protected:
    void SetListenerInternal(const Ref<IGeneratorUpgradeWidgetEventsListener>& listener) override;
    void RefreshInternal() override { SetState(_model->State()); }
    void OnStateChanged() override;

private:
    std::string _sceneObjectType = "Default";
    Ref<GeneratorUpgradeStateAnimationData> _stateAnimationData;
};

/// The cards of a building. That of its level has a template of its own.
class GeneratorUpgradeWidgetPool : public WidgetMultiTypePool<GeneratorUpgradeWidget, IGeneratorUpgradeWidgetUIModel,
                                                              IGeneratorUpgradeWidgetEventsListener> {
public:
    static constexpr const char* TYPE_LEVEL_UP = "LevelUp";

protected:
    std::string GetSceneObjectType(const Ref<IGeneratorUpgradeWidgetUIModel>& upgrade) const override;
};

} // namespace game
