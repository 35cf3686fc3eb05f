using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Utilities;
using Skyline.Utilities.Geometry;

namespace Skyline.World.Interaction.Actions;

/// <summary>Frames the hero and whoever they talk to with the static camera, from the side with the freest view.</summary>
public sealed class SetCameraToDialogueAction(SceneObject? interactableObjectAnchor = null) : AbstractCameraAction
{
    private const double PlacementDelay = 0.1;

    /// <summary>Nothing may stand as near to the lens as this: it would fill much of the picture.</summary>
    private const float RoomAround = 1.1f;

    /// <summary>Nearer to somebody, a blend would fill the picture with his back.</summary>
    private const float RoomInWay = 1.7f;

    private const float ChestHeight = 1.3f;

    /// <summary>Whoever is talked to speaks first: his back is only shown where he can hardly be seen from the front.</summary>
    private const int OnlyHisBack = 3;

    /// <summary>Across and around: first past the hero's shoulder on either side, then past the other's.</summary>
    private static readonly (float Side, float Turn)[] Sides = [(1f, 1f), (-1f, -1f), (1f, -1f), (-1f, 1f)];

    /// <summary>Of each of the two: shins, hips and head.</summary>
    private static readonly float[] SeenHeights = [0.4f, 1f, 1.7f];

    private SceneObject? _anchor = interactableObjectAnchor;

    /// <summary>From the point between the two, in a frame that looks from the hero to the other.</summary>
    public Vector3 CameraOffset { get; init; } = new(3f, 3f, 0f);

    /// <summary>What the camera looks at, in the same frame.</summary>
    public Vector3 LookAtOffset { get; init; } = new(0f, 1f, 0f);

    /// <summary>Degrees by which that frame is turned.</summary>
    public float RotationOffset { get; init; } = 10f;

    public override async Task Invoke(CancellationToken token)
    {
        var (anchor, body) = (AssertUtils.Required(_anchor).Position, PlayerProvider.Player!.Body.Position);
        var (position, target) = Sides.Select(side => (Shot: Place(anchor, body, side), IsFromBehind: side.Side != side.Turn))
            .MinBy(side => CountObstacles(side.Shot.Position, anchor, body) + (side.IsFromBehind ? OnlyHisBack : 0)).Shot;
        CameraManager.SetCamera(CameraType.Static);

        // Placed at once: the blend to this camera has begun, and would jump if its goal moved later.
        var camera = CameraManager.GetCamera(CameraType.Static)!.Transform;
        camera.Position = position;
        camera.Forward = target - position;
        if (LeadsThrough(anchor, position) || LeadsThrough(body, position))
        {
            CameraManager.CompleteCurrentBlend();
        }

        await Tasks.Delay(PlacementDelay, token);
    }

    protected override void InitializeUnit(IUnit unit) => _anchor = unit.Body.Transform;

    /// <summary>Whether somebody stands in the way of the camera that now blends to its new place.</summary>
    private static bool LeadsThrough(Vector3 person, Vector3 place)
    {
        var chest = person + Maths.Up * ChestHeight;
        var nearest = VectorUtility.GetClosestPointOnLine(chest, Runtime.Current.Cameras.Output.Position, place);
        return Vector3.Distance(chest, nearest) < RoomInWay;
    }

    private static int CountObstacles(Vector3 camera, Vector3 anchor, Vector3 body)
    {
        var (physics, layers) = (Runtime.Current.Physics, Runtime.Current.Cameras.ObstacleLayers);
        var count = physics.CheckSphere(camera - Maths.Up * 0.5f, RoomAround, layers, withTriggers: false) ? SeenHeights.Length : 0;
        foreach (var height in SeenHeights)
        {
            count += IsHidden(anchor + Maths.Up * height) ? 1 : 0;
            count += IsHidden(body + Maths.Up * height) ? 1 : 0;
        }

        return count;

        bool IsHidden(Vector3 point) =>
            physics.Raycast(point, camera - point, Vector3.Distance(camera, point), layers, out _, withTriggers: false);
    }

    /// <summary>From farther away for a large hero, and less from behind him, as his back would hide the other.</summary>
    private (Vector3 Position, Vector3 Target) Place(Vector3 anchor, Vector3 body, (float Side, float Turn) side)
    {
        var size = PlayerProvider.Player!.Stats.Preset?.CameraScale ?? 1f;
        var middle = (anchor + body) * 0.5f;
        var frame = Maths.LookRotation((anchor - body).Flat()) * Maths.Euler(0f, RotationOffset * side.Turn / (size * size), 0f);
        return (middle + Vector3.Transform(size * (CameraOffset with { X = CameraOffset.X * side.Side }), frame),
            middle + Vector3.Transform(size * (LookAtOffset with { X = LookAtOffset.X * side.Side }), frame));
    }
}
