using System.Globalization;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Input;

namespace Skyline.Ui.Heroes.Skills;

/// <summary>Shows which button to press or hold, and how often.</summary>
public sealed class SkillComboView : ComponentViewBase<SkillComboViewModel>
{
    private const string CounterFormat = "x{0}";

    public required LocalizedCanvasTextController Label { get; init; }

    public required string PassiveFrase { get; init; }

    public required string TapFrase { get; init; }

    public required string HoldFrase { get; init; }

    public required ITemplate<Image> Icon { get; init; }

    /// <summary>Parent of the icons.</summary>
    public required SceneObject Parent { get; init; }

    public required Label Counter { get; init; }

    public required InputGlyph Key { get; init; }

    /// <summary>Replaces the steps under a parent.</summary>
    public static void ShowCombo(IReadOnlyList<SkillComboViewModel>? steps, SceneObject parent, IComponentViewFactory factory)
    {
        foreach (var view in parent.Children.ToArray())
        {
            view.Destroy();
        }

        foreach (var step in steps ?? [])
        {
            factory.Build(step, parent, useDi: true);
        }
    }

    protected override void OnBind()
    {
        var step = ViewModel;
        Label.SetKey(step.IsPassive ? PassiveFrase : step.IsTap ? TapFrase : HoldFrase);
        Key.Object.IsActive = step.InputAction is not null;
        Key.Actions = step.InputAction is { } action ? [action] : [];
        Counter.Object.IsActive = step is { IsPassive: false, UseCounter: true, Count: > 1 };
        Counter.Text = string.Format(CultureInfo.InvariantCulture, CounterFormat, step.Count);
        for (var i = step.IsPassive ? 0 : step.UseCounter ? 1 : step.Count; i > 0; i--)
        {
            Runtime.Scenes.Instantiate(Icon, parent: Parent, inject: false).Sprite = step.Icon;
        }
    }
}
