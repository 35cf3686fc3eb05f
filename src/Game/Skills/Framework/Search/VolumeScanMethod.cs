namespace Skyline.Skills.Framework.Search;

/// <summary>The shape in which a search looks.</summary>
public enum VolumeScanMethod
{
    Mesh,
    Angle,
}
