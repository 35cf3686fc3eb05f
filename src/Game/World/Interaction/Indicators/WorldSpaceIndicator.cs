using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;
using Skyline.Presentation.Input;

namespace Skyline.World.Interaction.Indicators;

/// <summary>An icon in the world that stays upright and faces the camera, and is hidden while somebody talks.</summary>
public sealed class WorldSpaceIndicator : Component
{
    /// <summary>Metres from the camera within which it would fill the picture.</summary>
    private const float LeastDistance = 2f;

    private IInputFocus _inputFocus = null!;

    public required Image Icon { get; init; }

    /// <summary>All that is seen of it.</summary>
    public required SceneObject Face { get; init; }

    [Inject]
    public void Construct(IInputFocus inputFocus) => _inputFocus = inputFocus;

    protected override void OnAfterCameras()
    {
        var offset = Object.Position - Runtime.Cameras.Output.Position;
        Face.IsActive = _inputFocus.IsPlaying && offset.Length() > LeastDistance;

        // A canvas is read from behind: its forward direction points away from the viewer.
        Object.Rotation = Maths.LookRotation(offset.Flat());
    }
}
