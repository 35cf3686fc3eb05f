using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Configuration.Assets;

/// <summary>A short scene that is played in place of a video clip.</summary>
public sealed record VideoClipAsset(VideoClipAssetId Id, ITemplate Video);
