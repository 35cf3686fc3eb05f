namespace Skyline.Missions.Phases.Travel;

/// <summary>A component of a marker that stands at a point, such as a ring.</summary>
public interface IPointMarker
{
    /// <summary>The player has come. A marker that only goes, as its mission is lost or left, isn't told.</summary>
    void OnReached();
}
