using System.Numerics;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Engine.Ui.Controls;

/// <summary>Gives a control a style for each state and blends between them.</summary>
public sealed class ControlAppearance : UiComponent
{
    private readonly ControlStyle[] _styles = new ControlStyle[Enum.GetValues<ControlState>().Length];
    private ControlStyle _from;
    private ControlStyle _shown;
    private float _share = 1f;
    private Control? _control;

    /// <summary>The box that takes the style.</summary>
    public Box? Box { get; set; }

    /// <summary>Labels and images tinted with the style's text colour.</summary>
    public List<Graphic> TintedGraphics { get; } = [];

    /// <summary>Transition time in seconds.</summary>
    public float Duration { get; set; } = 0.09f;

    public ControlStyle this[ControlState state]
    {
        get => _styles[(int)state];
        set
        {
            _styles[(int)state] = value;
            if (_control?.State == state)
            {
                Show(value);
            }
        }
    }

    /// <summary>A control that sinks or shrinks when it is pressed must not slip away from a pointer at its edge.</summary>
    internal Vector2 ToPlaceAtRest(Vector2 place) => place * _shown.Scale + _shown.Shift;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        _control ??= Object.Require<Control>();
        _control.StateChanged += Change;
        _share = 1f;
        Show(_styles[(int)_control.State]);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _control!.StateChanged -= Change;
    }

    protected override void OnFrame()
    {
        if (_share < 1f)
        {
            _share = MathF.Min(_share + Runtime.Clock.UnscaledFrameTime / MathF.Max(Duration, 0.001f), 1f);
            Show(ControlStyle.Lerp(_from, _styles[(int)_control!.State], 1f - (1f - _share) * (1f - _share)));
        }
    }

    private void Change(ControlState state)
    {
        _from = _shown;
        _share = 0f;
    }

    private void Show(in ControlStyle style)
    {
        _shown = style;
        if (Box is not null)
        {
            Box.Style = style.Box;
        }

        foreach (var graphic in TintedGraphics)
        {
            graphic.Color = style.Text;
        }

        Element.Shift = style.Shift;
        Object.LocalScale = new Vector3(style.Scale, style.Scale, 1f);
    }
}
