using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Configuration.Assets;

/// <summary>A sprite that configuration refers to.</summary>
public sealed record SpriteAsset(SpriteAssetId Id, Sprite Sprite);
