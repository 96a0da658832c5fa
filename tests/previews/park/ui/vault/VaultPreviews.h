/*
 * Backs the vault bar and the vault info menu; the bar model comes with its own progress bar, so
 * it can be used without further setup.
 */
#pragma once

#include "game/park/ui/vault/GeneratorVaultInfoMenu.h"
#include "game/park/ui/vault/IGeneratorVaultBarWidgetModel.h"
#include "previews/ui/widgets/WidgetPreviews.h"

namespace game {

class TestGeneratorVaultBarWidgetModel : public IGeneratorVaultBarWidgetModel {
public:
    eState State() const override { return state; }
    Ref<IProgressBarLabelModel> ProgressBarModel() override { return progressBarModel; }
    double MoneyGenerated() const override { return moneyGenerated; }

    eState state{};
    // Runs for each new model, so two bars do not share this default progress object. It does not
    // follow moneyGenerated.
    Ref<IProgressBarLabelModel> progressBarModel = New<TestProgressBarLabelWidgetModel>();
    double moneyGenerated = 0;
};

class TestGeneratorVaultInfoMenuUIModel : public IGeneratorVaultInfoMenuUIModel {};

} // namespace game
