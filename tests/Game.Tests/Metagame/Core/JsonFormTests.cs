/*
 * Guards the JSON form of stored values: the exact text written, what can be read back, and how
 * damaged or incomplete input ends. Most tests go through the Json helper, which applies the
 * game's serializer settings; the exceptions handle foreign settings, the lookup of type tags and
 * the blanking of keys. A changed expectation here means a changed format, which matters for
 * documents already written.
 */
using Newtonsoft.Json;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Json;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.Resources;

namespace Skyline.Tests.Metagame.Core;

public class JsonFormTests
{
    private static readonly CharacterId Velkar = new("Velkar");

    /// <summary>
    /// Texts are compared exactly, so the order of members is part of the form. The outermost value
    /// carries no $type, while members held as an interface, such as Resource and Content, do.
    /// Enums are written as numbers: Rarity.Epic is 8.
    /// </summary>
    public static readonly TheoryData<object, string> Documents = new()
    {
        { new ResourceContent(new Cash(5)), """{"Resource":{"$type":"Cash","Amount":5}}""" },
        { new CharacterShards(Velkar, 3), """{"CharacterId":"Velkar","Amount":3}""" },
        {
            new ResourcePrice([new HeroToken(2), new ChestSet(new ChestId("Golden"), 1)]),
            """{"Resources":[{"$type":"HeroToken","Amount":2},{"$type":"ChestSet","ChestId":"Golden","Amount":1}]}"""
        },
        { new InAppPurchasePrice(new InAppPurchaseId("gems")), """{"PurchaseId":"gems"}""" },
        {
            new ContentItem(new CharacterContent(Velkar, 2), Rarity.Epic),
            """{"Content":{"$type":"CharacterContent","CharacterId":"Velkar","Level":2},"Rarity":8,"IsHide":true}"""
        },
        { new ContentDropData(7, new CharacterRandomSkillContent()), """{"Weight":7,"Content":{"$type":"CharacterRandomSkillContent"}}""" },
        { new GadgetContent(new GadgetId("Shot")) { EquipImmediately = true }, """{"GadgetId":"Shot","EquipImmediately":true}""" },
        {
            new SkillComboItemData(SkillComboItemData.ComboType.Hold, new SpriteAssetId("fist"), 2, true),
            """{"Type":1,"IconId":"fist","Count":2,"UseCounter":true}"""
        },
        { new Stat("Health", 1.5f), """{"Name":"Health","Value":1.5}""" },
        {
            new ChestDropResult(
                new ChestId("Golden"),
                [
                    new ChestDropItem(
                        new Guid("01234567-89ab-cdef-0123-456789abcdef"),
                        new ContentItem(new SkillContent(new SkillId("Dash"), 1), Rarity.None, false)),
                ]),
            """
            {"ChestId":"Golden","DropItems":[{"Id":"01234567-89ab-cdef-0123-456789abcdef",
            "ContentItem":{"Content":{"$type":"SkillContent","SkillId":"Dash","Level":1},"Rarity":0,"IsHide":false}}]}
            """
        },
    };

    [Theory]
    [MemberData(nameof(Documents), DisableDiscoveryEnumeration = true)]
    public void Values_are_written_in_their_stored_form_and_read_back(object value, string lines)
    {
        // The last document is laid out on two lines, and its line break is not part of the stored
        // form.
        var text = lines.ReplaceLineEndings("");
        Assert.Equal(text, Json.Write(value));
        // Comparing the text again after a round trip avoids relying on equality between the
        // values. The type has to be passed in because the outermost text does not name it.
        Assert.Equal(text, Json.Write(Json.Read(text, value.GetType())));
    }

    [Fact]
    public void A_store_product_keeps_its_store_names_to_itself()
    {
        const string text = """{"storeAId":"a.gems","storeBId":"b.gems","Id":"gems","Type":1,"PriceUSD":4.99,"Discount":0.0}""";

        var purchase = Json.Read<InAppPurchase>(text);

        // ProductId is taken from storeBId here and is not written as a member of its own.
        Assert.Equal("b.gems", (string)purchase.ProductId);
        Assert.Equal(text, Json.Write(purchase));
    }

