/*
 * Converts between a value in SliderRange and the slider's position from 0 to 1. A changed view
 * model value goes through SliderValue to the label and knob, and a moved knob goes through
 * OnSliderMoved back to the view model.
 */
using System.Numerics;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Settings;

/// <summary>A slider over a range, labelled with its position from 0 to 1.</summary>
public sealed class SliderView : ComponentViewBase<SliderViewModel>
{
    private const float Tolerance = 0.01f;

    private LanguageController _languages = null!;

    public required Slider Slider { get; init; }

    public required Label ValueLabel { get; init; }

    /// <summary>The minimum and the maximum.</summary>
    public Vector2 SliderRange { get; set; }

    public float SliderValue
    {
        set
        {
            // In a range from 2 to 6 the value 3 gives position 0.25. Equal bounds, as before the
            // range is bound, give 0 instead of a division by zero.
            var position = SliderRange.X == SliderRange.Y ? 0f : Maths.InverseLerp(SliderRange.X, SliderRange.Y, value);
            ValueLabel.Text = position.ToString("0.00", LocalizedNumbers.Format);
            // A move by the player comes back here through the view model; the tolerance keeps it
            // from setting the knob again.
            if (MathF.Abs(Slider.Value - position) >= Tolerance)
            {
                Slider.Value = position;
            }
        }
    }

    [Inject]
    public void Construct(LanguageController languages) => _languages = languages;

    protected override void OnBind()
    {
        // The value was bound before its range.
        ShowValue();
        // Subscribed after the first display, so that placing the knob does not write a value
        // back.
        Slider.Changed += OnSliderMoved;
        // The label's number format depends on the language, so the text is rebuilt when that
        // changes.
        _languages.SetLanguageEvent += ShowValue;
    }

    protected override void OnDisposed()
    {
        Slider.Changed -= OnSliderMoved;
        _languages.SetLanguageEvent -= ShowValue;
    }

    private void ShowValue() => SliderValue = ViewModel.Value.Value;

    private void OnSliderMoved(float position) => ViewModel.Value.Value = Maths.Lerp(SliderRange.X, SliderRange.Y, position);
}
