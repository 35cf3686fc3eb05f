namespace Skyline.Combat.Handlers;

/// <summary>State shared by the handlers of one hit.</summary>
public sealed class DamageHandlerArguments
{
    /// <summary>Whether the hit interrupts the victim.</summary>
    public bool InterruptAttack { get; set; }
}
