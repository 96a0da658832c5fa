/*
 * Declares the reward model for items that work for a time; injection settles its kind, time and
 * text, and the getters just hand them out.
 */
#pragma once

#include "game/features/rewards/ui/models/RewardUIModel.h"

namespace game {

class GalvoraGameStaticModelProvider;
class MarketGameStaticModel;
class MarketSystem;

/// A booster, a time warp or a while without ads. An item that the tables lack stays blank.
class ItemRewardUIModel : public RewardUIModel, public IItemRewardUIModel {
public:
    static void Describe(engine::Type<ItemRewardUIModel>& type);

    explicit ItemRewardUIModel(const Ref<GachaPrizesModel>& prize) : RewardUIModel(prize, eRewardType::ITEM) {}

    eItemType ItemType() const override { return _itemType; }
    int TimeAmount() const override { return _timeAmount; }
    bool IsCurrentIslandEvent() const override;
    std::string ExtraInfo() const override { return _extraInfo; }

private:
    void OnInject() override;
    // Reads _timeAmount, so that has to be filled first.
    void SetKind(eItemType itemType, const char* nameKey);

    Inject<MarketGameStaticModel> _staticModel;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
    Inject<MarketSystem> _marketSystem;
    // Also what an item with an unrecognised type string reports, since no branch then sets it.
    eItemType _itemType = eItemType::BOOSTER;
    int _timeAmount = 0;
    // The formatted time, or the bonus range for a park booster.
    std::string _extraInfo;
};

} // namespace game
