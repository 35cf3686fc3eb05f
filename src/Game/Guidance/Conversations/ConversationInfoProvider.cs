/*
 * Resolves the name and portrait of whoever speaks a line. For the player both start from the
 * current hero's preset, and the unit id passed in is ignored; other speakers are looked up by
 * that id. GetSprite tries several asset ids and returns the first sprite found.
 */
using Skyline.Configuration.Assets;
using Skyline.Engine.Ui;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.Units.Presets;
using Skyline.Utilities;

namespace Skyline.Guidance.Conversations;

/// <inheritdoc cref="IConversationInfoProvider"/>
public sealed class ConversationInfoProvider(IAssetDatabase assetDatabase, IPlayerProvider playerProvider, IUnitNamesConfiguration names)
    : IConversationInfoProvider
{
    private const string DefaultEmotion = "Default";
    private const string DefaultNpcName = "NPC";
    private const string DefaultPlayerName = "Velkar";

    /// <summary>
    /// Needs an existing player, so a player's line can't be resolved before there is one.
    /// </summary>
    private UnitPreset Hero => playerProvider.Player!.Stats.Preset;

    public string GetUnitName(UnitType unitType, UnitId? unitId) =>
        unitType == UnitType.Player ? Hero.LocalizedName!.Value : names.GetUnitName(AssertUtils.Required(unitId));

    public Sprite GetUnitIcon(UnitType unitType, UnitId? unitId, EmotionId? emotion) =>
        unitType == UnitType.Player ? GetSprite(Hero.Id, emotion, DefaultPlayerName) : GetSprite(unitId, emotion, DefaultNpcName);

    private Sprite GetSprite(UnitId? unitId, EmotionId? emotion, string defaultUnitName)
    {
        // From the most specific to the most general: for an NPC, ids that print as Guard and
        // Angry give GuardAngry, GuardDefault, NPCAngry, NPCDefault. A null id or emotion adds no
        // text.
        string[] ids =
            [$"{unitId}{emotion}", $"{unitId}{DefaultEmotion}", $"{defaultUnitName}{emotion}", $"{defaultUnitName}{DefaultEmotion}"];
        foreach (var id in ids)
        {
            if (assetDatabase.TryGetSprite(new SpriteAssetId(id), out var sprite))
            {
                return sprite;
            }
        }

        throw new ConfigurationException($"Can't find {nameof(SpriteAsset)} with id {unitId}{emotion}");
    }
}
