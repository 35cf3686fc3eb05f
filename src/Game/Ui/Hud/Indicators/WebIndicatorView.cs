using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;

namespace Skyline.Ui.Hud.Indicators;

/// <summary>Marks the point that a zip would go to.</summary>
public sealed class WebIndicatorView : Component
{
    public required Element RectTransform { get; init; }

    public required SceneObject GeneralStyle { get; init; }

    /// <summary>Shown instead when the point is a mission's target.</summary>
    public required SceneObject MissionStyle { get; init; }

    public bool IsActive
    {
        set => Object.IsActive = value;
    }

    public bool IsMissionStyle
    {
        get => MissionStyle.IsActive;
        set
        {
            GeneralStyle.IsActive = !value;
            MissionStyle.IsActive = value;
        }
    }
}
