namespace Skyline.Combat.Handlers;

/// <summary>What the links hand on for one hit.</summary>
public sealed class DamageHandlerArguments
{
    /// <summary>Whether the hit breaks off what the victim was doing.</summary>
    public bool InterruptAttack { get; set; }
}
