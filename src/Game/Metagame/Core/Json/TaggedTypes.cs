/*
 * Supplies the list from which TypeNameSerializationBinder builds its lookup by class name. On
 * reading, a tag outside the list ends in an exception; on writing, the binder emits the name
 * without consulting the list. A new class that is stored through an interface or base type must
 * therefore be added here, or documents holding it can be written but not read back.
 */
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Configuration.Progressions;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.Resources;

namespace Skyline.Metagame.Core.Json;

/// <summary>The classes that a document may name in a type tag; of two with one name the first counts.</summary>
public static class TaggedTypes
{
    /// <summary>
    /// Tags are the bare class names, so renaming a class makes documents that carry its former
    /// name unreadable.
    /// </summary>
    public static readonly IReadOnlyList<Type> All =
    [
        typeof(Cash),
        typeof(HeroToken),
        typeof(AdToken),
        typeof(CharacterShards),
        typeof(CharacterParts),
        typeof(ChestSet),
        typeof(ResourcePrice),
        typeof(InAppPurchasePrice),
        typeof(ResourceContent),
        typeof(CharacterContent),
        typeof(TemporaryCharacterContent),
        typeof(SkillContent),
        typeof(TemporarySkillContent),
        typeof(GadgetContent),
        typeof(CharacterSkinContent),
        typeof(CharacterSkinProgressionRewardContent),
        typeof(CharacterRandomSkillContent),
        typeof(CharacterSkinGoalUnlockerConfig),
        typeof(CharacterSkinProgressionRewardUnlockerConfig),
        typeof(CharacterSkinEmptyUnlockerConfig),
        typeof(CompleteMissionGoalConfig),
        typeof(KillEnemyGoalConfig),
        typeof(OpenLootBoxGoalConfig),
        typeof(CompleteMissionProgressionCounterConfig),
        typeof(KillEnemyProgressionCounterConfig),
        typeof(OpenLootBoxProgressionCounterConfig),
    ];
}
