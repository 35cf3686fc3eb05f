using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Gadgets;
using Skyline.Metagame.Features.Grants;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Skills;

namespace Skyline.Tests.Metagame.Features;

public sealed class SkillTests : IDisposable
{
    private static readonly SkillId Root = SampleGame.Root;
    private static readonly SkillId Left = SampleGame.Left;
    private static readonly SkillId Right = SampleGame.Right;
    private static readonly SkillId Top = SampleGame.Top;

    private readonly MetagameFixture _stage = SampleGame.Start();
    private readonly Game _game;
    private readonly ICharacterSkillTreeModel _tree;

    public SkillTests()
    {
        _game = _stage.NewGame();
        _tree = _stage.Get<ICharacterSkillTreeModel>();
    }

    private Character Ann => _stage.Get<ICharacterProvider>().Get(SampleGame.Ann);

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_skill_can_be_obtained_once_all_above_it_are()
    {
        Assert.Equal([Left, Right], Obtainable());
        Assert.Equal("Punch Root Left Right", Ids(_tree.GetUnlockedSkills(Ann)));
        Assert.Equal("Punch Root", Ids(_tree.GetRootSkills(Ann).Select(slot => slot.Skill)));

        Grant(Left);
        Assert.Equal([Right], Obtainable());
        Assert.False(_tree.GetChildSkills(Ann, Left).Single().IsUnlocked);

        Grant(Right);
        Assert.Equal([Top], Obtainable());
        Assert.True(_tree.GetChildSkills(Ann, Left).Single().IsUnlocked);
        Assert.False(_tree.CanObtainSkill(Ann, new("Spin")));
        Assert.False(_tree.CanObtainSkill(Ann, new("Pull")));
    }

    [Fact]
    public void A_hero_that_the_player_lacks_can_obtain_nothing()
    {
        var bob = _stage.Get<ICharacterProvider>().Get(SampleGame.Bob);

        Assert.Empty(_tree.GetUnlockedSkills(bob));
        Assert.False(_tree.CanObtainSkill(bob, new("Spin")));
        Assert.All(_tree.GetRootSkills(bob), slot => Assert.False(slot.IsUnlocked));
    }

    [Fact]
    public void A_skill_on_loan_opens_no_other_and_goes_unless_it_was_bought()
    {
        Lend(Left);
        Lend(Right);
        Assert.Empty(Obtainable());

        Grant(Left);
        Ann.RemoveTemporarySkill(Left);
        Ann.RemoveTemporarySkill(Right);

        Assert.Equal("Punch Root Left", Ids(Ann.Skills));
        Assert.Empty(Ann.TemporarySkills);
        Assert.Equal([Right], Obtainable());
        Grant(Right);
        Assert.Equal([Top], Obtainable());
    }

    [Fact]
    public void All_who_show_a_skill_see_its_level_change()
    {
        List<int> levels = [];
        Ann.FindOrCreateNotObtainedSkill(Left).Level.Subscribe(new Listener(levels));

        Grant(Left);
        Grant(Left);

        Assert.Equal([0, 1], levels);
        Assert.Equal(1, _game.State.CharacterSet.Characters[0].Skills.Count(skill => skill.Id == Left));
        Assert.Equal("The skill can't level up now", Assert.Throws<InvalidOperationException>(Ann.FindSkill(Left)!.LevelUp).Message);
    }

    [Fact]
    public void The_skills_of_a_gadget_have_a_tree_of_their_own()
    {
        _stage.Get<IContentModel>().ApplyContent(_game, new GadgetContent(new("Hook")));
        var tree = _stage.Get<IGadgetSkillTreeModel>();
        var hook = _stage.Get<IGadgetProvider>().Find(new SkillId("Tear"))!;

        Assert.Equal("Pull", hook.FirstDefaultSkill!.Id);
        Assert.True(tree.CanObtainSkill(hook, new("Tear")));
        Assert.False(tree.CanObtainSkill(hook, new("Catch")));
        Assert.Equal("Pull Tear", Ids(tree.GetRootSkills(hook).Select(slot => slot.Skill)));
        Assert.Null(_stage.Get<IGadgetProvider>().Find(new SkillId("Catch")));
    }

    [Fact]
    public void Skills_are_bought_for_their_price_or_given_free_but_only_where_the_way_is_open()
    {
        var skills = _stage.Get<ICharacterSkillService>();
        Assert.True(skills.CanObtain(Left) && !skills.CanObtain(Right) && skills.HasObtainedParentSkills(Right));

        skills.Obtain(Left);
        Assert.Equal((0, true, false), (_game.Inventory.Cash.Amount, skills.IsObtained(Left), skills.CanObtain(Left)));
        Assert.Equal(
            "Can't obtain skill Right for character Ann", Assert.Throws<InvalidOperationException>(() => skills.Obtain(Right)).Message);
        Assert.Equal(
            "Can't obtain skill Top for character Ann", Assert.Throws<InvalidOperationException>(() => skills.ObtainForFree(Top)).Message);
        Assert.Equal(
            "Can't get character for skill Spin", Assert.Throws<InvalidOperationException>(() => skills.Obtain(new("Spin"))).Message);

        skills.ObtainForFree(Right);
        skills.ObtainTemporary(Top);
        Assert.True(skills.IsObtained(Top));
        skills.RemoveAllTemporary();
        Assert.Equal("Punch Root Left Right", Ids(Ann.Skills));
    }

