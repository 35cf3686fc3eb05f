using Skyline.Engine.Windows;

namespace Skyline.Skills.Framework.States;

/// <summary>A camera that looks at the scene from the side and shows only a stretch of it.</summary>
public interface ICameraArea
{
    /// <summary>What it shows, with x in metres of the world.</summary>
    Rect AreaBounds { get; }
}
