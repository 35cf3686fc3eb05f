using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;

namespace Skyline.Combat.Handlers.Modificators;

/// <summary>Scales how long a damage stuns and webs.</summary>
public sealed class StunDurationAttackModificator : IAttackModificator
{
    public float StunExpressionMultiplication { get; init; }

    public float WebDisableExpressionMultiplication { get; init; }

    public void Modify(DamageObject damageObject)
    {
        foreach (var reaction in damageObject.Reactions.Reactions)
        {
            if (reaction is StunnReactionData stun)
            {
                stun.RecoveryDuration *= StunExpressionMultiplication;
            }
            else if (reaction is WebDisableReactionData web)
            {
                web.DisableDuration *= WebDisableExpressionMultiplication;
            }
        }
    }
}
