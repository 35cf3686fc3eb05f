using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.App.Configuration.Assets;

/// <summary>An object template that configuration refers to.</summary>
public sealed record GameObjectAsset(GameObjectAssetId Id, ITemplate GameObject);
