namespace Skyline.Presentation.Animation;

/// <summary>The optional mesh parts of a model.</summary>
public enum AvatarMeshElement
{
    None,
    Web,
    Glider,
    Shield,
}
