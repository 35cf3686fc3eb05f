using Skyline.Engine.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Windows;
using Skyline.Engine.Windows.Controls;
using Skyline.Ui.Framework.Common.Styles;

namespace Skyline.Content.Windows;

/// <summary>Animates a toggle's knob and highlights its track.</summary>
public sealed class ToggleKnob : Component
{
    private const float Speed = 9f;

    private Toggle _toggle = null!;
    private float _place;

    public required Element Knob { get; init; }

    public required ControlLook Look { get; init; }

    protected override void OnCreated()
    {
        _toggle = Object.Require<Toggle>();
        _toggle.Changed += Light;
        _place = _toggle.IsOn ? 1f : 0f;
        Light(_toggle.IsOn);
        Move();
    }

    protected override void OnFrame()
    {
        var target = _toggle.IsOn ? 1f : 0f;
        if (_place != target)
        {
            _place = Maths.MoveTowards(_place, target, Runtime.Clock.UnscaledFrameTime * Speed);
            Move();
        }
    }

    private void Move() => Knob.Pin(Spot.Left, Maths.SmoothStep(6f, 50f, _place), 0f, 40f, 40f);

    private void Light(bool isOn)
    {
        foreach (var (state, style) in ButtonStyles.Looks(isOn ? ButtonStyleType.SubCTA : ButtonStyleType.Neutral, slant: 0f))
        {
            Look[state] = style with { Box = style.Box with { Radius = 26f, ShadowColor = Color.Clear }, Shift = default };
        }
    }
}
