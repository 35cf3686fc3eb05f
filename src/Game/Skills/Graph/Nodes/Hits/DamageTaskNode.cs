using Skyline.Combat.Damage;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Hits;

/// <summary>Sends a damage in the skill's name; the authored record stays as it is.</summary>
public abstract class DamageTaskNode : UnitTaskNode
{
    public required DamageSharedVariable Damage { get; init; }

    protected DamageObject ConstructDamage() => Context.Launcher.ConstructDamage(Require(Damage));
}
