/*
 * Shows a value against its target as a bar and a label, redrawing both whenever either number is
 * assigned.
 */
using Skyline.Engine.Ui.Controls;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Progress;

/// <summary>A fill bar with an optional "current / target" label.</summary>
public sealed class ProgressView : ComponentViewBase<ProgressViewModel>
{
    private int _currentValue;
    private int _targetValue;

    public required Slider ProgressImage { get; init; }

    public Label? Label { get; init; }

    public int CurrentValue
    {
        set
        {
            _currentValue = value;
            Redraw();
        }
    }

    public int TargetValue
    {
        set
        {
            _targetValue = value;
            Redraw();
        }
    }

    private void Redraw()
    {
        // Guards the division. Without a positive target the bar keeps its last fill and the label
        // is emptied.
        if (_targetValue > 0)
        {
            // The cast prevents integer division: 3 of 4 gives 0.75 instead of 0.
            ProgressImage.Value = (float)_currentValue / _targetValue;
        }

        Label?.Text = _targetValue > 0 ? $"{_currentValue} / {_targetValue}" : "";
    }
}
