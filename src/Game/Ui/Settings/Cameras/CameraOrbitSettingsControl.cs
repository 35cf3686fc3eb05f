using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;

namespace Skyline.Ui.Settings.Cameras;

/// <summary>The two sliders of one camera orbit.</summary>
public sealed class CameraOrbitSettingsControl : Component
{
    private const float Tolerance = 0.01f;

    public required Slider HeightSlider { get; init; }

    public required Slider RadiusSlider { get; init; }

    public required Label HeightLabel { get; init; }

    public required Label RadiusLabel { get; init; }

    public float Height
    {
        get;
        set => Show(field = value, HeightSlider, HeightLabel);
    }

    public float Radius
    {
        get;
        set => Show(field = value, RadiusSlider, RadiusLabel);
    }

    protected override void OnCreated()
    {
        HeightSlider.Changed += height => Height = height;
        RadiusSlider.Changed += radius => Radius = radius;
    }

    /// <summary>The language may have changed since the window was last open.</summary>
    protected override void OnEnabled()
    {
        Write(Height, HeightLabel);
        Write(Radius, RadiusLabel);
    }

    private static void Write(float metres, Label label) => label.Text = metres.ToString("0.00", LocalizedNumbers.Format);

    private static void Show(float metres, Slider slider, Label label)
    {
        Write(metres, label);
        if (MathF.Abs(slider.Value - metres) > Tolerance)
        {
            slider.Value = metres;
        }
    }
}
