using Skyline.Engine.Windows;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.App.Configuration.Assets;

/// <summary>A sprite that configuration refers to.</summary>
public sealed record SpriteAsset(SpriteAssetId Id, Sprite Sprite);
