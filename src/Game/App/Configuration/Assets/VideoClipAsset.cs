using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.App.Configuration.Assets;

/// <summary>A short scene that is played as a film.</summary>
public sealed record VideoClipAsset(VideoClipAssetId Id, ITemplate Video);
