#pragma once

#include "game/ui/widgets/bars/ProgressBarWidget.h"

namespace game {

class GeneratorModelBase;
class IRideUIService;

/// The levels that a ride's bar writes, while its fill counts from the start of the tier.
class IRideProgressBarModel : public virtual Object {
public:
    virtual int CurrentLevel() const = 0;
    virtual int TargetLevel() const = 0;
};

/// A ride's way through its tier.
class RideProgressBarUIModel : public IProgressBarLabelModel, public IRideProgressBarModel {
public:
    static void Describe(Type<RideProgressBarUIModel>& type);

    explicit RideProgressBarUIModel(const Ref<GeneratorModelBase>& generatorModel);

    int CurrentLevel() const override;
    int TargetLevel() const override;
    double CurrentAmount() const override;
    double MaxAmount() const override;
    NumberToText NumberToTextMethod() const override;

private:
    Inject<IRideUIService> _rideUIService;
    Ref<GeneratorModelBase> _generatorModel;
};

/// The bar of a ride's tier.
class RideProgressBarWidget : public GalvoreProgressBarWidget {
public:
    static void Describe(Type<RideProgressBarWidget>& type);

    void Refresh(bool isMaxReached, bool instantly);

protected:
    void SetDataInternal(const Ref<IProgressBarLabelModel>& model) override;
    void RefreshLabel(double currentAmount, double maxAmount) override;

private:
    Ref<Node> _maxTag;
    Ref<IRideProgressBarModel> _rideProgressBarModel;
};

} // namespace game
