using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Rewards.Daily;

/// <summary>Shows a daily reward over a tick, a lock or the button that claims it.</summary>
public sealed class DailyRewardsItemView : ComponentViewBase<DailyRewardsItemViewModel>
{
    public float ClaimedRewardAlpha { get; init; } = 0.4f;

    public required ContentItemView ContentItemView { get; init; }

    public required ElementGroup RewardGroup { get; init; }

    public required SceneObject CompletedStepObject { get; init; }

    public required SceneObject LockedStepObject { get; init; }

    public required SceneObject CurrentStepObject { get; init; }

    public required Button ClaimButton { get; init; }

    public required ProcessingButtonView WatchAdProcessingButton { get; init; }

    /// <summary>Where the line through the steps passes.</summary>
    public required Element ButtonRoot { get; init; }

    public DailyRewardsItemViewModel.State ItemState
    {
        set
        {
            CompletedStepObject.IsActive = value == DailyRewardsItemViewModel.State.Completed;
            LockedStepObject.IsActive = value == DailyRewardsItemViewModel.State.Locked;
            CurrentStepObject.IsActive = value == DailyRewardsItemViewModel.State.Current;
            RewardGroup.Opacity = CompletedStepObject.IsActive ? ClaimedRewardAlpha : 1f;
        }
    }

    protected override void OnBind()
    {
        WatchAdProcessingButton.Bind(ViewModel.WatchAdButton);
        ContentItemView.Bind(ViewModel.ContentItemViewModel);
        ClaimButton.Clicked += () => ViewModel.Claim.Execute(ViewModel);
    }
}
