#pragma once

#include "engine/render/sprites/Sprite.h"
#include "game/base/server/GachaPrizesModel.h"
#include "game/features/rewards/ui/IRewardUIModel.h"

namespace game {

class IAssetProvider;

/// A reward whose values are all given by whoever shows it.
class CustomRewardUIModel : public virtual IRewardUIModel {
public:
    CustomRewardUIModel(std::string id, eRewardType type, Ref<Sprite> icon, std::string name, std::string amountLabel,
                        double amount);

    std::string Id() const override { return _id; }
    eRewardType Type() const override { return _type; }
    Ref<Sprite> Icon() const override { return _icon; }
    std::string Name() const override { return _name; }
    std::string AmountLabel() const override { return _amountLabel; }
    double Amount() const override { return _amount; }

protected:
    std::string _id;
    eRewardType _type;
    Ref<Sprite> _icon;
    std::string _name;
    std::string _amountLabel;
    double _amount;
};

/// The same with a list of benefits.
class MultipleDescRewardUIModel : public CustomRewardUIModel, public IMultipleDescRewardUIModel {
public:
    MultipleDescRewardUIModel(std::string id, eRewardType type, Ref<Sprite> icon, std::string name,
                              List<std::string> descriptions, std::string amountLabel, double amount);

    List<std::string> Descriptions() const override { return _descriptions; }

private:
    List<std::string> _descriptions;
};

/// The base of the rewards that stand for a prize. Each finds its name and icon when it has been injected.
class RewardUIModel : public CustomRewardUIModel {
public:
    static void Describe(engine::Type<RewardUIModel>& type);

    explicit RewardUIModel(const Ref<GachaPrizesModel>& prize, eRewardType type = eRewardType::NONE);

protected:
    /// Stands for what was paid for the prize, instead of the prize itself.
    void TakeConvertedAmount();

    Inject<IAssetProvider> _assetProvider;
    Ref<GachaPrizesModel> _prize;
};

} // namespace game
