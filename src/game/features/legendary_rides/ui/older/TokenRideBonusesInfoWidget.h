/*
 * Declares the paged view of a ride's levels and the model behind it. The model joins a ride,
 * which knows its level and tokens, with the service that lists bonuses and skins per level. The
 * widget listens to its paginator and keeps the selected page in _pageIndex, from which the page
 * is filled and its lock decided.
 */
#pragma once

#include "engine/render/sprites/Sprite.h"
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
class ITokenRideBonusesInfoWidgetUIModel : public virtual Object {
public:
    // Counts the levels reached, with 0 for none, so the same number is also the index of the next
    // level to earn.
    virtual int CurrentLevel() const = 0;
    virtual int TotalLevels() const = 0;
    virtual Ref<Sprite> TokenIcon() const = 0;
    virtual int LackingTokens() const = 0;
    virtual List<Ref<ISpecialRideBonusUIModel>> GetBonusModelsForLevel(int levelIndex) const = 0;
    virtual List<Ref<ISpecialRideSkinUIModel>> GetSkinModelsForLevel(int levelIndex) const = 0;
};

/// Those of one of the tables' rides.
class TokenRideBonusesInfoWidgetUIModel : public ITokenRideBonusesInfoWidgetUIModel {
public:
    // Decides whether a page lists only the skins its own level adds, or those of the levels
    // before it as well.
    enum class eSkins { OfTheLevel, UpToTheLevel };

    static void Describe(Type<TokenRideBonusesInfoWidgetUIModel>& type);

    TokenRideBonusesInfoWidgetUIModel(const Ref<ISpecialRideUIModel>& ride, eSkins skins)
        : _ride(ride), _skins(skins) {}

    int CurrentLevel() const override { return _ride->Level(); }
    int TotalLevels() const override { return _ride->TotalLevels(); }
    Ref<Sprite> TokenIcon() const override { return _ride->TokenIcon(); }
    int LackingTokens() const override { return _ride->LackingTokens(); }
    List<Ref<ISpecialRideBonusUIModel>> GetBonusModelsForLevel(int levelIndex) const override;
    List<Ref<ISpecialRideSkinUIModel>> GetSkinModelsForLevel(int levelIndex) const override;

private:
    Inject<IQuestRelatedRotatingEventUIService> _rotatingEventUIService;
    Ref<ISpecialRideUIModel> _ride;
    eSkins _skins;
};

/// A page for each level of a ride. It opens on the current one, and keeps those beyond the next a secret.
class TokenRideBonusesInfoWidget : public BaseWidgetOf<ITokenRideBonusesInfoWidgetUIModel>,
                                   public IPaginatorEventsListener {
public:
    static void Describe(Type<TokenRideBonusesInfoWidget>& type);

    // An empty prevPageIndex means that no page was shown before, and the new one then appears
    // without animation.
    void OnPageChanged(int newPageIndex, std::optional<int> prevPageIndex) override;

protected:
    void InitializeInternal() override;
    void RefreshInternal() override;

private:
    // At level 2, pages 0 and 1 are earned and page 2 is the next goal, so all three are open.
    // Page 3 is the first locked one.
    bool IsPageLocked() const { return _pageIndex > _model->CurrentLevel(); }
    // Fills the widgets from _pageIndex, which must be set beforehand.
    void FillPage();
    // The second half of a page change, run when the old widgets have been hidden. It lets the
    // paginator react again at its end.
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

    // Holds the hide animation and then the show animation of a page change, so a refresh can stop
    // whichever is playing.
    Sequence _sequence;
    int _pageIndex = 0;
};

} // namespace game
