using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Units.Creation;

namespace Skyline.Skills.Combat.Shields;

/// <summary>Throws a shield that bounces from enemy to enemy; another press calls it back.</summary>
public sealed class ShieldBounceSkill(
    IUnit unit, ShieldBounceSkillModel data, IConfigProviderService configProviderService, IGameObjectFactory gameObjectFactory)
    : AbstractShieldSkill<ShieldBounceSkillModel>(unit, data, configProviderService, gameObjectFactory)
{
    private const float NoTargetDistance = 15f;

    private readonly List<IUnit> _hitTargets = [];
    private bool _allowContinue;

    public override bool TryContinue(ButtonState buttonState)
    {
        _allowContinue &= buttonState != ButtonState.Press;
        return false;
    }

    protected override void OnUse(ButtonState buttonState)
    {
        _hitTargets.Clear();
        _allowContinue = true;
        base.OnUse(buttonState);
    }

    protected override IEnumerator SkillSequence()
    {
        if (SelectedTarget is { } target && MathF.Abs(GetAngleToTarget(target.Body.Position)) < Data.LookAtAngle)
        {
            Unit.Movement.LookAtTarget(target.Body.ColliderCenter, ignoreState: true);
        }

        yield return null;
        yield return StartTrigger(Data.AnimatorTriggerInfo);
        while (IsShieldFlying)
        {
            yield return null;
        }

        SkillComplete();
    }

    protected override IEnumerator FlyOut(ThrownShield shield)
    {
        shield.LongAttack.StartCheckHit(ConstructDamage(Data.Damage));
        shield.LongAttack.SetColliderBoxEnabled(false);
        var legs = 0;
        do
        {
            if (SelectedTarget is { } target)
            {
                _hitTargets.Add(target);
            }

            yield return shield.MoveTo(GetDestination(NoTargetDistance));
            shield.LongAttack.Attack(SelectedTarget);
            legs++;
        }
        while (IsRunning && MayGoOn(legs) && (SelectedTarget = GetClosestTarget(shield.Position)) is not null);
    }

    private bool MayGoOn(int legs) => legs < Data.MinTargetsCount || (legs < Data.MaxTargetsCount && _allowContinue);

    /// <summary>Prefers the enemies that it has not struck yet.</summary>
    private IUnit? GetClosestTarget(Vector3 from)
    {
        float DistanceTo(IUnit enemy) => Vector3.Distance(from, enemy.GetChest()!.Position);

        return Unit.CombatManager.EnemyAround
            .Where(enemy => enemy != SelectedTarget && enemy.IsAlive() && DistanceTo(enemy) < Data.ShieldBounceMaxDistance)
            .OrderBy(_hitTargets.Contains)
            .ThenBy(DistanceTo)
            .FirstOrDefault();
    }
}
