namespace Skyline.Combat.Life;

/// <summary>Which effect a heal plays.</summary>
public enum RestoreHealthMethod
{
    PickUp,
    Vampirism,
}
