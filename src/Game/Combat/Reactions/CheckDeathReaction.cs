using Skyline.Combat.Life;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Utilities.Coroutines;

namespace Skyline.Combat.Reactions;

/// <summary>Lets the unit die if it has to, once the skill that killed it is over.</summary>
public sealed class CheckDeathReaction(IUnit unit) : UnitReaction<CheckDeathReactionData>(unit)
{
    private UnitDeathListener? _deathListener;

    protected override void Start()
    {
        var skill = Unit.Stats.LastHit.Damage?.TemporaryData.Skill;
        if (skill is null)
        {
            Kill();
        }
        else if (skill.Status == SkillStatus.Running)
        {
            CoroutineContainer.Start(CoroutineExtention.WaitAndStart(Data.CheckDelay, Kill));
        }
        else
        {
            Complete();
            Unit.DeathHandler.RequestDeath(false);
        }
    }

    protected override void OnInterrupt()
    {
        _deathListener?.Clear();
        _deathListener = null;
    }

    private void Kill()
    {
        _deathListener = UnitDeathListener.KillAfterSkill(Unit);
        Complete();
    }
}
