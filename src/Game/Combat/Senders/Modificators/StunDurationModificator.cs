using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Units;

namespace Skyline.Combat.Senders.Modificators;

/// <summary>Scales how long a damage stuns and webs by one of the attacker's stats.</summary>
public sealed class StunDurationModificator : AbstractDamageModificator
{
    /// <summary>The name of the stat.</summary>
    public required string StatScaler { get; init; }

    public override void TryModify(IUnit sender, DamageObject damageObject)
    {
        var scale = sender.Stats.GetStat(StatScaler);
        foreach (var reaction in damageObject.Reactions.Reactions)
        {
            if (reaction is StunnReactionData stun)
            {
                stun.RecoveryDuration *= scale;
            }
            else if (reaction is WebDisableReactionData web)
            {
                web.DisableDuration *= scale;
            }
        }
    }
}
