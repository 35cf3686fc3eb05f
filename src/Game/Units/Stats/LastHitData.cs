using Skyline.Combat.Damage;

namespace Skyline.Units.Stats;

/// <summary>The last hit that a unit took.</summary>
public readonly record struct LastHitData(DamageObject? Damage, int DeathId, float Time);
