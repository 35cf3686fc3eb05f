/*
 * Sends one damage to the enemies around the actor that pass IsHit, which subclasses can narrow;
 * it is sent even if nobody passes.
 */
using System.Numerics;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units;

namespace Skyline.Skills.Graph.Nodes.Hits;

/// <summary>Hits every enemy whose body reaches into a sphere.</summary>
public class SplashDamageTaskNode : DamageTaskNode
{
    public required FloatSharedVariable Radius { get; init; }

    public required Vector3SharedVariable ExplosionPoint { get; init; }

    protected override void OnEnter() =>
        Actor.CombatManager.SendDamage(ConstructDamage(), [.. Actor.CombatManager.EnemyAround.Where(IsHit)]);

    /// <summary>
    /// Measures to the body's edge: at distance 5 with a body radius of 1, a splash radius of 4
    /// still hits.
    /// </summary>
    protected virtual bool IsHit(IUnit unit) =>
        Vector3.Distance(unit.Body.Position, ExplosionPoint.Value) - unit.Body.Radius <= Radius.Value;
}
