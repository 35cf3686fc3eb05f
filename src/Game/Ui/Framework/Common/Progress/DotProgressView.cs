/*
 * Rebuilds a row of dots whenever the maximum or the current value is assigned. Both setters store
 * their number and call Rebuild, so the values may arrive in either order.
 */
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Framework.Common.Progress;

/// <summary>A row of dots: filled for the value reached, empty for the rest.</summary>
public sealed class DotProgressView : ComponentViewBase<DotProgressViewModel>
{
    private int _maxValue;
    private int _currentValue;

    public required SceneObject DotsContainer { get; init; }

    public required ITemplate<Element> DotFilledPrototype { get; init; }

    public required ITemplate<Element> DotEmptyPrototype { get; init; }

    public int MaxValue
    {
        set
        {
            _maxValue = value;
            Rebuild();
        }
    }

    public int CurrentValue
    {
        set
        {
            _currentValue = value;
            Rebuild();
        }
    }

    private void Rebuild()
    {
        // Every child of the container goes, so it must hold nothing but dots. The copy keeps the
        // loop independent of changes to the children.
        foreach (var dot in DotsContainer.Children.ToArray())
        {
            dot.Destroy();
        }

        AddDots(DotFilledPrototype, _currentValue);
        // A maximum of 5 and a value of 3 give three filled dots, then two empty ones.
        AddDots(DotEmptyPrototype, _maxValue - _currentValue);
    }

    private void AddDots(ITemplate<Element> dot, int count)
    {
        // A count of zero or less adds nothing, as when the value arrives before its maximum.
        for (var i = 0; i < count; i++)
        {
            Runtime.Scenes.Instantiate(dot, parent: DotsContainer, inject: false);
        }
    }
}
