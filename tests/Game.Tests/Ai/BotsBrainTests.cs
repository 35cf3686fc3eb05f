using Skyline.Ai;
using Skyline.Ai.Brains;
using Skyline.Ai.Groups;
using Skyline.Ai.Tokens;
using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Configuration.Enemies;
using Skyline.TestSupport;
using Skyline.Units;
using Skyline.Units.States;

namespace Skyline.Tests.Ai;

public sealed class BotsBrainTests : GameTest
{
    private static readonly BotGroupId Melee = BotGroupUtility.Melee;
    private static readonly BotGroupId Range = BotGroupUtility.Range;
    private static readonly BotGroupId Boss = BotGroupUtility.Boss;

    private readonly BotTargetsStorage _targets = new();
    private readonly IUnit _hero = NewTarget(UnitType.Player);
    private readonly List<StubBot> _bots = [];
    private BotsBrain _brain = null!;

    private string Holders => string.Join(' ', _bots.Where(static bot => bot.Token is not null).Select(static bot => bot.Name));

    [Fact]
    public void Tokens_go_out_one_per_tick_to_the_best_bots_within_the_limits_and_cool_down()
    {
        StartBrain(tokens: 3, [[Melee, Range]]);
        var (_, best, _) = (AddBot("worst", Melee, 1f), AddBot("best", Melee, 3f), AddBot("second", Melee, 2f));
        AddBot("gunner", Range, 1f);
        AddBot("unconfigured", new BotGroupId("Other"), 9f);

        _brain.SetPlay(true);
        Assert.Equal("best", Holders);
        Ticks(1);
        Assert.Equal("best second", Holders);
        Ticks(5);
        Assert.Equal("best second gunner", Holders);

        best.Token!.Use();
        best.IsReady = false;
        Ticks(10);
        Assert.Equal("second gunner", Holders);
        Ticks(2);
        Assert.Equal("worst second gunner", Holders);

        _brain.SetPlay(false);
        Ticks(3);
        Assert.Equal(("", 4), (Holders, _brain.TotalAttacks));
    }

    [Fact]
    public void Priority_sequences_are_used_last_first_and_wait_for_a_group_that_is_not_ready()
    {
        StartBrain(tokens: 3, [[Melee, Range], [Boss]]);
        AddBot("thug", Melee, 1f);
        var boss = AddBot("boss", Boss, 1f);
        AddBot("gunner", Range, 1f);

        _brain.SetPlay(true);
        Assert.Equal("boss", Holders);
        Ticks(5);
        Assert.Equal("thug boss", Holders);

        _brain.RemoveBot(boss);
        Ticks(1);
        Assert.Equal("thug boss gunner", Holders);
    }

    [Theory]
    [InlineData(1.1f, 0f, false, "holder")]
    [InlineData(1.3f, 0f, false, "rival")]
    [InlineData(0.5f, 10f, false, "rival")]
    [InlineData(9f, 0f, true, "holder")]
    public void A_token_moves_to_a_clearly_better_or_long_waiting_bot_unless_its_attack_was_announced(
        float score, float waitingTime, bool isThreatening, string expected)
    {
        StartBrain(tokens: 1, [[Melee]]);
        AddBot("holder", Melee, 1f).IsThreatening = isThreatening;
        _brain.SetPlay(true);

        AddBot("rival", Melee, score).WaitingTime = waitingTime;
        Ticks(2);

        Assert.Equal(expected, Holders);
    }

    [Fact]
    public void A_token_that_both_sides_of_a_transfer_refuse_returns_to_the_pool()
    {
        StartBrain(tokens: 1, [[Melee]]);
        AddBot("holder", Melee, 1f);
        _brain.SetPlay(true);
        AddBot("rival", Melee, 2f);

        _bots.ForEach(static bot => bot.Refuses = true);
        Ticks(2);
        Assert.Equal("", Holders);

        _bots.ForEach(static bot => bot.Refuses = false);
        Ticks(2);
        Assert.Equal("rival", Holders);
    }

    [Fact]
    public void Each_target_has_tokens_of_its_own_which_come_back_when_it_is_removed()
    {
        var ally = NewTarget(UnitType.Neutral);
        StartBrain(tokens: 1, [[Melee]]);
        _targets.Add(ally);
        AddBot("at ally", Melee, 1f).Target = ally;
        var atHero = AddBot("at hero", Melee, 1f);
        _brain.SetPlay(true);
        Assert.Equal("at ally at hero", Holders);

        _targets.Remove(ally);
        _targets.Remove(_hero);
        Ticks(2);
        Assert.Equal("", Holders);

        _targets.Add(atHero.Target = NewTarget(UnitType.Player));
        Ticks(1);
        Assert.Equal("at hero", Holders);

        var foreign = new AttackToken(new TokenManagerId("Other"));
        Assert.Equal("Token has no available manager", Assert.Throws<InvalidOperationException>(() => _brain.ReturnToken(foreign)).Message);
    }

    [Fact]
    public void An_unknown_brain_is_named() => Assert.Equal(
        "Can't get bots brain with id Lost",
        Assert.Throws<InvalidOperationException>(() => new BotsBrainProvider().Get(new BotsBrainId("Lost"))).Message);

    private static IUnit NewTarget(UnitType team) => Dummy.Of<IUnit>(
        (nameof(IUnit.Team), team), (nameof(IUnit.State), Dummy.Of<IUnitState>((nameof(IUnitState.Health), new ReactiveProperty<int>(1)))));

    private void StartBrain(int tokens, List<List<BotGroupId>> sequences)
    {
        var config = new BrainConfig
        {
            TokensLimit = tokens,
            GroupConfigs = Array.ConvertAll(
                [Melee, Range, Boss], static id => new BotGroupConfig { GroupId = id, MaxAttackers = 2, TokenCooldown = 0.95f }),
            Priority = new BotGroupPriorityConfig
            {
                Sequences = sequences.ConvertAll(static groups => new BotGroupsPrioritySequence { Groups = groups }),
            },
        };
        var transfer = Dummy.Of<ITokenTransferConfiguration>((nameof(ITokenTransferConfiguration.TokenTransferCost), 0.2f));
        var configs = new BotsBrainConfigStorage(new BotsConfig { PlayerTargetBrainConfig = config, NeutralTargetBrainConfig = config });
        _targets.Add(_hero);
        _brain = new BotsBrain(configs, new BotGroupFactory(transfer), _targets);
    }

    private StubBot AddBot(string name, BotGroupId group, float score)
    {
        var bot = new StubBot(name, group, score, _brain) { Target = _hero };
        _bots.Add(bot);
        _brain.RegisterBot(bot);
        return bot;
    }

    private void Ticks(int count) => Frames(count, 0.1f);
}
