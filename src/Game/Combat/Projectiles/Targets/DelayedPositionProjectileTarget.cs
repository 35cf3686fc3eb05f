using System.Numerics;
using Skyline.Engine.Core;

namespace Skyline.Combat.Projectiles.Targets;

/// <summary>A fixed point that becomes a target at a given game time.</summary>
public sealed class DelayedPositionProjectileTarget(Vector3 position, double enableTime, bool hasTarget = true)
    : PositionProjectileTarget(position, hasTarget)
{
    public override bool HasTarget => base.HasTarget && Runtime.Current.Clock.GameTime >= enableTime;
}
