using System.Numerics;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;

namespace Skyline.Combat.Life;

/// <summary>Base of the death handlers.</summary>
public abstract class AbstractDeathHandler(IUnit unit) : IDeathHandler
{
    private UnitDeathListener? _deathListener;

    public event Action? OnDead;

    public event Action? OnRevive;

    protected IUnit Unit { get; } = unit;

    public void StopDeathRequest()
    {
        _deathListener?.Clear();
        _deathListener = null;
    }

    public void RequestDeath(bool waitForSkillComplete)
    {
        if (!UnitUtils.HasAttribute(Unit, UnitAttributesUtility.Dying))
        {
            return;
        }

        StopDeathRequest();
        if (Unit.CombatManager.ReactionManager.HandlesDeath)
        {
            return;
        }

        if (waitForSkillComplete)
        {
            _deathListener = UnitDeathListener.KillAfterSkill(Unit);
        }
        else
        {
            Death();
        }
    }

    public void Death()
    {
        if (!UnitUtils.HasAttribute(Unit, UnitAttributesUtility.Dying) || UnitUtils.HasAttribute(Unit, UnitAttributesUtility.Dead))
        {
            return;
        }

        OnDead?.Invoke();
        StopDeathRequest();
        if (!UnitUtils.HasAttribute(Unit, UnitAttributesUtility.Laying) || UnitUtils.HasAttribute(Unit, UnitAttributesUtility.StaticUnit))
        {
            Unit.Animator.Death(true, Unit.Stats.LastHit.DeathId);
        }

        Unit.State.SetHealth(0);
        Unit.State.Attributes.TryApply(UnitAttributesUtility.Dead);
        Unit.CombatManager.ActiveSkills.InterruptAll();
        Unit.CombatManager.ReactionManager.InterruptAll();
        UnitUtils.LetGoOfWall(Unit);
        Unit.Movement.StopMove();
        Unit.Body.Velocity = Vector3.Zero;
        UnitUtils.UseTransparentLayer(Unit.Body);
        Unit.Events.Fire(new UnitDeathSignal(Unit));
        OnDeathComplete();
    }

    public abstract void Revive();

    protected abstract void OnDeathComplete();

    protected void RaiseRevive() => OnRevive?.Invoke();
}
