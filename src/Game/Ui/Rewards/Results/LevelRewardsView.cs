using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Rewards.Flight;

namespace Skyline.Ui.Rewards.Results;

/// <summary>The frame of the screens that count a mission's cash: backdrop, header, income counter and the way on.</summary>
public abstract class LevelRewardsView<T> : ScreenViewBase<T> where T : LevelRewardsViewModel
{
    public required MissionCompleteBackgroundView BackgroundView { get; init; }

    public required LevelRewardsHeaderView Header { get; init; }

    public required IncomeView Cash { get; init; }

    public required Button CloseButton { get; init; }

    public MissionCompleteType Type
    {
        set => BackgroundView.Type = value;
    }

    public void LevelReward(int amount, Action<int>? onArrival, Action? onComplete)
    {
        Cash.IsVisible = true;
        Cash.PlayCashAnimation(amount, onComplete, onArrival);
    }

    protected override void OnBind()
    {
        Header.Bind(ViewModel.Header);
        ViewModel.CashTransform.Value = Cash.Object.Require<Element>();
        CloseButton.Clicked += () => ViewModel.Hide.Execute(null);
    }

    protected override void OnDisabled() => Cash.IsVisible = false;
}
