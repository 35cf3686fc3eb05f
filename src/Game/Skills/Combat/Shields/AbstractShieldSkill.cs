using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Creation;

namespace Skyline.Skills.Combat.Shields;

/// <summary>Throws copies of the unit's shield on an animation event, and hides the carried one until they are back.</summary>
public abstract class AbstractShieldSkill<T>(
    IUnit unit, T data, IConfigProviderService configProviderService, IGameObjectFactory gameObjectFactory)
    : AbstractActiveSkill<T>(unit, data, configProviderService)
    where T : AbstractShieldSkillModel
{
    private readonly List<ThrownShield> _projectiles = [];
    private SceneObject? _shield;

    /// <summary>Where the next shield goes.</summary>
    protected IUnit? SelectedTarget { get; set; }

    protected bool IsShieldFlying => _projectiles.Count > 0;

    protected override void OnUse(ButtonState buttonState)
    {
        _shield = FindOnModel(Data.ShieldPath);
        TryInitTarget(SelectedTarget = FoundTargets.FirstIfExists());
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override void FinalizeSkill()
    {
        UnregisterAnimatorEvents();
        SelectedTarget = null;
        while (IsShieldFlying)
        {
            FinishAttack(_projectiles[^1]);
        }
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName != Data.ShieldMoveAnimationEvent || !_shield.Exists())
        {
            return;
        }

        var projectile = gameObjectFactory.Instantiate(Data.ShieldPrefab, _shield.Rotation, injectDependencies: false);
        projectile.Position = FindOnModel(Data.ShieldBonePath).Position;
        projectile.LocalScale = _shield.Scale;
        var shield = new ThrownShield(Unit, Data, projectile);
        _projectiles.Add(shield);
        _shield.IsActive = false;
        shield.Fly(MoveTask(shield));
    }

    /// <summary>The flight between leaving the hand and turning back to it.</summary>
    protected abstract IEnumerator FlyOut(ThrownShield shield);

    /// <summary>Signed degrees from the unit's facing, whatever the height: the chest of somebody close is high above the unit's feet.</summary>
    protected float GetAngleToTarget(Vector3 position) =>
        Maths.SignedAngle(UnitBody.Forward, (position - UnitBody.Position).Flat(), Maths.Up);

    /// <summary>The selected target's chest, or without one a fixed point so many metres ahead.</summary>
    protected Func<Vector3?> GetDestination(float distanceAhead)
    {
        var (target, ahead) = (SelectedTarget, UnitBody.ColliderCenter + UnitBody.Forward * distanceAhead);
        return () => target is null ? ahead : target.IsExist ? target.GetChest()?.Position : null;
    }

    private IEnumerator MoveTask(ThrownShield shield)
    {
        Vector3? Hand() => Unit.Animator.GetBone(HumanBone.LeftHand)?.Position;

        yield return shield.MoveTo(Hand);
        if (Unit.IsExist)
        {
            yield return FlyOut(shield);
        }

        yield return shield.MoveTo(Hand);
        FinishAttack(shield);
    }

    private void FinishAttack(ThrownShield shield)
    {
        _projectiles.Remove(shield);
        if (_shield.Exists())
        {
            _shield.IsActive = !IsShieldFlying;
        }

        shield.Destroy();
    }

    private SceneObject FindOnModel(string name) =>
        Unit.Animator.GetBone(name) ?? throw new InvalidOperationException($"{Key} needs an object named {name} on the unit's model.");
}
