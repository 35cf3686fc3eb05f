using System.Collections;
using System.Globalization;
using System.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Common.Anchors;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Rewards.Daily;

/// <summary>Shows the daily rewards as steps on a line, with a countdown.</summary>
public sealed class DailyRewardsView : PopupViewBase<DailyRewardsViewModel>
{
    private readonly List<DailyRewardsItemView> _steps = [];

    public required SceneObject RewardsRoot { get; init; }

    public required UpdatableText Timer { get; init; }

    public required Button CloseButton { get; init; }

    public required Polyline Line { get; init; }

    public TimeSpan RefreshTimer
    {
        set => Timer.Update(
            string.Create(CultureInfo.InvariantCulture, $"{(int)value.TotalHours:00}:{value.Minutes:00}:{value.Seconds:00}"));
    }

    public void Refresh()
    {
        _steps.ForEach(static step => step.Object.Destroy());
        _steps.Clear();
        _steps.AddRange(ViewModel.DailyRewardsItemViewModels.Select(
            step => (DailyRewardsItemView)ComponentFactory.Build(step, RewardsRoot, useDi: true)));
        StopAllCoroutines();
        StartCoroutine(CountDown());
        if (_steps.Count > 0)
        {
            Line.Element.LayoutNow();
            Line.SetPoints(OnLine(_steps[0]), OnLine(_steps[^1]));
        }
    }

    protected override void OnBind() => CloseButton.Clicked += ViewModel.Back.Execute;

    private Vector2 OnLine(DailyRewardsItemView step) => Line.Object.ToLocal(step.ButtonRoot.WorldCenter()).AsVector2();

    private IEnumerator CountDown()
    {
        while (true)
        {
            ViewModel.UpdateTimer.Execute();
            yield return Wait.RealSeconds(1);
        }
    }
}
