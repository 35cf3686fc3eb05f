using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Presentation.Webs;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Skills.Traversal.Zipping;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Traversal.Walls;

/// <summary>
/// A jump up a wall on a strand from each hand: fast enough to reach a height, and rising until it does.
/// Its arguments: the target point and the wall's normal.
/// </summary>
public abstract class AbstractWallWebJumpSkill<T>(IUnit unit, T data, IConfigProviderService configProviderService, IWebSpawner webSpawner)
    : AbstractActiveSkill<T>(unit, data, configProviderService)
    where T : AbstractWallWebJumpSkillModel
{
    private readonly CoroutineContainer _rise = new();
    private readonly List<SceneObject> _webHandlers = [];

    protected Vector3 TargetPoint { get; private set; }

    protected Vector3 WallNormal { get; private set; }

    protected float Gravity => Unit.Settings.GravityAcceleration;

    private bool IsTargetReached => UnitBody.Position.Y >= TargetPoint.Y;

    protected override void InitializeParameters(object[] args)
    {
        if (args is not [Vector3 target, Vector3 normal, ..])
        {
            throw new ArgumentException($"Wrong incoming arguments for skill {TypeName}");
        }

        TargetPoint = target;
        WallNormal = normal;
    }

    protected override void OnUse(ButtonState buttonState)
    {
        UnitUtils.UseOutOfStageLayer(UnitBody);
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.WallRunning);
        Unit.State.Attributes.TryApply(UnitAttributesUtility.BlockAirControls);
        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        var zip = Data.ZipConfig;
        if (zip.HasShootAnimation)
        {
            ShootWebs();
            if (zip.WebShootAniamtion is { } shot)
            {
                yield return StateMachine.Enter<PlayAnimation, AnimatorTriggerInfo>(shot).Play();
            }
        }

        _rise.Start(Rise());
        ApplyGravity();
        OnTakeOff();
        if (zip.JumpAniamtion is { } jump)
        {
            yield return StateMachine.Enter<PlayAnimation, AnimatorTriggerInfo>(jump).Play();
        }

        yield return ShowFlight();
        while (_rise.IsPlaying)
        {
            yield return null;
        }

        yield return Arrive();
        SkillComplete();
    }

    protected override void FinalizeSkill()
    {
        UnitUtils.RestoreLayer(Unit);
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.PlayingWebJumpAnimation);
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.BlockAirControls);
        foreach (var handle in _webHandlers)
        {
            handle.Destroy();
        }

        _webHandlers.Clear();
        _rise.Stop();
    }

    protected virtual void OnTakeOff()
    {
    }

    protected abstract IEnumerator ShowFlight();

    /// <summary>What happens at the height of the target.</summary>
    protected abstract IEnumerator Arrive();

    /// <summary>The velocity that reaches the target's height and a little more.</summary>
    protected abstract Vector3 GetLaunchVelocity();

    protected virtual Vector3 Guide(Vector3 velocity) => velocity;

    protected float GetLaunchSpeed(float extraHeight) =>
        MathF.Sqrt(2f * Gravity * MathF.Max(TargetPoint.Y - UnitBody.Position.Y + extraHeight, 0f));

    protected void ShootWebs()
    {
        var side = Vector3.Transform(WallNormal, Maths.Euler(0f, -90f, 0f)) * Data.WebHandleOffset;
        ShootWeb(HumanBone.LeftHand, TargetPoint - side);
        ShootWeb(HumanBone.RightHand, TargetPoint + side);
    }

    private void ShootWeb(HumanBone hand, Vector3 end)
    {
        var handle = Runtime.Current.Scenes.Add(new SceneObject($"{TypeName}_WebHandle_{hand}") { Position = end });
        _webHandlers.Add(handle);
        var web = webSpawner.Spawn();
        web.Shoot(Unit.Animator.GetBone(hand) ?? UnitBody.Transform!, handle);
        web.OnSpawnComplete += () => web.Destroy(Data.WebLifetime);
    }

    private IEnumerator Rise()
    {
        Unit.Animator.SetAnimatorFloat(ZipAnimation.ZipStateParameter, 0f);
        UnitBody.Velocity = GetLaunchVelocity();
        while (!IsTargetReached)
        {
            yield return null;
            var velocity = UnitBody.Velocity;
            UnitBody.Velocity = Guide(velocity.WithY(MathF.Max(velocity.Y, Data.MinimalYSpeed)));
            var height = UnitBody.Position.Y;
            var frameTime = Runtime.Current.Clock.FrameTime;
            UnitBody.ApplyVelocity(frameTime);
            if (frameTime > 0f && UnitBody.Position.Y <= height)
            {
                // Something overhead holds the hero down.
                yield break;
            }
        }
    }
}
