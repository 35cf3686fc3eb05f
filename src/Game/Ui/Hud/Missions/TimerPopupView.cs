using System.Globalization;
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.Missions;

/// <summary>Shows the seconds left, and grows urgent in the last ten.</summary>
public sealed class TimerPopupView : PopupViewBase<TimerPopupViewModel>
{
    private const float UrgentSeconds = 10f;

    public required Label TimerLabel { get; init; }

    public required UiAnimator TimerAnimation { get; init; }

    public required string Below10AnimationName { get; init; }

    public required string Below0AnimationName { get; init; }

    /// <summary>From these seconds down, two decimals are shown.</summary>
    public float DecimalsAfter { get; init; }

    public float Time
    {
        set
        {
            Span<char> text = stackalloc char[32];
            var (shown, format) = value <= DecimalsAfter ? (value, "0.00") : (MathF.Ceiling(value), "0");
            shown.TryFormat(text, out var length, format, CultureInfo.InvariantCulture);
            TimerLabel.SetText(text[..length]);
            if (IsRunning)
            {
                Animate(value);
            }
        }
    }

    public override void Hide(Action? completeAction)
    {
        base.Hide(completeAction);
        TimerAnimation.Stop();
        TimerLabel.Object.LocalScale = Vector3.One;
        TimerLabel.Color = Color.White;
    }

    private void Animate(float seconds)
    {
        if (seconds <= 0f)
        {
            TimerAnimation.Play(Below0AnimationName);
        }
        else if (seconds <= UrgentSeconds && !TimerAnimation.IsPlaying)
        {
            TimerAnimation.Play(Below10AnimationName);
        }
    }
}
