namespace Skyline.Presentation.Animation;

/// <summary>Things on a body that show only at times.</summary>
public enum AvatarMeshElement
{
    None,
    Web,
    Glider,
    Shield,
}
