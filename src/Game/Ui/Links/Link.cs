using Skyline.Engine.Scenes;

namespace Skyline.Ui.Links;

/// <summary>A web address that a control opens.</summary>
public sealed class Link : Component
{
    public required string Url { get; init; }

    public void OpenUrl() => ServiceUtils.OpenUrl(Url);
}
