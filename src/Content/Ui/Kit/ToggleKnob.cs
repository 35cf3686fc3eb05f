using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.Ui.Framework.Common.Styles;

namespace Skyline.Content.Ui.Kit;

/// <summary>Animates a toggle's knob and highlights its track.</summary>
public sealed class ToggleKnob : Component
{
    private const float Speed = 9f;

    private Toggle _toggle = null!;
    private float _position;

    public required Element Knob { get; init; }

    public required ControlAppearance Appearance { get; init; }

    protected override void OnCreated()
    {
        _toggle = Object.Require<Toggle>();
        _toggle.Changed += SetHighlighted;
        _position = _toggle.IsOn ? 1f : 0f;
        SetHighlighted(_toggle.IsOn);
        Move();
    }

    protected override void OnFrame()
    {
        var target = _toggle.IsOn ? 1f : 0f;
        if (_position != target)
        {
            _position = Maths.MoveTowards(_position, target, Runtime.Clock.UnscaledFrameTime * Speed);
            Move();
        }
    }

    private void Move() => Knob.Pin(AnchorPoint.Left, Maths.SmoothStep(6f, 50f, _position), 0f, 40f, 40f);

    private void SetHighlighted(bool isOn)
    {
        foreach (var (state, style) in ButtonStyles.StateStyles(isOn ? ButtonStyleType.SubCTA : ButtonStyleType.Neutral, slant: 0f))
        {
            Appearance[state] = style with { Box = style.Box with { Radius = 26f, ShadowColor = Color.Clear }, Shift = default };
        }
    }
}
