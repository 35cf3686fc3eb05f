using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Links;

/// <summary>Draws cables between moving objects.</summary>
public interface IVisualLinkService
{
    /// <summary>Creates a link that grows out of its start. It is removed at once if either end is destroyed.</summary>
    IVisualLinkData Spawn(SceneObject from, SceneObject to, VisualLinkConfig config);

    /// <summary>Shrinks a link back into its start and removes it.</summary>
    void Despawn(IVisualLinkData link);
}
