using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Animation;

/// <summary>One optional mesh part.</summary>
public sealed class AvatarElementContainer
{
    public AvatarMeshElement Type { get; init; }

    public required SceneObject Element { get; init; }

    public required Renderer Mesh { get; init; }
}
