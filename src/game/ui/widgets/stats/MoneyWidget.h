#pragma once

#include "game/Game.h"

namespace engine {
class Image;
class Label;
} // namespace engine
namespace game {

class MarketSystem;
class TutorialSystem;

/// An amount of money, with its unit in a label of its own.
class MoneyWidget : public Component {
public:
    static void Describe(Type<MoneyWidget>& type);

    /// True when the number reads differently now.
    bool SetMoney(double money);
    const Ref<Image>& MoneyIcon() const { return _moneyIcon; }

private:
    Ref<Image> _moneyIcon;
    Ref<Label> _moneyLabel;
    Ref<Label> _moneyUnitLabel;
};

/// The header's counter: an island's money and, under it, what the island earns in a minute.
class MoneyGroupWidget : public Component {
public:
    static void Describe(Type<MoneyGroupWidget>& type);

    void Initialize() {}
    void SetCurrentIsland(const std::string& id);
    const Ref<MoneyWidget>& CurrentMoneyWidget() const { return _moneyWidget; }

    void ShowCurrentMoneyType();
    void ShowAllMoneyTypes() { ShowCurrentMoneyType(); }

    /// Shows another island's money, until the next amount is set.
    void ShowExtraMoneyType(const std::string& id);
    void SetMoney(double money, const std::string& id = {});
    void HideAll();

    void ShowMoneyGeneration();
    void HideMoneyGeneration();
    void RefreshGeneration();

private:
    Inject<MarketSystem> _marketSystem;
    Inject<TutorialSystem> _tutorialSystem;
    Ref<MoneyWidget> _moneyWidget;
    Ref<Node> _moneyGeneration;
    Ref<Label> _moneyGenerationLabel;
    std::string _currentId;
    bool _showsGeneration = true;
};

} // namespace game
