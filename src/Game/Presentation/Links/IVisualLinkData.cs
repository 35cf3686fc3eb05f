using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;

namespace Skyline.Presentation.Links;

/// <summary>A cable that is drawn between two objects.</summary>
public interface IVisualLinkData
{
    Line Line { get; }

    VisualLinkConfig Config { get; }

    SceneObject From { get; }

    SceneObject To { get; }
}
