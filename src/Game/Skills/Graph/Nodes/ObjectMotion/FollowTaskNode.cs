/*
 * Starts a loop that puts the object at the provider's position at each frame's end, and holds the
 * node while both that loop and the watched node run.
 */
using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Skills.Graph.Nodes.Providers;

namespace Skyline.Skills.Graph.Nodes.ObjectMotion;

/// <summary>Keeps an object at a moving point for as long as another node runs.</summary>
public sealed class FollowTaskNode : ObjectMotionTaskNode
{
    /// <summary>
    /// Raised when Move begins and when the node exits, so a loop can tell that its visit is over:
    /// the first runs with 1, leaving makes it 2, and that loop stops.
    /// </summary>
    private int _visit;

    public required IPositionProvider FollowPosition
    {
        get => RequireOutput<IPositionProvider>("followPosition");
        init => Connect("followPosition", value);
    }

    public required ISkillTaskNode UntilRun { get => RequireOutput<ISkillTaskNode>("untilRun"); init => Connect("untilRun", value); }

    public override IEnumerator OnUpdate()
    {
        while (IsMoving && UntilRun.IsRunning)
        {
            yield return null;
        }
    }

    protected override void OnExit() => _visit++;

    protected override IEnumerator Move()
    {
        var visit = ++_visit;
        Place();
        do
        {
            yield return Wait.EndOfFrame;
            Place();
        }
        while (visit == _visit && UntilRun.IsRunning && Context.Launcher.IsUsed);
    }

    private void Place()
    {
        // The variable is read at each placement, so a newly set object is picked up and an empty
        // one is skipped.
        if (MovedObject.Value is { } moved && IsWanted(moved))
        {
            moved.Position = Position = FollowPosition.Position;
        }
    }
}
