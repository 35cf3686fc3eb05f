namespace Skyline.Combat.Handlers.Modificators;

/// <summary>An authored change to the damage that a victim takes.</summary>
public abstract class AbstractAttackModificatorData
{
    public string Name => GetType().Name[..^"Data".Length];

    public abstract IAttackModificator CreateModificator();
}
