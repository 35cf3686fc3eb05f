namespace Skyline.Presentation.Animation;

/// <summary>Whether a style is for peace or for fights.</summary>
public enum UnitAnimationStyleType
{
    Relax,
    Battle,
}
