using System.Diagnostics.CodeAnalysis;
using Skyline.Configuration;
using Skyline.Configuration.Assets;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Shapes;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.Resources;
using Skyline.Ui.Framework.Common.Anchors;
using Skyline.Ui.Framework.Common.Items;

namespace Skyline.Tests.Ui.Framework.Common;

public class ContentItemTests
{
    /// <summary>Answers with the id itself as the name of each sprite.</summary>
    private sealed class Assets : IConfigProviderService, IAssetDatabase, ICharacterSkinConfiguration, ICashIconConfiguration
    {
        private readonly ResourcesViewSettings _settings = new()
        {
            DefaultIcon = Named("default"),
            ResourceViewConfigs = [new(new ResourceContent(new CharacterShards((CharacterId)"Velkar", 0)), Named("shard"))],
        };

        public T? Get<T>()
            where T : class => _settings as T;

        public Sprite GetSprite(SpriteAssetId assetId) => Named(assetId);

        public SpriteAssetId GetCashIcon(float amount) => new($"cash {amount}");

        public SpriteAssetId GetIconId(CharacterSkinId characterSkinId) => new($"skin {characterSkinId}");

        public SpriteAssetId GetProgressionRewardIconId(CharacterSkinId characterSkinId) => new($"reward {characterSkinId}");

        public bool TryGetSprite(SpriteAssetId? assetId, [NotNullWhen(true)] out Sprite? sprite) => throw new NotSupportedException();

        public ITemplate GetVideoClip(VideoClipAssetId assetId) => throw new NotSupportedException();

        public ITemplate GetGameObject(GameObjectAssetId assetId) => throw new NotSupportedException();

        public T GetConfigurationAsset<T>(ConfigurationAssetId assetId)
            where T : class => throw new NotSupportedException();

        public IReadOnlyList<ICharacterSkinUnlockerConfig> GetAllSkinUnlockers() => throw new NotSupportedException();

        public CharacterId GetCharacter(CharacterSkinId characterSkinId) => throw new NotSupportedException();

        public IPrice GetPrice(CharacterSkinId characterSkinId) => throw new NotSupportedException();

        public ConfigurationAssetId GetSkinAssetId(CharacterSkinId characterSkinId) => throw new NotSupportedException();

        public SpriteAssetId GetHeroSquadIconId(CharacterSkinId characterSkinId) => throw new NotSupportedException();

        public SpriteAssetId GetCharactersListIconId(CharacterSkinId characterSkinId) => throw new NotSupportedException();

        public SpriteAssetId GetLevelRewardIconId(CharacterSkinId characterSkinId) => throw new NotSupportedException();

        public SpriteAssetId GetLevelRewardGlowIconId(CharacterSkinId characterSkinId) => throw new NotSupportedException();

        public SpriteAssetId GetPromoCharacterGlowIconId(CharacterSkinId characterSkinId) => throw new NotSupportedException();

        private static VectorSprite Named(string? name) => new(name ?? "", 1f, 1f);
    }

    public static readonly TheoryData<IContent, string?, int, bool, bool> Contents = new()
    {
        { new ResourceContent(new Cash(250)), "cash 250", 250, true, false },
        { new ResourceContent(new CharacterShards((CharacterId)"Velkar", 10)), "shard", 10, true, true },
        { new ResourceContent(new AdToken(2)), "default", 2, false, false },
        { new CharacterContent((CharacterId)"Velkar", 1), "default", 0, false, false },
        { new CharacterSkinContent((CharacterSkinId)"Night"), "skin Night", 0, false, false },
        { new CharacterSkinProgressionRewardContent((CharacterSkinId)"Night"), "reward Night", 0, false, false },
        { new GadgetContent((GadgetId)"Reel"), "Reel", 0, false, false },
        { new TemporaryCharacterContent((CharacterId)"Velkar", 1), null, 0, false, false },
    };

    [Theory]
    [MemberData(nameof(Contents), DisableDiscoveryEnumeration = true)]
    public void Every_content_is_described_as_a_reward(IContent content, string? icon, int amount, bool showsAmount, bool showsShard)
    {
        var assets = new Assets();
        var factory = new ContentItemViewModelFactory(assets, assets, assets, assets);
        var item = factory.CreateItemViewModel(new ContentItem(content, Rarity.Rare));
        Assert.Equal(Rarity.Rare, item.ItemRarity.Value);
        Assert.Equal(icon, item.IconSprite.Value?.Name);
        Assert.Equal((amount, showsAmount, showsShard), (item.Amount.Value, item.ShowAmountLabel.Value, item.ShowShardIcon.Value));
        Assert.Equal(Rarity.Common, factory.CreateItemViewModel(content).ItemRarity.Value);
    }

    [Fact]
    public void A_resource_flies_to_the_anchor_that_was_shown_last()
    {
        var (first, second) = (new Element(), new Element());
        var service = new ViewAnchorProviderService();
        Assert.Null(service.Get(new Cash(1)));
        service.Add(new Cash(0), first);
        service.Add(new Cash(5), second);
        service.Add(new AdToken(), new Element());
        Assert.Same(second, service.Get(new Cash(9)));
        service.Remove(new Cash(0), second);
        service.Remove(new Cash(0), second);
        Assert.Same(first, service.Get(new Cash(9)));
    }
}
