using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Metrics;
using Skyline.Metagame.Features.Skins;

namespace Skyline.Tests.Metagame.Features;

public sealed class SkinTests : IDisposable
{
    private static readonly CharacterSkinId Red = new("ann_red");
    private static readonly DistrictId Docks = new("Docks");

    private readonly MetagameFixture _stage = SampleGame.Start();
    private readonly ICharacterSkinService _skins;
    private readonly List<string> _heard = [];

    public SkinTests()
    {
        _stage.NewGame();
        _stage.Begin();
        _skins = _stage.Get<ICharacterSkinService>();
        _stage.Signals.Subscribe<CharacterSkinUnlockedSignal>(
            signal => _heard.Add($"unlocked {string.Join(' ', signal.CharacterSkinIds)}"));
        _stage.Signals.Subscribe<CharacterSkinSelectedSignal>(signal => _heard.Add($"selected {signal.CharacterSkinId}"));
    }

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_skin_is_unlocked_by_deeds_then_bought_then_worn()
    {
        Write(new KillEnemyMetric(Docks));
        Assert.False(_skins.CanObtainSkin(Red));
        Write(new KillEnemyMetric(new("Hills")), new KillEnemyMetric(Docks));

        Assert.Equal(["unlocked ann_red"], _heard);
        _skins.ObtainSkin(Red);
        Assert.Equal((60, "ann"), (_stage.Saved.Inventory.Cash.Amount, _stage.Saved.CharacterSet.Characters[0].SkinSet.SelectedSkin));
        Assert.Equal(
            "The character's skin ann_red can't be obtained.",
            Assert.Throws<InvalidOperationException>(() => _skins.ObtainSkin(Red)).Message);

        _skins.SelectSkin(Red);
        Assert.Equal(["unlocked ann_red", "selected ann_red"], _heard);
        Assert.Equal(
            "Can't get character for skin bob", Assert.Throws<InvalidOperationException>(() => _skins.SelectSkin(new("bob"))).Message);
    }

    [Fact]
    public void Only_what_a_goal_asks_for_brings_it_nearer()
    {
        Write(
            new OpenLootBoxMetric(LootBoxType.Chest, Docks),
            new OpenLootBoxMetric(LootBoxType.Graffiti, new("Hills")),
            new CompleteMissionMetric(MissionFamily.Campaign, MissionType.Fight, HasRewardScreen: true, Docks));
        Assert.Empty(_heard);

        Write(new OpenLootBoxMetric(LootBoxType.Graffiti, Docks), new CharacterSkinProgressionRewardCollectedMetric(new("ann_gold")));
        Write(new CharacterSkinProgressionRewardCollectedMetric(new("ann_gold")));

        Assert.Equal(["unlocked ann_blue", "unlocked ann_gold"], _heard);
        Assert.False(_skins.CanObtainSkin(new("bob")));
    }

    private void Write(params IGameMetric[] metrics) => Array.ForEach(metrics, _stage.Get<IGameMetricWriter>().WriteMetric);
}
