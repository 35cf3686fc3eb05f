namespace Skyline.Combat.Life;

/// <summary>How a healing shows.</summary>
public enum RestoreHealthMethod
{
    PickUp,
    Vampirism,
}
