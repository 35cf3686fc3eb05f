/*
 * Combines serializer options, contract resolver, type-tag binder and converters into one JSON
 * format. Each instance gets its own binder and converters, while the contract resolver is shared.
 * Identifiers become plain strings through their converters, and polymorphic values carry a class
 * name that the binder resolves.
 */
using Newtonsoft.Json;
using Newtonsoft.Json.Converters;

namespace Skyline.Metagame.Core.Json;

/// <summary>The serializer settings that define the JSON format of the saved game and the game configuration.</summary>
public sealed class DefaultSerializerSettings : JsonSerializerSettings
{
    public DefaultSerializerSettings()
    {
        // Writes a tag only where the runtime type differs from the declared one, such as a
        // ResourcePrice in a member declared as IPrice.
        TypeNameHandling = TypeNameHandling.Auto;
        PreserveReferencesHandling = PreserveReferencesHandling.None;
        NullValueHandling = NullValueHandling.Ignore;
        // On reading, a member absent from the JSON is set to its default, even over a value that
        // an initializer gave it.
        DefaultValueHandling = DefaultValueHandling.Populate;
        ObjectCreationHandling = ObjectCreationHandling.Replace;
        ContractResolver = CanWritePropertiesResolver.Instance;
        // Prefers a private parameterless constructor to a public one with parameters:
        // InAppPurchasePrice is created empty, then filled through its private setter.
        ConstructorHandling = ConstructorHandling.AllowNonPublicDefaultConstructor;
        SerializationBinder = new TypeNameSerializationBinder(TaggedTypes.All);
        Converters =
        [
            new InAppPurchaseIdConverter(),
            new InAppProductIdConverter(),
            new ContentPackIdConverter(),
            new ChestIdConverter(),
            new OfferIdConverter(),
            new CharacterIdConverter(),
            new SkillIdConverter(),
            new UnitIdConverter(),
            new SpriteAssetIdConverter(),
            new VideoClipAssetIdConverter(),
            new GameObjectAssetIdConverter(),
            new ConfigurationAssetIdConverter(),
            new CharacterSkinIdConverter(),
            new InterstitialPlacementNameConverter(),
            new GadgetIdConverter(),
            new GadgetFamilyIdConverter(),
            new TutorialEventIdConverter(),
            new LocalizationIdConverter(),
            new EquipmentIdConverter(),
            new ProgressionCounterIdConverter(),
            new DistrictIdConverter(),
            new SideMissionChainIdConverter(),
            new SceneIdConverter(),
            new ReactiveIntegerConverter(),
            new VersionConverter(),
        ];
    }
}
