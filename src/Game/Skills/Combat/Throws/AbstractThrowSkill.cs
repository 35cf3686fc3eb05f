using System.Collections;
using Skyline.Configuration;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Movement;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Throws;

/// <summary>Takes an object in hand and throws it at the first target found; once thrown, it no longer depends on the skill.</summary>
public abstract class AbstractThrowSkill<TModel, TContainer>(IUnit unit, TModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<TModel>(unit, data, configProviderService)
    where TModel : AbstractThrowSkillModel
    where TContainer : AbstractThrowableContainer
{
    private TContainer? _held;
    private IUnit? _unitTarget;

    protected abstract SceneObject? Hand { get; }

    /// <summary>Seconds for which the object is shown before the throw animation.</summary>
    protected virtual float ThrowDelay => 0f;

    private IUnit? Target => _unitTarget is { IsExist: true } ? _unitTarget : null;

    protected override void OnUse(ButtonState buttonState)
    {
        _unitTarget = FoundTargets is [var first, ..] ? first : null;
        TryInitTarget(_unitTarget);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        MovementUtility.LookAtTarget(Unit.Movement, Target?.Body.Transform, ignoreState: true);
        _held = CreateProjectileInHand();
        if (ThrowDelay > 0f)
        {
            yield return Wait.Seconds(ThrowDelay);
        }

        yield return StartTrigger(Data.ThrowTrigger);
        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        if (_held.Exists())
        {
            Unit.Weapons.DestroyObject(_held.Object);
        }

        _held = null;
        UnregisterAnimatorEvents();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.THROW)
        {
            (_held ?? CreateProjectileInHand()).Throw(Target?.Body.Position ?? UnitBody.Position + UnitBody.Forward * Data.ThrowDistance);
            _held = null;
        }
    }

    protected virtual TContainer CreateProjectileInHand()
    {
        var hand = Hand ?? throw new InvalidOperationException($"'{UnitBody.Transform?.Name}' lacks the bone that {Key} throws from.");
        var container = Unit.Weapons.InstanceEmptyPrefabInHand(hand, Data.ThrowObject)!.Require<TContainer>();
        container.Init(Data, Unit, Target is null ? Data.OptimalThrowDistance : UnitUtils.DistanceBetweenCenters(Unit, Target));
        return container;
    }
}
