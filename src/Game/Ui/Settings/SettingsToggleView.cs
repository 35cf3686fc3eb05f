using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Settings;

/// <summary>An on/off switch that reacts on press, not on release.</summary>
public sealed class SettingsToggleView : ComponentViewBase<SettingsToggleViewModel>
{
    public required Control Control { get; init; }

    /// <summary>The knob.</summary>
    public required Image Icon { get; init; }

    public required ToggleState OnState { get; init; }

    public required ToggleState OffState { get; init; }

    public required Label OnStateLabel { get; init; }

    public required Label OffStateLabel { get; init; }

    public bool IsEnable
    {
        set
        {
            var (current, other) = value ? (OnState, OffState) : (OffState, OnState);
            Icon.Sprite = current.Sprite;
            Icon.Element.AnchoredPosition = current.LocalPosition;
            OnStateLabel.Color = current.Color;
            OffStateLabel.Color = other.Color;
        }
    }

    protected override void OnBind() => Control.Pressed += ViewModel.Click.Execute;

    /// <summary>The knob's position and sprite in a state; the label under the knob always has the on state's colour.</summary>
    public sealed record ToggleState(Vector2 LocalPosition, Color Color, Sprite Sprite);
}
