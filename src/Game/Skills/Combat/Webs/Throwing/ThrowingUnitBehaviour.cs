using System.Collections;
using System.Numerics;
using Skyline.Combat.Reactions;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Presentation.Animation;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Combat.Webs.Throwing;

/// <summary>Throws a grabbed enemy, and hurts it and those around it where it lands.</summary>
public sealed class ThrowingUnitBehaviour(IUnit unitInvoker, WebThrowSkillModel model, IUnit throwingUnit)
    : AbstractThrowingObjectBehaviour(unitInvoker, model, throwingUnit.Body.Transform!)
{
    /// <summary>The pool key of the trail.</summary>
    public const string ThrowTrailName = "throwTrail";

    private const float StunDuration = 3f;

    /// <summary>Metres a second toward the thrower's level.</summary>
    private const float Descent = 3f;

    private readonly CoroutineContainer _hold = new();

    protected override float RotateHeight => Data.RotateHeight;

    private bool IsAlive => throwingUnit.IsExist && !UnitUtils.HasAttribute(throwingUnit, UnitAttributesUtility.Dead);

    public override void OnUse()
    {
        // A running attack would go on moving the body and hitting the thrower.
        throwingUnit.CombatManager.InterruptAll();
        throwingUnit.Body.Gravity = false;
        Stun(Data.EnemyStunnTrigger);
    }

    public override void SkillComplete()
    {
        _hold.Stop();
        Dispose();
        throwingUnit.Body.Gravity = true;
        UnitUtils.RestoreLayer(throwingUnit);
    }

    public override void SkillInterrupt(WebThrowStage stage)
    {
        var isHeld = Thrown.Parent is not null;
        SkillComplete();
        if (stage != WebThrowStage.Pull && isHeld && IsAlive)
        {
            // A knockdown needs a last hit, which an enemy that was only grabbed lacks.
            throwingUnit.CombatManager.ReactionManager.InterruptAll();
            throwingUnit.CombatManager.StartReactions(
                throwingUnit.Stats.LastHit.Damage is null ? new FallDownReactionData() : new KnockdownReactionData());
        }
    }

    protected override void RotateObjectPreparations()
    {
        PrepareTrail(ThrowTrailName, throwingUnit.GetChest()!);
        UnitUtils.UseSkillLayer(throwingUnit.Body);
        Stun(Data.EnemyRotateLoopTrigger);
        _hold.Start(Hold());
    }

    protected override IEnumerator Throw()
    {
        throwingUnit.State.Attributes.TryApply(UnitAttributesUtility.RestoreUnitLayerOnGroundHit);
        Stun(Data.EnemyRotateToThrowTrigger);
        var duration = UnitInvoker.Animator.GetDuration(Data.ThrowTrigger);
        yield return WindUp(duration);

        Stun(Data.EnemyFallTrigger);
        var goal = LandObjectPosition;
        Play(Tween.To(() => Thrown.Position, position => Thrown.Position = position.WithY(Thrown.Position.Y), goal, duration));
        yield return Wait.Seconds(duration);

        SkillComplete();
        if (IsAlive)
        {
            SendFallDamage();
        }

        yield return null;
    }

    /// <summary>Another hit, or death, would let the enemy fall away from the anchor, whose way down then ends below the street.</summary>
    private IEnumerator Hold()
    {
        for (var height = Thrown.LocalPosition.Y; throwingUnit.IsExist;)
        {
            // An enemy whom a blow has just thrown up comes down on the way.
            height = Maths.MoveTowards(height, 0f, Descent * Runtime.Current.Clock.FrameTime);
            throwingUnit.Body.Velocity = Vector3.Zero;
            Thrown.LocalPosition = Thrown.LocalPosition.WithY(height);
            yield return null;
        }
    }

    private void Stun(AnimatorTriggerInfo animation)
    {
        if (IsAlive)
        {
            throwingUnit.CombatManager.StartReactions(
                new StunnReactionData { StunnAnimation = animation, RecoveryDuration = StunDuration });
        }
    }

    private void SendFallDamage()
    {
        var damage = ConstructFallDamage(Data.FallDamage);
        damage.Reactions.Reactions.Insert(0, new FallDownReactionData());
        UnitInvoker.SendDamageTo(throwingUnit, damage);
        Splash();
    }
}
