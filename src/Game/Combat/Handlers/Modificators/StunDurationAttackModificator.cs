/*
 * Multiplies the recovery time of each stun and the disable time of each web by a separate factor
 * and leaves other reactions alone. It writes into the reaction objects themselves, so two such
 * rules compound: a duration of 4 at 0.5 becomes 2, then 1.
 */
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;

namespace Skyline.Combat.Handlers.Modificators;

/// <summary>Scales how long a damage stuns and webs.</summary>
public sealed class StunDurationAttackModificator(StunDurationAttackModificatorData data) : IAttackModificator
{
    public void Modify(DamageObject damageObject)
    {
        foreach (var reaction in damageObject.Reactions.Reactions)
        {
            if (reaction is StunnReactionData stun)
            {
                stun.RecoveryDuration *= data.StunExpressionMultiplication;
            }
            else if (reaction is WebDisableReactionData web)
            {
                web.DisableDuration *= data.WebDisableExpressionMultiplication;
            }
        }
    }
}

/// <summary>Settings of a <see cref="StunDurationAttackModificator"/>.</summary>
public sealed class StunDurationAttackModificatorData : AbstractAttackModificatorData
{
    /// <summary>
    /// Defaults to 0, like the web factor, so a factor left out cuts its duration to zero; 1 keeps
    /// it.
    /// </summary>
    public float StunExpressionMultiplication { get; init; }

    public float WebDisableExpressionMultiplication { get; init; }

    public override IAttackModificator CreateModificator() => new StunDurationAttackModificator(this);
}
