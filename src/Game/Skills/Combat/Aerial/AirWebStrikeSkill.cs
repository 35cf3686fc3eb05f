/*
 * Flies an airborne hero along a web strand to one target and hits it on arrival. OnUse fixes the
 * target for the whole use; SkillSequence shoots the strand, plays the preparation, runs FlyStep
 * and then the strike animation, whose hit event makes AnimatorEventsListener send the damage.
 * FinalizeSkill stops the body and sets it upright again.
 */
using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Presentation.Webs;
using Skyline.Skills.Combat.Webs;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Skills.Combat.Aerial;

/// <summary>Pulls the hero out of the air straight to a target, and strikes it.</summary>
public sealed class AirWebStrikeSkill(
    IUnit unit, AirWebStrikeModel data, IConfigProviderService configProviderService, IWebSpawner webSpawner)
    : AbstractActiveSkill<AirWebStrikeModel>(unit, data, configProviderService)
{
    private IUnit _selectedTarget = null!;

    protected override void OnUse(ButtonState buttonState)
    {
        // With nobody to fly to, the skill completes at once, before _selectedTarget is read.
        if (FoundTargets is not [var target, ..])
        {
            SkillComplete();
            return;
        }

        TryInitTarget(_selectedTarget = target);
        RegisterAnimatorEvents();
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        var web = webSpawner.ShootAt(Unit, _selectedTarget);
        web?.OnSpawnComplete += () => web.Destroy(Data.WebLifetime);
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.WallRunning);
        UnitBody.Transform!.LookAt(_selectedTarget.Body.Position);
        yield return StartTrigger(Data.JumpPrepareAnimation);
        yield return FlyStep(Unit.Animator.SetTrigger(Data.JumpAnimation));
        yield return StartTrigger(Data.DamageAnimation);
        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        UnregisterAnimatorEvents();
        UnitBody.Velocity = Vector3.Zero;

        // An interrupted dive would leave the body tilted.
        if (UnitBody.Transform is { } body && !body.Forward.Flat().IsZero())
        {
            body.Rotation = Maths.LookRotation(body.Forward.Flat());
        }
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.CHECK_FOR_HIT)
        {
            Unit.SendDamageTo(_selectedTarget, ConstructDamage(Data.StrikeDamage));
        }
    }

    private IEnumerator FlyStep(float duration)
    {
        var (start, target) = (UnitBody.Position, _selectedTarget.Body);
        // A duration of zero skips the loop, so the division below never sees it.
        for (var elapsed = 0f; elapsed < duration;)
        {
            yield return null;
            if (!_selectedTarget.IsExist)
            {
                yield break;
            }

            elapsed += Runtime.Current.Clock.FrameTime;
            var progress = Data.JumpAcceleration.Evaluate(elapsed / duration);
            // Recomputed each frame because the target can move. It stops short by both radii:
            // with radii of 0.5 each, a hero at x = 0 and a target at x = 10 give a goal of x = 9.
            var goal = target.Position - (target.Position - UnitBody.Position).Flat().Normalized() * (UnitBody.Radius + target.Radius);
            UnitUtils.SetPosition(UnitBody, start, goal, progress);
            // At progress 0 he looks halfway between the target's height and his own, and at 0.5
            // he looks level, so the body straightens before it arrives.
            UnitBody.Transform?.LookAt(target.Position.WithY(Maths.Lerp(target.Position.Y, UnitBody.Position.Y, progress + 0.5f)));
        }
    }
}
