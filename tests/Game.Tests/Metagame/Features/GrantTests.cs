using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Metagame.Features.Grants;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Metrics;
using Skyline.Metagame.Features.Skills;
using Skyline.Metagame.Features.Skins;
using Skyline.Utilities.Randomness;

namespace Skyline.Tests.Metagame.Features;

public sealed class GrantTests : IDisposable
{
    private readonly MetagameFixture _stage = SampleGame.Start();
    private readonly Game _game;
    private readonly IContentModel _contents;
    private readonly List<string> _heard = [];

    public GrantTests()
    {
        _game = _stage.NewGame();
        _contents = _stage.Get<IContentModel>();

        var signals = _stage.Signals;
        signals.Subscribe<CharacterSkillObtainedSignal>(signal => _heard.Add($"skill {signal.SkillId} {signal.SkillLevel}"));
        signals.Subscribe<GadgetSkillObtainedSignal>(signal => _heard.Add($"gadget skill {signal.SkillId} {signal.SkillLevel}"));
        signals.Subscribe<GadgetObtainedSignal>(signal => _heard.Add($"gadget {signal.GadgetId}"));
        signals.Subscribe<GadgetEquippedSignal>(signal => _heard.Add($"on {signal.GadgetId}"));
        signals.Subscribe<GadgetUnequippedSignal>(signal => _heard.Add($"off {signal.GadgetId}"));
        signals.Subscribe<CharacterSkinObtainedSignal>(signal => _heard.Add($"skin {signal.CharacterSkinId}"));
        signals.Subscribe<GameMetricSignal>(signal => _heard.Add($"{signal.GameMetric}"));
    }

    /// <summary>Contents, what is heard of them, and whether the player has them afterwards.</summary>
    public static TheoryData<IUniqueContent, string[], bool> Contents => new()
    {
        { new SkillContent(SampleGame.Left, 1), ["skill Left 1"], true },
        { new SkillContent(new("Spin"), 1), [], false },
        { new TemporarySkillContent(SampleGame.Left, 1), [], true },
        { new GadgetContent(new("Hook")), ["gadget Hook"], true },
        { new GadgetContent(new("Hook")) { EquipImmediately = true }, ["gadget Hook", "on Hook"], true },
        { new CharacterSkinContent(new("ann_red")), ["skin ann_red"], true },
        { new CharacterSkinContent(new("bob")), [], false },
        { new TemporaryCharacterContent(SampleGame.Bob, 1), [], true },
        {
            new CharacterSkinProgressionRewardContent(new("ann_red")),
            ["CharacterSkinProgressionRewardCollectedMetric { CharacterSkinId = ann_red }"],
            false
        },
    };

    public void Dispose() => _stage.Dispose();

    [Theory]
    [MemberData(nameof(Contents))]
    public void Contents_go_to_the_hero_to_whom_they_belong(IUniqueContent content, string[] heard, bool has)
    {
        Assert.False(_contents.HasUniqueContent(_game, content));

        Assert.Same(content, _contents.ApplyContent(_game, content));

        Assert.Equal(heard, _heard);
        Assert.Equal(has, _contents.HasUniqueContent(_game, content));
    }

    [Fact]
    public void A_new_gadget_takes_the_place_of_the_one_of_its_family()
    {
        _contents.ApplyContent(_game, new GadgetContent(new("Hook")) { EquipImmediately = true });
        _heard.Clear();

        _contents.ApplyContent(_game, new GadgetContent(new("Net")) { EquipImmediately = true });

        var gadgets = _stage.Get<ICharacterProvider>().Get(SampleGame.Ann).GadgetSet;
        Assert.Equal(["gadget Net", "off Hook", "on Net"], _heard);
        Assert.Equal("Net", gadgets.EquippedGadgets.Single().Id);
        Assert.Equal(["Ropes"], gadgets.GadgetFamilyIds);
        Assert.Equal(
            "The gadget with id Hook can't be equipped now",
            Assert.Throws<InvalidOperationException>(() => gadgets.EquipGadget(new("Hook"))).Message);
        gadgets.UnequipGadget(new("Net"));
        Assert.Equal(
            "The gadget with id Net can't be unequipped now",
            Assert.Throws<InvalidOperationException>(() => gadgets.UnequipGadget(new("Net"))).Message);
        Assert.False(gadgets.TryUnequipGadget(new("Ropes"), out _));
    }

    [Fact]
    public void A_random_skill_is_the_next_one_proposed_until_there_is_none()
    {
        string[] expected = ["Left", "Right", "Top"];
        foreach (var skill in expected)
        {
            Assert.False(_contents.HasUniqueContent(_game, new CharacterRandomSkillContent()));
            var granted = _contents.ApplyContent(_game, new CharacterRandomSkillContent());
            Assert.Equal(skill, Assert.IsType<SkillContent>(granted).SkillId);
        }

        Assert.True(_contents.HasUniqueContent(_game, new CharacterRandomSkillContent()));
        Assert.Equal(
            "Can't add random skill to character. No skills available.",
            Assert.Throws<InvalidOperationException>(() => _contents.ApplyContent(_game, new CharacterRandomSkillContent())).Message);
    }

    [Fact]
    public void A_hero_wears_its_first_skin_until_another_is_chosen()
    {
        var skins = _stage.Get<ICharacterProvider>().Get(SampleGame.Ann).SkinSet;
        Assert.Equal(
            "The character skin with id ann_red can't be selected now",
            Assert.Throws<InvalidOperationException>(() => skins.SelectSkin(new("ann_red"))).Message);

        skins.AddSkin(new("ann_red"));
        Assert.Equal("ann", skins.SelectedSkin!.Id);
        skins.SelectSkin(new("ann_red"));

        Assert.Equal("ann_red", _stage.Saved.CharacterSet.Characters[0].SkinSet.SelectedSkin);
        Assert.Equal(
            ["ann_blue", "ann_gold"],
            _stage.Get<ICharacterProvider>().Get(SampleGame.Ann).GetNotObtainedSkins().Select(skin => skin.Id.ToString()));
    }

    [Fact]
    public void A_pack_draws_nothing_twice_and_nothing_without_weight()
    {
        var configuration = _stage.Get<IContentPackConfiguration>();
        for (var seed = 0; seed < 40; seed++)
        {
            var items = new ContentPack(new("Two"), configuration, RandomServiceProvider.Create(seed)).DropContent();

            var resources = items.Select(item => ((ResourceContent)item.Content).Resource.GetType().Name).Order();
            Assert.Equal([nameof(Cash), nameof(HeroToken)], resources);
            Assert.All(items, item => Assert.Equal((Rarity.Rare, true), (item.Rarity, item.IsHide)));
        }
    }
}
