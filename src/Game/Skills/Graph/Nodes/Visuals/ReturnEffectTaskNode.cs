using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.Visuals;

/// <summary>Returns an effect to its pool, unless it is back already.</summary>
public sealed class ReturnEffectTaskNode : TwoSideSkillNode
{
    public required PoolableEffectSharedVariable Effect { get; init; }

    protected override void OnEnter()
    {
        if (Effect.Value is { Object.IsActive: true } effect)
        {
            effect.ReturnElement();
        }
    }
}
