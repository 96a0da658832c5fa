/*
 * Feeds a progress bar from a building's level and maximum level, read from the model whenever the
 * bar asks, so a level bought later shows without a new object.
 */
#pragma once

#include "game/park/generators/model/GeneratorModelBase.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace game {

/// A building's level on the way to its last.
class LevelProgressBarModel : public IProgressBarLabelModel {
public:
    explicit LevelProgressBarModel(const Ref<GeneratorModelBase>& generator) : _generator(generator) {}

    double CurrentAmount() const override { return _generator->Level(); }
    double MaxAmount() const override { return _generator->MaxLevel(); }

    NumberToText NumberToTextMethod() const override {
        // Captures nothing, so the converter may outlive this model.
        return [](double level) { return NumberUtils::ToReadableLevel(level); };
    }

protected:
    Ref<GeneratorModelBase> _generator;
};

using EntrySlotProgressBarUIModel = LevelProgressBarModel;
using ToiletProgressBarLabelModel = LevelProgressBarModel;

} // namespace game
