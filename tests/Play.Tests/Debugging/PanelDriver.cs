using Skyline.Engine.Core;
using Skyline.Engine.Debugging;
using Skyline.Engine.Input;
using Skyline.Engine.Scenarios;
using Skyline.TestSupport;

namespace Skyline.Play.Tests.Debugging;

/// <summary>Works the debug panel's options by their category and label.</summary>
internal static class PanelDriver
{
    public static DebugPanel Panel => Runtime.Current.DebugPanel!;

    public static IEnumerable<DebugOption> Options(string category) =>
        Panel.Categories.Where(group => group.Key.Title == category).SelectMany(static group => group);

    public static void Click(string category, string label) =>
        Options(category).Single(option => option.Label == label && option.Press is not null).Press!();

    public static void Enter(string category, string label, object value) =>
        Options(category).Single(option => option.Label == label && option.Set is not null).Set!(value);

    public static object? Read(string category, string label) =>
        Options(category).Single(option => option.Label == label && option.Get is not null).Get!();

    public static Scenario TapF1(this Scenario scenario) => scenario
        .Do("press F1", () => GameDriver.Press(Key.F1)).Wait(0.05).Do("let go", () => GameDriver.Release(Key.F1)).Wait(0.05);
}
