using System.Collections;
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Skills.Graph.Nodes.Providers;
using Skyline.Skills.Graph.Variables.Types;

namespace Skyline.Skills.Graph.Nodes.ObjectMotion;

/// <summary>
/// Moves a scene object at the end of each frame, after the bones are posed. The motion outlives the node when the walk leaves early.
/// </summary>
public abstract class ObjectMotionTaskNode : TwoSideSkillNode, IPositionProvider
{
    private Coroutine? _motion;

    public required TransformSharedVariable MovedObject { get; init; }

    public virtual Vector3 Position { get; protected set; }

    public override bool Instant => false;

    protected bool IsMoving => _motion is { IsRunning: true };

    public override IEnumerator OnUpdate()
    {
        while (IsMoving)
        {
            yield return null;
        }
    }

    protected override void OnEnter() => _motion = Runtime.Current.Coroutines.Start(Move());

    protected abstract IEnumerator Move();

    /// <summary>Moves one frame's way toward a point, and tells whether that is now within a step.</summary>
    protected bool StepToward(SceneObject moved, Vector3 point, float speed, float arrivalLimit = float.MaxValue)
    {
        var step = speed * Runtime.Current.Clock.FrameTime;
        moved.Position = Position = Maths.MoveTowards(Position, point, step);
        return Vector3.Distance(Position, point) <= MathF.Min(step, arrivalLimit);
    }

    protected IEnumerator MoveThrough(IPositionProvider[] points, float speed)
    {
        var moved = Require(MovedObject);
        Position = moved.Position;
        for (var next = 0; next < points.Length;)
        {
            yield return Wait.EndOfFrame;
            if (!IsWanted(moved))
            {
                yield break;
            }

            next += StepToward(moved, points[next].Position, speed) ? 1 : 0;
        }
    }

    /// <summary>False once the object is destroyed, or the graph's variables were reset because its unit is gone.</summary>
    protected bool IsWanted(SceneObject moved) => moved.IsAlive && MovedObject.Value is not null && Context.Launcher.Owner.IsExist;
}
