using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;

namespace Skyline.Metagame.Core.Configuration.Heroes;

/// <summary>One look of a hero.</summary>
public sealed class CharacterSkinConfig
{
    public required CharacterSkinId Id { get; set; }

    public required CharacterId CharacterId { get; set; }

    public required IPrice Price { get; set; }

    /// <summary>The asset that makes the look.</summary>
    public required ConfigurationAssetId SkinAssetId { get; set; }

    public required SpriteAssetId IconId { get; set; }

    public required SpriteAssetId HeroSquadIconId { get; set; }

    public required SpriteAssetId CharactersListIconId { get; set; }

    public required SpriteAssetId LevelRewardIconId { get; set; }

    public required SpriteAssetId LevelRewardGlowIconId { get; set; }

    public required SpriteAssetId PromoCharacterIconId { get; set; }

    public required SpriteAssetId ProgressionRewardIconId { get; set; }
}

/// <summary>All looks of all heroes.</summary>
public sealed class CharacterSkinSetConfig : ConfigurationAssetList<CharacterSkinConfig>;
