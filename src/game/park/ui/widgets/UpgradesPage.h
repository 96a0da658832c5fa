#pragma once

#include "game/park/ui/widgets/GeneratorStatWidget.h"
#include "game/park/ui/widgets/GeneratorUpgradeWidget.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"
#include "game/ui/widgets/base/BaseWidget.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace game {

/// The level, the figures and the upgrades of the car park or the toilets.
class IUpgradesPageModel : public ISubMenuUIModel {
public:
    virtual Ref<IProgressBarLabelModel> ProgressBarModel() const = 0;
    virtual IGeneratorsUIService::Stats StatsModels() const = 0;
    virtual IGeneratorsUIService::Upgrades UpgradeModels() const = 0;
};

/// A page with a bar, a row of figures and a row of upgrade cards. The rows last as long as its model does.
template <class Model, class Bar>
class UpgradesPage : public SubMenuView<Model>, public IGeneratorUpgradeWidgetEventsListener {
public:
    static void Describe(Type<UpgradesPage>& type) { PARTS(_progressBarWidget, _statsWidgetPool, _upgradeWidgetPool); }

protected:
    void SetDataInternal(const Ref<Model>& model) override {
        _progressBarWidget->SetData(model->ProgressBarModel());
        _statsWidgetPool->DespawnWidgets();
        _statsWidgetPool->SpawnWidgets(model->StatsModels());
        _upgradeWidgetPool->SetListener(this);
        _upgradeWidgetPool->DespawnWidgets();
        _upgradeWidgetPool->SpawnWidgets(model->UpgradeModels());
    }

    void RefreshInternal() override {
        _statsWidgetPool->RefreshWidgets();
        _upgradeWidgetPool->RefreshWidgets();
    }

    Ref<Bar> _progressBarWidget;

private:
    Ref<GeneratorStatWidgetPool> _statsWidgetPool;
    Ref<GeneratorUpgradeWidgetPool> _upgradeWidgetPool;
    RegisteredTemplate<UpgradesPage> _registered;
};

} // namespace game
