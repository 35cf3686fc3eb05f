using System.Collections;
using System.Globalization;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.ViewBinding;

namespace Skyline.Ui.Gifts;

/// <summary>Countdowns as text, and the one to the daily gift.</summary>
public static class Countdown
{
    public static string Format(TimeSpan left) => left <= TimeSpan.Zero
        ? "00:00:00"
        : string.Create(CultureInfo.InvariantCulture, $"{(int)left.TotalHours:00}:{left.Minutes:00}:{left.Seconds:00}");

    /// <summary>For the short waits between two advertisements.</summary>
    public static string FormatMinutes(TimeSpan left) =>
        string.Create(CultureInfo.InvariantCulture, $"{(int)left.TotalMinutes}:{left.Seconds:00}");

    /// <summary>Asks for the time and shows it, at once and then every real second.</summary>
    public static IEnumerator Run(IActionCommand update, IReactiveProperty<TimeSpan> left, Label label)
    {
        while (true)
        {
            update.Execute();
            label.Text = Format(left.Value);
            yield return Wait.RealSeconds(1);
        }
    }
}
