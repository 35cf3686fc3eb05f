namespace Skyline.Units.Targeting;

/// <summary>Holds the game's one outlined unit.</summary>
public interface ITargetSelector
{
    void Reset();

    void SetTarget(ISelectableTarget selectable);
}
