using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Configuration.Assets;

/// <summary>A template that the configuration refers to by id.</summary>
public sealed record GameObjectAsset(GameObjectAssetId Id, ITemplate GameObject);
