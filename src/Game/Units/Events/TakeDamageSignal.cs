using Skyline.Combat.Damage;

namespace Skyline.Units.Events;

/// <summary>The unit takes a hit, which may interrupt it.</summary>
public readonly record struct TakeDamageSignal(DamageObject Damage, bool IsInterrupt);
