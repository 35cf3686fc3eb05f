using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Utilities;

namespace Skyline.World.Interaction.Actions;

/// <summary>Frames the hero and whoever they talk to with the static camera.</summary>
public sealed class SetCameraToDialogueAction(SceneObject? interactableObjectAnchor = null) : AbstractCameraAction
{
    private const double PlacementDelay = 0.1;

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
        var middle = (anchor + body) * 0.5f;
        var frame = Maths.LookRotation((anchor - body).Flat()) * Maths.Euler(0f, RotationOffset, 0f);
        var position = middle + Vector3.Transform(CameraOffset, frame);
        var target = middle + Vector3.Transform(LookAtOffset, frame);
        CameraManager.SetCamera(CameraType.Static);

        // Placed at once: the blend to this camera has begun, and would jump if its goal moved later.
        var camera = CameraManager.GetCamera(CameraType.Static)!.Transform;
        (camera.Position, camera.Forward) = (position, target - position);
        await Tasks.Delay(PlacementDelay, token);
    }

    protected override void InitializeUnit(IUnit unit) => _anchor = unit.Body.Transform;
}
