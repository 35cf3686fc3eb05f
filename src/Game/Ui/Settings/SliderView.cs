using System.Globalization;
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Settings;

/// <summary>A slider over a range, labelled with its position from 0 to 1.</summary>
public sealed class SliderView : ComponentViewBase<SliderViewModel>
{
    private const float Tolerance = 0.01f;

    public required Slider Slider { get; init; }

    public required Label ValueLabel { get; init; }

    /// <summary>The minimum and the maximum.</summary>
    public Vector2 SliderRange { get; set; }

    public float SliderValue
    {
        set
        {
            var position = SliderRange.X == SliderRange.Y ? 0f : Maths.InverseLerp(SliderRange.X, SliderRange.Y, value);
            ValueLabel.Text = position.ToString("0.00", CultureInfo.InvariantCulture);
            if (MathF.Abs(Slider.Value - position) >= Tolerance)
            {
                Slider.Value = position;
            }
        }
    }

    protected override void OnBind()
    {
        // The value was bound before its range.
        SliderValue = ViewModel.Value.Value;
        Slider.Changed += OnSliderMoved;
    }

    protected override void OnDisposed() => Slider.Changed -= OnSliderMoved;

    private void OnSliderMoved(float position) => ViewModel.Value.Value = Maths.Lerp(SliderRange.X, SliderRange.Y, position);
}
