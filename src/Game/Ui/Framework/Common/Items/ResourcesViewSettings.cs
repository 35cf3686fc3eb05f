using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Contents;

namespace Skyline.Ui.Framework.Common.Items;

/// <summary>Which icon stands for which content; the first pattern that matches counts.</summary>
public sealed class ResourcesViewSettings
{
    public required Sprite DefaultIcon { get; init; }

    public IReadOnlyList<ResourceViewConfig> ResourceViewConfigs { get; init; } = [];

    public ResourceViewConfig? GetConfig(IContent content) => ResourceViewConfigs.FirstOrDefault(config => config.Content.IsMatch(content));

    public Sprite GetIcon(IContent content) => GetConfig(content)?.Icon ?? DefaultIcon;
}
