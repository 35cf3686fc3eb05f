using Skyline.Engine.Core;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Rewards.Ads;

/// <summary>Shows the next story and counts its seconds down in real time.</summary>
public sealed class BulletinView : PopupViewBase<BulletinViewModel>
{
    private const string NextStoryKey = "NextBulletin";

    private float _elapsed;
    private Control? _callersFocus;

    public required IReadOnlyList<Story> Stories { get; init; }

    /// <summary>Real seconds until the reward.</summary>
    public required float Duration { get; init; }

    public required LocalizedCanvasTextController Headline { get; init; }

    public required LocalizedCanvasTextController Tip { get; init; }

    public required Image Picture { get; init; }

    public required Slider Progress { get; init; }

    public required Button LeaveButton { get; init; }

    /// <summary>Does nothing. It holds the focus, so that a second press of the key that opened the bulletin doesn't leave it.</summary>
    public required Control IdleFocus { get; init; }

    public override void Show(Action? completeAction)
    {
        var index = Math.Abs(Runtime.Preferences.GetInt(NextStoryKey, 0) % Stories.Count);
        Runtime.Preferences.Set(NextStoryKey, index + 1);
        Headline.SetKey(Stories[index].HeadlineKey);
        Tip.SetKey(Stories[index].TipKey);
        Picture.Sprite = Stories[index].Picture;
        Progress.Value = _elapsed = 0f;
        base.Show(completeAction);
        _callersFocus = Runtime.Ui.Focus;
        IdleFocus.Focus();
    }

    public override void Hide(Action? completeAction)
    {
        base.Hide(completeAction);
        if (_callersFocus is { IsRunning: true })
        {
            _callersFocus.Focus();
        }
    }

    protected override void OnBind() => LeaveButton.Clicked += ViewModel.Leave.Execute;

    protected override void OnFrame()
    {
        _elapsed += Runtime.Clock.UnscaledFrameTime;
        Progress.Value = Math.Min(_elapsed / Duration, 1f);
        if (_elapsed >= Duration)
        {
            ViewModel.Finished.Execute();
        }
    }

    /// <summary>A piece of news and the tip for play that goes with it.</summary>
    public sealed record Story(string HeadlineKey, string TipKey, Sprite Picture);
}
