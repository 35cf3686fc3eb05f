using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Gifts;

/// <summary>Shows the daily gift with its collect button or its countdown.</summary>
public sealed class PremiumSubscriptionDailyRewardView : PopupViewBase<PremiumSubscriptionDailyRewardViewModel>
{
    public required SceneObject RewardsRoot { get; init; }

    public required Label Timer { get; init; }

    public required Button CloseButton { get; init; }

    public required Button CollectButton { get; init; }

    public required SceneObject TimerRoot { get; init; }

    public bool IsReady
    {
        set
        {
            CollectButton.Object.IsActive = value;
            TimerRoot.IsActive = !value;
        }
    }

    public void Refresh()
    {
        foreach (var item in RewardsRoot.Children.ToArray())
        {
            item.Destroy();
        }

        foreach (var item in ViewModel.RewardViewModels)
        {
            ComponentFactory.Build(item, RewardsRoot, useDi: true);
        }

        StopAllCoroutines();
        StartCoroutine(Countdown.Run(ViewModel.UpdateTimer, ViewModel.RefreshTimer, Timer));
        (ViewModel.IsReady.Value ? CollectButton : CloseButton).Focus();
    }

    protected override void OnBind()
    {
        CollectButton.Clicked += ViewModel.Collect.Execute;
        CloseButton.Clicked += ViewModel.Back.Execute;
    }
}
