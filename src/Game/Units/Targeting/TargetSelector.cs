/*
 * Remembers the outlined unit and switches outlines only when another unit, or null, is selected.
 */
namespace Skyline.Units.Targeting;

/// <inheritdoc cref="ITargetSelector"/>
public sealed class TargetSelector : ITargetSelector
{
    private readonly SelectableUnit _target = new();

    public void Reset() => Select(null);

    public void SetTarget(ISelectableTarget selectable) => Select(selectable.Unit);

    private void Select(IUnit? unit)
    {
        if (unit != _target.Unit)
        {
            // Must precede SetTarget, because SetSelectState acts on the unit held at that moment.
            _target.SetSelectState(false);
            _target.SetTarget(unit);
            _target.SetSelectState(true);
        }
    }
}
