namespace Skyline.Units.Targeting;

/// <summary>Holds a unit whose outline can be switched; two are equal when they hold the same unit.</summary>
public sealed record SelectableUnit : ISelectableTarget
{
    public IUnit? Unit { get; private set; }

    public void SetSelectState(bool isSelected)
    {
        if (Unit is { IsExist: true })
        {
            Unit.Animator.SetOutline(isSelected);
        }
    }

    public void SetTarget(IUnit? unit) => Unit = unit;
}
