using Skyline.Engine.Ui;

namespace Skyline.Skills.Framework.States;

/// <summary>A side-view camera that shows only part of the scene.</summary>
public interface ICameraArea
{
    /// <summary>What it shows, with x in metres of the world.</summary>
    Rect AreaBounds { get; }
}
