/*
 * Turns the identifiers of heroes, skins and skills into models, pictures and clips, going through
 * the configuration to the asset database. It keeps no results, so each call looks them up again.
 */
using Skyline.Configuration.Assets;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skills;
using Skyline.Units.Presets;

namespace Skyline.Ui.Progression.Rewards;

/// <summary>Finds the models and preview clips with which windows show rewards.</summary>
public sealed class RewardModels(
    ICharacterProvider characterProvider,
    IUnitsDatabase unitsDatabase,
    ICharacterSkinConfiguration skinConfiguration,
    IAssetDatabase assets)
{
    /// <summary>
    /// Resolves the hero to the skin worn now and leaves the rest to the overload below; the hero
    /// must have a current skin.
    /// </summary>
    public (UnitPreset Preset, Skin Skin) GetModel(CharacterId characterId) => GetModel(characterProvider.Get(characterId).CurrentSkin!.Id);

    /// <summary>
    /// The preset is found through the skin's owner, whose character id serves as the unit id as
    /// well.
    /// </summary>
    public (UnitPreset Preset, Skin Skin) GetModel(CharacterSkinId skinId) => (
        unitsDatabase.Get(new UnitId(skinConfiguration.GetCharacter(skinId))),
        assets.GetConfigurationAsset<Skin>(skinConfiguration.GetSkinAssetId(skinId)));

    public Sprite GetPicture(CharacterSkinId skinId) => assets.GetSprite(skinConfiguration.GetIconId(skinId));

    /// <summary>
    /// Keeps the order of PreviewVideo, which is the order RewardVideo cycles through.
    /// </summary>
    public IReadOnlyList<ITemplate> GetClips(CharacterId characterId) =>
        [.. characterProvider.Get(characterId).PreviewVideo.Select(assets.GetVideoClip)];

    /// <summary>Null for a skill without a preview.</summary>
    public ITemplate? GetClip(Skill skill) => string.IsNullOrEmpty(skill.VideoClipId) ? null : assets.GetVideoClip(skill.VideoClipId!);
}
