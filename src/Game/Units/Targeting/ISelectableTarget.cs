namespace Skyline.Units.Targeting;

/// <summary>Holds a unit whose outline can be switched.</summary>
public interface ISelectableTarget
{
    IUnit? Unit { get; }

    void SetSelectState(bool isSelected);

    void SetTarget(IUnit? unit);
}
