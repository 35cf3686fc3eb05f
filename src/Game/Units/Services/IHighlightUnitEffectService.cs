namespace Skyline.Units.Services;

/// <summary>Lets a unit's body flash.</summary>
public interface IHighlightUnitEffectService
{
    void StartEffect(IUnit unit);
}
