#pragma once

#include "game/features/legendary_rides/ui/SpecialRideUIModel.h"
#include "game/features/legendary_rides/ui/older/GalvoraPaginatorWidget.h"

namespace engine {
class Image;
} // namespace engine

namespace game {

class ISpecialRideBonusUIModel;
class ISpecialRideSkinUIModel;
class SpecialRideBonusWidgetsPool;
class SpecialRideSkinWidgetsPool;

/// What each level of a ride grants. The first level's index is 0.
class ITokenRideBonusesInfoWidgetUIModel : public virtual ISpecialRideUIModel {
public:
    virtual List<Ref<ISpecialRideBonusUIModel>> GetBonusModelsForLevel(int levelIndex) const = 0;
    virtual List<Ref<ISpecialRideSkinUIModel>> GetSkinModelsForLevel(int levelIndex) const = 0;
};

class TokenRideBonusesInfoWidgetUIModel : public ITokenRideBonusesInfoWidgetUIModel, public SpecialRideUIModel {
public:
    enum class eSkins { OfTheLevel, UpToTheLevel };

    TokenRideBonusesInfoWidgetUIModel(std::string rideId, eSkins skins)
        : SpecialRideUIModel(std::move(rideId)), _skins(skins) {}

    List<Ref<ISpecialRideBonusUIModel>> GetBonusModelsForLevel(int levelIndex) const override;
    List<Ref<ISpecialRideSkinUIModel>> GetSkinModelsForLevel(int levelIndex) const override;

private:
    eSkins _skins;
};

/// A page for each level of a ride. It opens on the current one, and keeps those beyond the next a secret.
class TokenRideBonusesInfoWidget : public BaseWidgetOf<ITokenRideBonusesInfoWidgetUIModel>,
                                   public IPaginatorEventsListener {
public:
    static void Describe(Type<TokenRideBonusesInfoWidget>& type);

    void OnPageChanged(int newPageIndex, std::optional<int> prevPageIndex) override;

protected:
    void InitializeInternal() override;
    void RefreshInternal() override;

private:
    bool IsPageLocked() const { return _pageIndex > _model->Level(); }
    void FillPage();
    void ShowPage(bool isMovingLeft);

    /// The skins follow the last bonus.
    Sequence Chain(const Sequence& bonuses, const Sequence& skins) const;

    Ref<Image> _tokenIcon;
    Ref<Node> _lackingTokensTab;
    Ref<Label> _lackingTokensLabel;
    Ref<Node> _unlockedContent;
    Ref<Node> _lockedContent;
    Ref<Label> _lockInfoLabel;
    Ref<GalvoraPaginatorWidget> _paginator;
    Ref<SpecialRideBonusWidgetsPool> _bonusWidgetPool;
    Ref<SpecialRideSkinWidgetsPool> _skinWidgetPool;

    Sequence _sequence;
    int _pageIndex = 0;
};

} // namespace game
