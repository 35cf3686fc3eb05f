using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.World.Interaction;
using Skyline.World.Interaction.Actions;

namespace Skyline.Content.Missions.Shared;

/// <summary>Lets a figure run to its parent's position from some metres behind.</summary>
internal sealed class RunUp : Component
{
    private float _remaining;

    public float Distance { get; init; } = 7f;

    public float Speed { get; init; } = 5f;

    /// <summary>The hero stands and waits for the figure.</summary>
    public IInteractionAction[] CreateSteps() => [new DisablePlayerInputAction(true), new DelayAction((int)(Distance / Speed * 1000f))];

    protected override void OnStarted()
    {
        // It is spawned at the hero's height, and he may stand on a step.
        var parent = Object.Parent!;
        if (Runtime.Physics.Raycast(
            parent.Position + Maths.Up, -Maths.Up, 2.5f, UnitUtils.EnvironmentLayers, out var ground, withTriggers: false))
        {
            parent.Position = ground.Point;
        }

        _remaining = OpenGround.MeasureFreeDistance(parent.Position, -parent.Forward, Distance);
    }

    protected override void OnFrame()
    {
        _remaining = MathF.Max(0f, _remaining - Speed * Runtime.Clock.FrameTime);
        Object.LocalPosition = new Vector3(0f, 0f, -_remaining);
        Object.Require<Animator>().SetFloat("MovementSpeed", _remaining > 0f ? Speed : 0f);
    }
}
