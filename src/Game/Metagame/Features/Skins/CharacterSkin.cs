using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Skins;

/// <summary>A hero skin.</summary>
public sealed class CharacterSkin : IHasState<CharacterSkinState>
{
    public CharacterSkin(CharacterSkinState state, ICharacterSkinConfiguration characterSkinConfiguration)
    {
        AssertUtils.NotNull(state, nameof(state));
        AssertUtils.NotNull(characterSkinConfiguration, nameof(characterSkinConfiguration));

        State = state;
        Price = characterSkinConfiguration.GetPrice(Id);
        SkinAssetId = characterSkinConfiguration.GetSkinAssetId(Id);
        IconId = characterSkinConfiguration.GetIconId(Id);
        HeroSquadIconId = characterSkinConfiguration.GetHeroSquadIconId(Id);
        CharactersListIconId = characterSkinConfiguration.GetCharactersListIconId(Id);
        LevelRewardIconId = characterSkinConfiguration.GetLevelRewardIconId(Id);
        LevelRewardGlowIconId = characterSkinConfiguration.GetLevelRewardGlowIconId(Id);
        PromoCharacterIconId = characterSkinConfiguration.GetPromoCharacterGlowIconId(Id);
    }

    public CharacterSkinState State { get; }

    public CharacterSkinId Id => State.Id;

    public IPrice Price { get; }

    public ConfigurationAssetId SkinAssetId { get; }

    public SpriteAssetId IconId { get; }

    public SpriteAssetId HeroSquadIconId { get; }

    public SpriteAssetId CharactersListIconId { get; }

    public SpriteAssetId LevelRewardIconId { get; }

    public SpriteAssetId LevelRewardGlowIconId { get; }

    public SpriteAssetId PromoCharacterIconId { get; }
}