    [Fact]
    public void Every_kind_that_needs_a_type_tag_can_be_read_back_by_it()
    {
        Type[] tagged = [typeof(IResource), typeof(IPrice), typeof(IContent)];
        // Kinds are found by reflection in the assembly of IContent, so a new class there is
        // covered without touching this test.
        var kinds = typeof(IContent).Assembly.GetTypes()
            .Where(type => type is { IsClass: true, IsAbstract: false } && tagged.Any(declared => declared.IsAssignableFrom(type)));
        var binder = new DefaultSerializerSettings().SerializationBinder!;

        // Tags hold the bare class name without an assembly, so two kinds sharing a name could not
        // both pass.
        Assert.All(kinds, kind => Assert.Same(kind, binder.BindToType(null, kind.Name)));
    }

    /// <summary>
    /// The first two tags name types outside the game's kinds and are refused, even when fully
    /// qualified. The other two name a real kind but leave out its id or give a number where text
    /// is required.
    /// </summary>
    [Theory]
    [InlineData("""{"Resource":{"$type":"Process","Amount":5}}""", "Can't resolve type for assemblyName:, typeName:Process")]
    [InlineData("""{"Resource":{"$type":"System.IO.FileInfo, System.Runtime","fileName":"x"}}""", "typeName:System.IO.FileInfo")]
    [InlineData("""{"Resource":{"$type":"CharacterShards","Amount":5}}""", "Argument 'characterId' can't be null.")]
    [InlineData("""{"Resource":{"$type":"CharacterShards","CharacterId":5,"Amount":5}}""", "Resource.CharacterId must be a text")]
    public void A_damaged_value_fails_the_whole_document(string text, string message)
    {
        var error = Assert.ThrowsAny<Exception>(() => Json.Read<ResourceContent>(text));

        // ToString includes inner exceptions, so the message is found even if the serializer wraps
        // the error.
        Assert.Contains(message, error.ToString());
    }

    [Fact]
    public void Missing_members_become_nothing_and_null_ones_keep_what_the_constructor_made()
    {
        // An absent member ends as null although the constructor had set it, whereas an explicit
        // null leaves the constructor's value. A given list replaces the initial [1, 2] instead of
        // being appended to it.
        Assert.Null(Json.Read<Holder>("{}").Hero);
        Assert.Null(Json.Read<Holder>("{}").Levels);
        Assert.Equal(Velkar, Json.Read<Holder>("""{"Hero":null}""").Hero);
        Assert.Equal([3], Json.Read<Holder>("""{"Levels":[3]}""").Levels);
    }

    /// <summary>
    /// An escaped quote does not end the value, so nothing after it leaks out. A text cut off
    /// inside the value is blanked to its end and gets a closing quote.
    /// </summary>
    [Theory]
    [InlineData("""{"SdkKey":"ab\"c","Level":1}""", """{"SdkKey":"","Level":1}""")]
    [InlineData("""{"RewardedFallbackAdUnitId" : "abc""", "{\"RewardedFallbackAdUnitId\" : \"\"")]
    public void Keys_stay_out_of_the_log_even_from_a_damaged_text(string text, string expected) =>
        Assert.Equal(expected, SecretMembers.Blank(text));

    [Fact]
    public void Foreign_settings_keep_their_own_lookup_of_type_tags()
    {
        var settings = new JsonSerializerSettings { Converters = [new OwnConverter()] };

        settings.UpdateWithDefault();

        // The settings are changed in place: the binder stays unset and the caller's converter
        // stays first, yet identifiers are now written as plain text.
        Assert.Null(settings.SerializationBinder);
        Assert.IsType<OwnConverter>(settings.Converters[0]);
        Assert.Equal("\"Velkar\"", JsonConvert.SerializeObject(Velkar, settings));
    }

    /// <summary>
    /// Both members start with a value, so a null after reading can only come from the reader.
    /// </summary>
    private sealed class Holder
    {
        public CharacterId? Hero { get; set; } = Velkar;

        public List<int>? Levels { get; set; } = [1, 2];
    }

    private sealed class OwnConverter : JsonConverter<Guid>
    {
        public override Guid ReadJson(
            JsonReader reader, Type objectType, Guid existingValue, bool hasExistingValue, JsonSerializer serializer) =>
            Guid.Parse((string)reader.Value!);

        public override void WriteJson(JsonWriter writer, Guid value, JsonSerializer serializer) => writer.WriteValue(value);
    }
}
