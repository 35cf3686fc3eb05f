using Skyline.Metagame.Core.Identifiers;
using Skyline.Units.Attributes;

namespace Skyline.Configuration.Settings;

/// <summary>The attributes that one scene gives to its units.</summary>
public sealed class SceneAttributeConfig
{
    public required SceneId SceneId { get; init; }

    public List<UnitAttribute> Player { get; init; } = [];

    public List<UnitAttribute> Enemy { get; init; } = [];
}
