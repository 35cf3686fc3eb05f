using System.Collections;
using Skyline.Configuration;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.Search;
using Skyline.Skills.Framework.States;
using Skyline.Units;

namespace Skyline.Skills.Combat.Rushes;

/// <summary>Closes in on the target in a fixed time and strikes it; out of battle it just jumps ahead.</summary>
public sealed class JumpAndAttackSkill(IUnit unit, JumpAndAttackSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<JumpAndAttackSkillModel>(unit, data, configProviderService)
{
    private int _attackNumber;

    private IUnit? SelectedTarget => FoundTargets.FirstIfExists();

    public override bool IsAvailable(string family, ButtonState buttonState) =>
        base.IsAvailable(family, buttonState) && (SelectedTarget is not null || !Unit.State.InBattle.Value);

    protected override void OnUse(ButtonState buttonState)
    {
        TryInitTarget(SelectedTarget);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        _attackNumber = 0;
        StateMachine.Enter<TurnToTarget, SceneObject?>(SelectedTarget?.Body.Transform);
        if (Data.PrepareMoveAnimation is { } prepare)
        {
            yield return StartTrigger(prepare);
        }

        var (destination, offset) = SelectedTarget is { } target
            ? (new TargetPositionProvider(target.Body.Transform), 2f * (target.Body.Radius + UnitBody.Radius))
            : (new TargetPositionProvider(UnitBody.Position + UnitBody.Forward * Data.NoTargetRunDistance), 0f);
        Unit.Animator.SetTrigger(Data.MoveAnimation);
        yield return StateMachine.Enter<JumpToTargetState, ITargetPositionProvider, float, float>(destination, Data.JumpDuration, offset)
            .Play(Data.JumpHorizontalCurve);
        yield return StateMachine.Enter<PlayAnimation, AnimatorTriggerInfo>(Data.Combo.SingleAnimation)
            .Play(Data.AttackAnimationDurationScale);
        SkillComplete();
    }

    protected override void FinalizeSkill() => UnregisterAnimatorEvents();

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT && SelectedTarget is { } target && Data.Combo.Attacks is { Count: > 0 } attacks)
        {
            Unit.SendDamageTo(target, ConstructDamage(attacks[_attackNumber++ % attacks.Count]));
        }
    }
}
