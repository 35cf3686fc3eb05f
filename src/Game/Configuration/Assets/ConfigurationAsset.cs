using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Configuration.Assets;

/// <summary>A configuration asset that is found by its id.</summary>
public sealed record ConfigurationAsset(ConfigurationAssetId Id, object Configuration);
