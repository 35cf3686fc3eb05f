using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Contents;

namespace Skyline.Ui.Framework.Common.Items;

/// <summary>The frame that shows how rare an item is.</summary>
public readonly record struct RaritySprite(Rarity Rarity, Sprite Sprite);