    [Fact]
    public void Gadgets_change_places_and_learn_for_cash()
    {
        var gadgets = _stage.Get<IGadgetService>();
        var skills = _stage.Get<IGadgetSkillService>();
        gadgets.AddGadget(new("Hook"));
        gadgets.AddGadget(new("Net"));

        gadgets.ForceEquipGadget(new("Hook"));
        gadgets.ForceEquipGadget(new("Net"));
        Assert.Equal("Net", Ann.GadgetSet.EquippedGadgets.Single().Id);
        gadgets.UnequipGadget(new("Net"));
        Assert.Empty(Ann.GadgetSet.EquippedGadgets);
        Assert.Equal(2, gadgets.GetGadgets(SampleGame.Ann).Count);

        skills.Obtain(new("Tear"));
        Assert.Equal((50, true), (_game.Inventory.Cash.Amount, skills.IsObtained(new("Tear"))));
        Assert.Equal(
            "Can't obtain skill Tear for gadget Hook", Assert.Throws<InvalidOperationException>(() => skills.Obtain(new("Tear"))).Message);
        Assert.Equal("Can't get gadget for skill Left", Assert.Throws<InvalidOperationException>(() => skills.Obtain(Left)).Message);
    }

    [Fact]
    public void A_tree_with_a_fault_is_never_shown_in_part()
    {
        var root = _stage.Get<IGameConfigProvider>().Get().CharacterSkillSet.First(skill => skill.Id == Root);
        root.UnlockSkills.Add(new("Nowhere"));

        Assert.Throws<InvalidOperationException>(() => _tree.GetRootSkills(Ann));
        Assert.Throws<InvalidOperationException>(() => _tree.GetRootSkills(Ann));

        root.UnlockSkills.RemoveAt(2);
        Assert.Equal([Left, Right], Obtainable());
    }

    [Theory]
    [InlineData(SkillPriorityOrder.SelectedHeroCheap, 2, "Left Right")]
    [InlineData(SkillPriorityOrder.AllHeroesCheap, 3, "Left Spin Storm")]
    [InlineData(SkillPriorityOrder.AllHeroesCheap, 0, "")]
    [InlineData((SkillPriorityOrder)9, 3, "")]
    public void Skills_are_proposed_by_their_price(SkillPriorityOrder order, int count, string expected)
    {
        _stage.Get<IContentModel>().ApplyContent(_game, new CharacterContent(SampleGame.Bob, 1));

        Assert.Equal(expected, Ids(Propose(order, count)));
    }

    [Fact]
    public void Chance_proposes_only_what_may_be_proposed()
    {
        _stage.Get<IContentModel>().ApplyContent(_game, new CharacterContent(SampleGame.Bob, 1));
        Grant(Right);
        Grant(Left);

        for (var i = 0; i < 50; i++)
        {
            Assert.DoesNotContain(Propose(SkillPriorityOrder.AllHeroesRandomWithCap, 9), skill => skill.Id == Top);
            Assert.Equal("Spin", Ids(Propose(SkillPriorityOrder.AllHeroesMixed, 9)));
        }

        var shuffled = Propose(SkillPriorityOrder.AllHeroesRandomWithPrice, 9);
        Assert.Equal(["Spin", "Storm"], shuffled.Select(skill => skill.Id.ToString()).Order());
        Assert.Equal(Ids(shuffled), Ids(Propose(SkillPriorityOrder.AllHeroesRandomWithPrice, 9)));
    }

    private static string Ids(IEnumerable<Skill> skills) => string.Join(' ', skills.Select(skill => skill.Id));

    private IReadOnlyList<Skill> Propose(SkillPriorityOrder order, int count) => _stage.Get<ICharacterPrioritizedSkillsModel>()
        .GetAvailablePrioritizedSkills(_stage.Get<ICharacterSetFactory>().Create(_game.State.CharacterSet), order, count);

    private IEnumerable<SkillId> Obtainable() =>
        _tree.GetAllSkills(Ann).Select(skill => skill.Id).Where(id => _tree.CanObtainSkill(Ann, id));

    private void Grant(SkillId skillId) => _stage.Get<IContentModel>().ApplyContent(_game, new SkillContent(skillId, 1));

    private void Lend(SkillId skillId) => _stage.Get<IContentModel>().ApplyContent(_game, new TemporarySkillContent(skillId, 1));

    private sealed class Listener(List<int> heard) : IObserver<int>
    {
        public void OnNext(int value) => heard.Add(value);

        public void OnCompleted()
        {
        }

        public void OnError(Exception error)
        {
        }
    }
}
