namespace Skyline.Combat.LongAttacks;

/// <summary>The long attack of a unit's own body or weapon.</summary>
public sealed class LongAttackController : AbstractLongAttack;
