using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Gifts;

/// <summary>Shows whether the daily gift is ready, or how long it still takes.</summary>
public sealed class MainScreenSubscriptionRewardView : ComponentViewBase<MainScreenSubscriptionRewardViewModel>
{
    private const float WaitingAlpha = 0.4f;

    public required Label Timer { get; init; }

    public required Button Button { get; init; }

    public required SceneObject CollectRoot { get; init; }

    public bool IsActive
    {
        set => Object.IsActive = value;
    }

    public bool IsReady
    {
        set
        {
            ViewCanvasGroup!.Opacity = value ? 1f : WaitingAlpha;
            CollectRoot.IsActive = value;
            Timer.Object.IsActive = !value;
        }
    }

    public void StartTimer()
    {
        StopTimer();
        StartCoroutine(Countdown.Run(ViewModel.UpdateTimer, ViewModel.TimeLeft, Timer));
    }

    public void StopTimer() => StopAllCoroutines();

    protected override void OnBind() => Button.Clicked += ViewModel.Click.Execute;
}
