using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Skills.Traversal.Water;

/// <summary>Launches a unit out of the water toward the farthest player spawn point, which lies inland from every shore.</summary>
public sealed class LeaveWaterSkill(IUnit unit, LeaveWaterSkillModel data, IConfigProviderService configProviderService)
    : AbstractActiveSkill<LeaveWaterSkillModel>(unit, data, configProviderService)
{
    public override bool IsAvailable(string family, ButtonState buttonState) => IsReady(family, buttonState);

    protected override void OnUse(ButtonState buttonState) => StartSkillSequence();

    protected override IEnumerator SkillSequence()
    {
        Unit.Movement.LookAtTarget(FindFarthestSpawnPoint(), ignoreState: true);
        yield return null;

        // Until he leaps he goes on as he came.
        var clock = Runtime.Current.Clock;
        for (var leap = clock.GameTime + Unit.Animator.SetTrigger(Data.JumpBeginAnimation); clock.GameTime < leap;)
        {
            UnitBody.ApplyVelocity(clock.FrameTime);
            yield return null;
        }

        UnitBody.ApplyVelocity(clock.FrameTime);
        yield return Launch(Unit.Animator.SetTrigger(Data.JumpFlyAnimation));
        SkillComplete();
    }

    private Vector3 FindFarthestSpawnPoint()
    {
        var points = PlayerSpawnPoint.Instance
            ?? throw new InvalidOperationException($"{nameof(LeaveWaterSkill)} needs a {nameof(PlayerSpawnPoint)} in the scene.");
        return points.SpawnPoints.MaxBy(point => Vector3.DistanceSquared(point.Position, UnitBody.Position))!.Position;
    }

    private IEnumerator Launch(float flyDuration)
    {
        var clock = Runtime.Current.Clock;
        var start = UnitBody.Velocity;
        var target = UnitBody.Transform!.Up * Data.JumpVerticalVelocity + UnitBody.Forward * Data.JumpForwardVelocity;
        for (var t = 0f; t <= MathF.Max(Data.IncreaseVelocityDuration, flyDuration);)
        {
            yield return null;
            t += clock.FrameTime * clock.TimeScale;
            UnitBody.Velocity = t < Data.IncreaseVelocityDuration ? Vector3.Lerp(start, target, t / Data.IncreaseVelocityDuration) : target;
            UnitBody.ApplyVelocity(clock.FrameTime);
        }
    }
}
