/*
 * Passes each value of the counter's view model on to its element, the label as a localization key
 * and the value as finished text.
 */
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Localization;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Progression.Summary;

/// <summary>Shows a counter's icon, name and value.</summary>
public sealed class DistrictProgressionCounterView : ComponentViewBase<DistrictProgressionCounterViewModel>
{
    public required Image Icon { get; init; }

    public required LocalizedCanvasTextController LabelText { get; init; }

    public required Label CounterText { get; init; }

    public Sprite? Image
    {
        set => Icon.Sprite = value;
    }

    public string? Label
    {
        set => LabelText.SetKey(value);
    }

    public string? Counter
    {
        // Null clears the text, so no earlier value stays visible.
        set => CounterText.Text = value ?? "";
    }
}
