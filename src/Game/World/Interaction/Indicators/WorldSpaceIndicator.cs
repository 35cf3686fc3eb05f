using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;

namespace Skyline.World.Interaction.Indicators;

/// <summary>An icon in the world that stays upright and faces the camera.</summary>
public sealed class WorldSpaceIndicator : Component
{
    public required Image Icon { get; init; }

    // A canvas is read from behind: its forward direction points away from the viewer.
    protected override void OnAfterCameras() =>
        Object.Rotation = Maths.LookRotation((Object.Position - Runtime.Cameras.Output.Position).Flat());
}
